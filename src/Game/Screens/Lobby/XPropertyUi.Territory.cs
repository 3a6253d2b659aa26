/*
 * Writes troop strength, stamina and the leader's portrait into the bar from the player's data.
 * ShowBingli and ShowTiLi write their labels once per call, so the caller has to repeat them to
 * keep the numbers current. ShowBingli also activates bingGo, and from then on the bar's refresh
 * runs UpdateLeader.
 */
namespace Convoy.Game;

// What the bar shows on the territory map.
public sealed partial class XPropertyUi
{
    const string k_tili = "体力";
    const float k_num_rise = 50, k_num_wait = .3f, k_num_fade = .5f;

    /// <summary>Shows the strength of the troops that are free.</summary>
    public void ShowBingli()
    {
        // Without map data the strength reads 0 and the panel still opens.
        int sum = Data.x4x is { } map ? map.freebings.Values.Sum() : 0;
        ui.bingGo.Active = true;
        ui.bingText.Content = XLanguage.LongToUnit(sum, 2);
        ui.desc_Text.Content = ui.desc_air_Text.Content = $"{XLanguage.GetText(XGameTexts.k_base_bingli)} {sum}";
        var bubble = ui.bing_btn.GetOrAdd<XIPointCom>();
        bubble.PointClick = () => ui.qiyyouDescGo.Active = true;
        bubble.Input_down_cb = () => ui.qiyyouDescGo.Active = false;
    }

    /// <summary>Lets a change of that strength float up.</summary>
    public void ShowBingLiAni(int n)
    {
        if (n == 0) return;
        // A clone is used because XMainUi.Float destroys the node once it has faded. A negative
        // number brings its own sign, so 5 becomes "+5" and -5 stays "-5".
        var number = XTools.Clone(n < 0 ? ui.red_num : ui.bule_num);
        number.SetParent(ui.numtrans, keepWorldPose: false);
        number.Need<XBmpNum>().text = n > 0 ? $"+{n}" : $"{n}";
        XMainUi.Float(number, k_num_rise, k_num_wait, k_num_fade);
    }

    /// <summary>Shows the stamina.</summary>
    public void ShowTiLi()
    {
        if (Data.player is not { } player) return;
        int tili = player.tili.GetCur();
        ui.tiliGo.Active = true;
        ui.tiliText.Content = $"{tili}";
        ui.restoreText.Node.Active = tili < XShuZhi.k_tili_show_limit;
        if (ui.restoreText.Node.Active) ui.restoreText.Content = XTime.SecFormat(player.tili.GetNextSec(), false);
    }

    /// <summary>The troop in the first slot stands for the player.</summary>
    void UpdateLeader()
    {
        // Takes the lowest slot key without relying on the list's order: keys 3, 1, 2 give 1. If
        // the troop or its table row isn't found, the icon stays as it was.
        int first = int.MaxValue;
        for (int i = 0; i < Data.player_shangzhen_bing_s.Count; i++) first = Math.Min(first, Data.player_shangzhen_bing_s.GetAt(i).Key);
        if (Data.GetShangzhenBing(first) is { } leader && XStaticMgr.instance.GetSbingzhongTable(leader.sid) is { } row)
            XUIManager.ShowIcon(ui.playerIcon, row.medium_icon);
        XLanguage.ChangeText(ui.nameText, XGameTexts.k_zhihuiguan);
    }
}
