/*
 * Tells which way an Image's Fill runs; unset, it is Whole.
 */
namespace Convoy.Engine;

public enum FillDirection { Whole, FromLeft, FromRight, FromBottom, FromTop, Clockwise, CounterClockwise }
