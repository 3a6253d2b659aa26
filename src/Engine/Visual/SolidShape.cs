namespace Convoy.Engine;

/// <summary>A wedge is as high as its size at the back (-z) and runs out at the front.</summary>
public enum SolidShape { Box, Cylinder, Cone, Dome, Ball, Wedge }
