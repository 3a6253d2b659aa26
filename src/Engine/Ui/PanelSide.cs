/*
 * Tells a panel style which corners stay square; None is the default.
 */
namespace Convoy.Engine;

public enum PanelSide { None, Top, Bottom }
