namespace Convoy.Game;

// TODO: placeholder.
/// <summary>Reveals a troop kind that has become the player's.</summary>
public sealed class XBingZhongHeChengUi : Component
{
    public static void Open(string bing_id, Action? back_cb)
    {
        if (XStaticMgr.instance.GetSbingzhongTable(bing_id) is { } troop) XNewTipsUi.Tip(XLanguage.GetText(troop.name));
        back_cb?.Invoke();
    }
}
