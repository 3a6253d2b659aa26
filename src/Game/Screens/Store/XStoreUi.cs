namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The store.</summary>
public sealed class XStoreUi : Component
{
    /// <summary>None while the store is closed.</summary>
    public static XStoreUi? instance { get; private set; }

    /// <summary>The bar with the player's resources.</summary>
    public XPropertyUi? xpropertyUi { get; private set; }

    public static Node? Open(Action? back_cb) => XUIManager.Open<XStoreUi>(XGameConsts.k_store_ui);
}
