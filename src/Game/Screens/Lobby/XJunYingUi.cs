namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The camp with its buildings.</summary>
public sealed class XJunYingUi : Component
{
    /// <summary>None while the screen is closed.</summary>
    public static XJunYingUi? self { get; private set; }

    public static Node? Open() => XUIManager.Open<XJunYingUi>(XGameConsts.k_junying_ui);
}
