namespace Convoy.Game;

/// <summary>All open overlays. Touch is banned while there is one, counted or not.</summary>
public sealed class XLoadingMgr
{
    readonly Dictionary<XLoadingUiBase, bool> Loadings = [];
    int count;

    public static XLoadingMgr Instance { get; private set; } = new();

    public void OnLoadingOn(XLoadingUiBase? overlay)
    {
        if (overlay is null) return;
        if (!Loadings.TryAdd(overlay, true)) { Log.Warning("重复打开load_ui"); return; }
        count++;
        XTouch.BanTouch(true);
    }

    /// <param name="isOnlyNum">The overlay stays open but no longer counts as one.</param>
    public void OnLoadingOff(XLoadingUiBase? overlay, bool isOnlyNum)
    {
        if (overlay is null) return;
        if (Loadings.TryGetValue(overlay, out bool counted))
        {
            if (counted) count--;
            if (isOnlyNum) Loadings[overlay] = false;
            else Loadings.Remove(overlay);
        }
        if (Loadings.Count == 0) XTouch.BanTouch(false);
    }

    public bool isAnyLoadingOn() => count > 0;
}
