namespace Convoy.Game;

// What the tabs tell: that something can be done there, or that they are not open yet.
public sealed partial class XMainUi
{
    /// <summary>Entry of XShuZhi.k_base_unlock_stages for the barracks.</summary>
    const string k_barracks = "1";
    /// <summary>Chapter and stage.</summary>
    static readonly List<int> barracksStage = XStrAry.Read<int>(XShuZhi.k_base_unlock_stages[k_barracks], "_");

    readonly bool[] isGreyS = new bool[tabs.Length];

    void UpdateBadges()
    {
        bool bing = IsRed(XRedPoint.k_maim_bigbing), prop = IsRed(XRedPoint.k_maim_bigprop);
        ui.rp_bing.Active = bing;
        ui.rp_bing_lvup.Active = !bing && IsRed(XRedPoint.k_maim_bigbing_lvup);
        ui.rp_prop.Active = prop;
        ui.rp_prop_lvup.Active = !prop && IsRed(XRedPoint.k_maim_bigprop_lvup);
        ui.rp_store.Active = IsTurnedOn(XGameConsts.k_turn_on_shop) && IsRed(XRedPoint.k_mian_store);
        ui.rp_junying.Active = IsTurnedOn(XGameConsts.k_turn_on_junying) && IsRed(XRedPoint.k_main_junying);
    }

    void UpdateGreys()
    {
        SetGrey(store, !IsTurnedOn(XGameConsts.k_turn_on_shop));
        SetGrey(activity, !IsTurnedOn(XGameConsts.k_turn_on_activity));
        SetGrey(junying, !IsBarracksPassed());
    }

    void SetGrey(int tab, bool isGrey)
    {
        if (isGreyS[tab] == isGrey) return;
        isGreyS[tab] = isGrey;
        if (isGrey) UIGray.SetUIGray(ui.icons[tab]);
        else UIGray.Recovery(ui.icons[tab]);
    }

    /// <summary>The icon follows the campaign; the lock of the tab follows its switch.</summary>
    static bool IsBarracksPassed() =>
        XDataMgr.instance.playerChapter is { } at && (at.chapter, at.stage).CompareTo((barracksStage[0], barracksStage[1])) > 0;

    static bool IsRed(string key) => XRedPoint.instance.IsRed(key);
    static bool IsTurnedOn(string key) => XTurnOn.instance.IsOn(key);
}
