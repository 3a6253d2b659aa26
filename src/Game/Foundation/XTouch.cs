namespace Convoy.Game;

/// <summary>What the tutorial is told about.</summary>
public enum ETouchType { click, down }

/// <summary>
/// The one way in which the game hears the pointer. Everything that is bound or asked here honours two rules: the global
/// ban, which the blocking overlays raise, and the tutorial's filter, which lets only one widget answer.
/// </summary>
public static partial class XTouch
{
    static XTouch() => World.Ended += () => (isBan, banEventSystem, checkBanCb, clickNotifyCb) = (false, null, null, null);

    static bool isBan;
    static UiDispatcher? banEventSystem;

    /// <summary>The tutorial's filter: true refuses input on the object.</summary>
    public static Func<Node?, bool>? checkBanCb;

    /// <summary>Hears which object was touched, after its own handler has run.</summary>
    public static Action<Node, ETouchType>? clickNotifyCb;

    /// <summary>Raising the ban twice needs one lift. Meanwhile no widget gets any pointer event.</summary>
    public static void BanTouch(bool ban)
    {
        if (isBan == ban) return;
        isBan = ban;
        if (ban) banEventSystem = UiDispatcher.Current;
        if (banEventSystem != null) banEventSystem.Enabled = !ban;
        if (!ban) banEventSystem = null;
    }

    /// <summary>Whether input on the object is refused. While a filter is set, input on no object always is.</summary>
    public static bool GetIsBan(Node? go) => isBan || checkBanCb is not null && (go == null || checkBanCb(go));

    public static void RegCheckBan(Func<Node?, bool> cb) => checkBanCb = cb;

    /// <summary>Only removes the same method of the same object.</summary>
    public static void UnRegCheckBan(Func<Node?, bool> cb)
    {
        if (checkBanCb == cb) checkBanCb = null;
    }

    public static void RegClickNotify(Action<Node, ETouchType> cb) => clickNotifyCb = cb;

    /// <summary>Only removes the same method of the same object.</summary>
    public static void UnRegClickNotify(Action<Node, ETouchType> cb)
    {
        if (clickNotifyCb == cb) clickNotifyCb = null;
    }
}
