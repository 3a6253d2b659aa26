namespace Convoy.Game;

// Which screen is open. The tutorial waits for these.
public static partial class XUIManager
{
    /// <summary>The lobby's battle tab, and nothing over it.</summary>
    public static bool InMianUI() => !IsAnyPopUpOn() && XMainStartUi.instance != null;

    public static bool InLvupUI() => XLvUpUi.self != null;
    public static bool InJieSuanUI() => XJieSuanNewUi.self != null;
    public static bool InChapterUI() => XChapterAwardUi.self != null;
    public static bool InJunyYingUI() => XJunYingUi.self != null;
    public static bool InPvpMainUI() => XPvpMainUi.self != null;
    public static bool InPvpZhenRongUI() => XPvpMatchUi.self != null;
    public static bool InZhenRongUI() => XZhenRongUi.self != null;
    public static bool InZombieMainUI() => XZombieMainUi.self != null;

    /// <summary>The page of a troop that the player owns at this level or higher.</summary>
    public static bool InXArmyBingUi(int lv)
    {
        var screen = XArmyBingUi.self;
        return screen != null && screen.cur_bing_id != ""
            && XDataMgr.instance.GetBing(screen.cur_bing_id) is { isActivated: > 0 } bing && bing.lv >= lv;
    }

    /// <summary>Lets the battle offer its free item again.</summary>
    public static void FightResetItemAward()
    {
        if (XMainFightItemAwardUi.instance != null) XMainFightItemAwardUi.instance.ResetAward();
    }
}
