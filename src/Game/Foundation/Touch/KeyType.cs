/*
 * Tells the callback of XTouch.TouchBegin whether its floats are a position or, for KeyMove, a
 * delta.
 */
namespace Convoy.Game;

public enum KeyType { KeyDown, KeyMove, KeyUp }
