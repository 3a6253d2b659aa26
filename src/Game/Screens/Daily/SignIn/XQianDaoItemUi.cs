/*
 * Fills one cell of the sign-in week. XQianDaoUi calls InitItem for each cell it makes; InitItem
 * sets the signed mark and the highlight, then hands the day's table row to Fill for texts and
 * picture. A day without a row keeps the template's texts and pictures.
 */
namespace Convoy.Game;

/// <summary>One day of the sign-in.</summary>
public sealed class XQianDaoItemUi : Component
{
    const string k_riot_guard = "101";

    QianDaoItemUi ui;

    /// <param name="awardCb">Is given the day at once if it can be signed now.</param>
    public void InitItem(int cur_slot, bool isTaday, bool isSigned, int unused, Action<int>? awardCb)
    {
        ui = Node.Need<QianDaoItemUi>();
        XTouch.OnClick(ui.btn, () => ui.descGo.Active = true);
        DescBubble.HideOnPress(ui.btn.Node, ui.descGo);
        ui.pickGo.Active = isSigned;
        ui.lightGo.Active = isTaday && !isSigned;
        // Runs before InitItem returns, so the caller knows the day to sign once its loop over the
        // cells is over.
        if (ui.lightGo.Active) awardCb?.Invoke(cur_slot);
        if (XStaticMgr.instance.GetSignTable($"{cur_slot}") is { } row) Fill(row);
    }

    void Fill(SSignTable row)
    {
        var award = XUIManager.ShowAward(row.reward);
        XLanguage.ChangeText(ui.descName, row.name);
        XLanguage.ChangeText(ui.descText, row.desc);
        XLanguage.ChangeImage(ui.day, row.dayIcon);
        ui.value.Content = row.name == "" ? award.reward_type : award.reward_name;
        ui.count.Content = RewardLook.CountText(award);

        // Only the chosen image is switched on here; the other stays as the template has it.
        var picture = ui.icon1 != null && award.reward_type == XStaticTypeS.k_t_arms && award.reward_id != k_riot_guard ? ui.icon1 : ui.icon;
        picture.Node.Active = true;
        XUIManager.ShowIcon(picture, award.reward_sp);
        picture.UseNativeSize();
    }
}
