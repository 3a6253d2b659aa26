namespace Convoy.Engine;

/// <summary>Shape of a tween over its time. <see cref="OutQuad"/>, a soft stop, is the default.</summary>
public enum Ease
{
    OutQuad, Linear, InSine, OutSine, InOutSine, OutCubic, InCubic, OutQuart, InQuart, OutQuint, InQuint, OutBack, OutBounce,
}
