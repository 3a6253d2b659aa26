namespace Convoy.Engine;

/// <summary>One line of an authored file that is not blank or a comment.</summary>
/// <param name="Depth">Indentation level, two spaces each.</param>
sealed record AuthoredLine(int Number, int Depth, IReadOnlyList<Item> Items);
