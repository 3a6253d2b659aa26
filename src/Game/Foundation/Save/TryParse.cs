/*
 * Gives ItemText's parsers for saved items one common signature.
 */
namespace Convoy.Game;

/// <summary>
/// False when the text does not parse.
/// </summary>
delegate bool TryParse<T>(string text, out T value);
