/*
 * Starts a sample battle, lets AutoPlayer play it for some seconds, and then changes the HUD or
 * opens a screen over it. Fight does the first two steps, and Pick adds the perk screen. Battle
 * has no null check, so it is for use after Fight. ConfirmRetreat, SimpleResult and AirDropAward
 * open their dialogs without calling Fight.
 */
namespace Convoy.Previews;

/// <summary>The battle's HUD and its screens, each over a real battle.</summary>
public static class HudPreviews
{
    /// <summary>
    /// Entries are parted by | and begin with the perk's id: 17 and 11 are also the keys that
    /// PerkUpgrades sets in rouGeS.
    /// </summary>
    const string k_perks = "11,1|17,1|19,1|3,1|84,1|14,1|18,1|2,1";

    static XGame Battle => XGame.instance!;

    /// <summary>Every item is in stock, the energy is short, and the last minute has begun.</summary>
    [Preview]
    public static void HudLastMinute()
    {
        Fight(12);
        var hud = XMainFightUi.instance!;
        foreach (string id in XStaticIdS.k_all_item_s) hud.ActionAddItem(id, 2);
        (hud.game_timer, hud.cur_game_tili) = (42, 85);
    }

    [Preview]
    public static void HudOverlays()
    {
        Fight(4);
        var car = Battle.baseCar!.Node;
        var at = car.Position;
        XDropAwardUi.Open(XStaticIdS.k_obj_id_item_daodan, car, null, null, 0).ShowAniOver();
        // The first and the last man are used, so goodManS must not be empty; with one man, both
        // labels fall on him.
        XDropTiliUi.Open(120, Battle.goodManS[0].Node);
        XDropBloodUi.Open(48, Battle.goodManS[^1].Node, XDropBloodUi.player);
        var gun = FangKongPaoUi.Create();
        gun.ShowCd(3, 4, at.X - 4, at.Y + 4, at.Z + 10);
        gun.ShowJiangGao(at.X + 4, at.Y + 4, at.Z + 10, true);
        var debuffs = DebuffBingUi.Create();
        debuffs.ShowHpDebuff(true, true, true, true);
        debuffs.ShowHp(at.X, at.Y + 4, at.Z + 14);
    }

    [Preview] public static void PerkSupplies() => Pick(2, k_perks, step: 0);
    [Preview] public static void PerkPick() => Pick(3, k_perks, step: 1);

    /// <summary>Two of the three perks are held already.</summary>
    [Preview]
    public static void PerkUpgrades()
    {
        // Pick starts the battle that holds the perks, so the held ones can be set only after it.
        Pick(3, "17,1|11,1|3,1", step: 1);
        (Battle.rouGe.rouGeS[17], Battle.rouGe.rouGeS[11]) = (1, 2);
    }

    [Preview]
    public static void Pause()
    {
        Fight(0);
        // An id that is repeated is added again: eleven calls here for eight different perks, with
        // 19 added three times.
        foreach (int id in new[] { 7, 19, 19, 19, 11, 11, 12, 14, 18, 20, 10 }) Battle.rouGe.AddRouGe(id);
        XMainFightUi.instance!.Back();
    }

    [Preview]
    public static void Revive()
    {
        Fight(0);
        XReviveUi.Open(XReviveUi.timer, null, null);
    }

    [Preview] public static void ConfirmRetreat() => XPauseGameConfirmUi.Open(null, null, null);
    [Preview] public static void SimpleResult() => XJieSuanUi.Open(true, null);
    [Preview] public static void AirDropAward() => XAwardKongTouUi.Open(null);

    static void Fight(float seconds)
    {
        SampleBattle.Start();
        new AutoPlayer().Play(seconds);
    }

    static void Pick(int cards, string perks, int step)
    {
        Fight(0);
        XRouGeUi.Open(cards, 1, perks, step, null, false);
    }
}
