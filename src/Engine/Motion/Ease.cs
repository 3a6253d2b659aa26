namespace Convoy.Engine;

/// <summary>Easing functions. <see cref="OutQuad"/>, a soft stop, is the default.</summary>
public enum Ease
{
    OutQuad, Linear, InSine, OutSine, InOutSine, OutCubic, InCubic, OutQuart, InQuart, OutQuint, InQuint, OutBack, OutBounce,
}
