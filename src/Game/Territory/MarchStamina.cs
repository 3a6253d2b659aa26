namespace Convoy.Game;

/// <summary>The stamina that every march order costs.</summary>
static class MarchStamina
{
    const int k_cost = XShuZhi.k_4x_map_deploy_tili;

    public static int Current => XDataMgr.instance.player?.tili.GetCur() ?? 0;
    public static bool IsEnough => Current >= k_cost;

    public static bool Spend() => XPlayerController.actionTiLi(-k_cost, true) == 0;

    /// <summary>Offers the missing stamina for an advert.</summary>
    public static void Offer(Action get_cb, Action? back_cb) => XGetZiChanUi.Open(
        XGetZiChanUi.type_beidong, XSdkHelper.k_position_tili_4x, XGetZiChanUi.zichan_tili, k_cost - Current, k_cost, 0, 0, get_cb, back_cb);
}
