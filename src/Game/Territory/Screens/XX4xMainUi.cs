namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The screen over the territory map.</summary>
public sealed class XX4xMainUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XX4xMainUi? instance { get; private set; }

    /// <summary>Lets a gain of troops float up at the bar.</summary>
    public void PiaoBingLi(int num) { }
}
