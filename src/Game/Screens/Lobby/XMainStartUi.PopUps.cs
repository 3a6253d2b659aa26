namespace Convoy.Game;

// The automatic pop-ups, shown one after another whenever nothing else is open.
public sealed partial class XMainStartUi
{
    /// <summary>Opens the first pop-up that is due. Each stays due until its own state says otherwise.</summary>
    void PopUp()
    {
        if (PopSignIn() || PopPatrol() || PopMap() || PopChapterReward() || UpdateCheckPopLvUp() || PopStoreGift()) return;
        XMainGame.instance.FlyZiChan();
        PopActionGift();
    }

    bool PopSignIn()
    {
        if (!IsTurnedOn(XGameConsts.k_turn_on_7ri_qiandao) || IsTurnedOn(XGameConsts.k_turn_on_ban_sign_hulian) || !IsStageOver
            || XPlayerController.is_signin_opened_today() || XPlayerController.is_signin_today()
            || Data.player is not { signin_next_id: <= XPlayerController.k_last_sign_day }) return false;
        qiandapGo = XQianDaoUi.Open(null);
        return true;
    }

    /// <summary>Once in each run of the game.</summary>
    static bool PopPatrol()
    {
        if (!IsTurnedOn(XGameConsts.k_turn_on_patrol) || IsTurnedOn(XGameConsts.k_turn_on_ban_xunluo_hulian) || !IsStageOver
            || XPatrolController.is_patral_opened() || !IsRed(XRedPoint.k_xl_rp)) return false;
        XXunLuoUi.Open(null);
        XPatrolController.actionOnPatralOpened();
        return true;
    }

    static bool PopMap()
    {
        if (XChapterController.actionIsNeedShowMap() != 1 || XChapterController.acitonShowMap() != 0) return false;
        XMapUiNew.Open(true, null);
        return true;
    }

    /// <summary>The reward is granted here; the screen only shows it.</summary>
    static bool PopChapterReward()
    {
        if (XChapterController.actionIsNeedShowChapterReward() != 1 || XChapterController.acitonShowNextChapterReward() != 0) return false;
        XChapterAwardUi.Open(null);
        return true;
    }

    /// <summary>Raises the player by one level, if he has earned it, and announces that. False when it opened nothing.</summary>
    public bool UpdateCheckPopLvUp()
    {
        if (XUIManager.IsAnyPopUpOn()) return false;
        if (XPlayerController.actionCheckLvUp() is not { ret: 0, is_can_lvup: 1 } || XPlayerController.actionLvUp() != 0) return false;
        XLvUpUi.Open(null);
        return true;
    }

    /// <summary>Offers the rewards of the PvP ranks. Not part of the queue.</summary>
    public void UpdateCheckPopPvpLvUp()
    {
        if (!XUIManager.IsAnyPopUpOn() && XPvpController.actionLvUp() == 0 && Data.pvp is { dan_award.Count: > 0 }) XPvpAwardUi.Open(null);
    }

    static bool PopStoreGift()
    {
        if (!IsTurnedOn(XGameConsts.k_turn_on_shop) || Data.shop?.shop_popup_gifts is not [not "" and var uid, ..]) return false;
        XStoreLimitTimeUi.Open(uid, null);
        return true;
    }

    static void PopActionGift()
    {
        if (!IsTurnedOn(XGameConsts.k_turn_on_action_gift) || Data.playerActionGift is not { hulian: 1 }) return;
        XPlayerActionGiftController.actionOpenHuLian();
        XActionGiftUi.Open(null);
    }

    /// <summary>No battle of a stage is half done.</summary>
    static bool IsStageOver => Data.playerChapter is { stage_attacking: 0 };
}
