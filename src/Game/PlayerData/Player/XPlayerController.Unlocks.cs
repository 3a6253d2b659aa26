namespace Convoy.Game;

// Unlock strings, "type,id,number|...", open new parts of the game.
public static partial class XPlayerController
{
    /// <summary>Applies one entry of an unlock string. What it opens may be open already.</summary>
    /// <returns>-1 for an entry that is not an unlock.</returns>
    public static int actionUnlockSys(string? unlock)
    {
        if (unlock?.Split(',') is not [var type, var id, var number]) return -1;
        int size = int.TryParse(number, out int parsed) ? parsed : 0;
        switch (type)
        {
            case XStaticTypeS.k_t_arms: XBingController.actionUnlock(id); break;
            case XStaticTypeS.k_t_vehicles: XZaijuController.actionUnlock(id); break;
            case XStaticTypeS.k_t_weapon: XItemController.actionUnlock(id); break;
            case XStaticTypeS.k_t_shangzhen_bing_count: XBingController.actionUnlockShangzhenNumLimit(size); break;
            case XStaticTypeS.k_t_shangzhen_zaiju_count: XZaijuController.actionUnlockShangzhenNumLimit(size); break;
            case XStaticTypeS.k_t_turnon:
                XTurnOn.instance.TurnOn(id, true);
                if (id == XGameConsts.k_turn_on_action_gift) XPlayerActionGiftController.actionLogin();
                break;
        }
        return 0;
    }

    /// <param name="isBigSave">Save everything afterwards, also after an empty string.</param>
    public static int actionUnlockByUnlockString(string? unlocks, bool isBigSave)
    {
        foreach (string unlock in (unlocks ?? "").Split('|')) actionUnlockSys(unlock);
        if (isBigSave) actionBigSave();
        return 0;
    }
}
