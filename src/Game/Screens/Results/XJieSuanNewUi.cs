namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The result of a stage.</summary>
public sealed class XJieSuanNewUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XJieSuanNewUi? self { get; private set; }
}
