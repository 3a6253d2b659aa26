namespace Convoy.Game;

/// <summary>The red dots on buttons, tabs and cards: whether something can be done there.</summary>
public sealed partial class XRedPoint
{
    static XRedPoint() => World.Ended += () => instance = new();

    public static XRedPoint instance { get; private set; } = new();
}
