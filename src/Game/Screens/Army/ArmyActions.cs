namespace Convoy.Game;

/// <summary>What the level-up and recruit buttons of all cards and pages do.</summary>
public static class ArmyActions
{
    /// <summary>Opens the level-up dialog.</summary>
    /// <param name="yes_cb">Runs when the player confirms; without one the level is simply raised.</param>
    public static void AskLvUp(string kind, string id, Action? yes_cb = null)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        XComLvUpUi.Open(kind, id, yes_cb ?? (() => LvUp(kind, id)), null);
    }

    /// <summary>Raises a level. The controllers check the costs themselves, and change nothing when they refuse.</summary>
    /// <param name="effect">Is played again after a level was gained.</param>
    public static bool LvUp(string kind, string id, Node? effect = null)
    {
        int result = kind switch
        {
            XComLvUpUi.k_bing => XBingController.actionLvUp(id),
            XComLvUpUi.k_item => XItemController.actionLvUp(id),
            _ => XZaijuController.actionLvUp(id),
        };
        if (result != 0) return false;
        XSound.Play(XGameConsts.k_lvup_bing_prop);
        if (effect != null)
        {
            effect.Active = false;
            effect.Active = true;
        }
        if (kind == XComLvUpUi.k_zaiju) XGame.instance.Alive()?.UpdateZhenRong();
        return true;
    }

    /// <summary>Spends a troop's fragments on recruiting it, and opens the reveal.</summary>
    /// <param name="back_cb">Runs when the reveal closes.</param>
    /// <returns>False when the troop is locked, recruited already, or short of fragments.</returns>
    public static bool Recruit(string id, Action? back_cb)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        if (!HasFragmentsToRecruit(id) || XBingController.actionCheckActivate(id) is not { ret: 0, is_ok: 1 }) return false;
        XBingController.actionActivate(id, isForce: false);
        XBingZhongHeChengUi.Open(id, back_cb);
        return true;
    }

    /// <summary>Also true for a troop that is still locked.</summary>
    public static bool HasFragmentsToRecruit(string id) =>
        XDataMgr.instance.GetBing(id) is { isActivated: 0 } troop
        && troop.suipian >= XStaticMgr.instance.GetSbingzhongTable(id)?.activate_suipian;
}
