namespace Convoy.Previews;

/// <summary>The PvP line-up of a normal player at some point in the game, and real matches with it for judging the ladder.</summary>
/// <param name="Quality">Of the equipment that every troop wears in all slots; 0 for none.</param>
/// <param name="Talents">How many talents each troop has learned, as far as its level allows.</param>
public sealed record LadderArmy(string Name, (string id, int lv)[] Troops, int Quality, int EquipmentLevel, int Talents)
{
    const float k_frame_seconds = 1f / 30;
    const int k_equipment_slots = 4;

    /// <summary>About what the bot has in <c>bench Campaign</c> when the ladder opens, and in <c>bench Month</c> on days 7 and 30.</summary>
    public static readonly LadderArmy Opening = new("opening", [("21", 9), ("8", 8), ("22", 8), ("10", 7)], 1, 2, 3),
        Week = new("week", [("21", 14), ("8", 13), ("22", 9), ("23", 13)], 2, 2, 5),
        Month = new("month", [("21", 15), ("8", 15), ("23", 15), ("10", 15)], 3, 6, 5);

    static XDataMgr Data => XDataMgr.instance;

    /// <summary>Gives the new player of a started game this army, and closes the lobby.</summary>
    public void Enter()
    {
        SamplePlayer.At(4, 4).Enter();
        XMainUi.Close();
        foreach (var (slot, (id, lv)) in Troops.Index())
        {
            var troop = Data.GetBing(id)!;
            troop.lv = lv;
            XPvpController.actionShangZhen(slot, id);
            for (int index = 1; index <= Talents; index++)
                if (XStaticMgr.instance.GetTalentTable(id, index)!.unlock_lv <= lv) XBingController.actionActiveTalent(id, index, isForce: true);
            for (int pos = 1; Quality > 0 && pos <= k_equipment_slots; pos++) Wear(id, pos);
        }
    }

    /// <summary>Fights one match with supports chosen at random. The player's points stay as they are.</summary>
    public static (bool isWin, float seconds) Fight(string opponent)
    {
        var (record, match, perks) = (Data.pvp!, SampleMatch.Match, XGame.instance!.rouGe);
        record.fight_enmey_id = opponent;
        match.ReadyToPvp();
        World.Step(k_frame_seconds);
        var offered = PvpPerks.OfPlayer(Data.GetPvpShangZhenBingS().Values);
        foreach (int id in offered.Take(XShuZhi.k_pvp_rouge_def_pick)) perks.AddRouGe(id, isGood: true);
        foreach (int id in PvpPerks.OfOpponent(Data.GetPvpEnemyRow()!)) perks.AddRouGe(id, isGood: false);
        match.StartPvp();

        // The match is ended as soon as a side has fallen, before it would open its result.
        float seconds = 0;
        for (; seconds < XShuZhi.k_pvp_fight_game_timer && Stands(match.goodManS) && Stands(match.badManS); seconds += k_frame_seconds)
            World.Step(k_frame_seconds);
        bool isWin = !Stands(match.badManS);
        match.EndPvp();
        foreach (var projectile in Scenes.FindAll<Projectile>()) projectile.DestroyMySelf();
        return (isWin, seconds);

        static bool Stands(List<PersonUnit> side) => side.Exists(soldier => soldier.IsAlive());
    }

    void Wear(string troop, int pos)
    {
        XEquipController_zj.actionAddEquip($"e{pos}{Quality}");
        var (uid, piece) = Data.equip!.equips.Last();
        piece.lv = EquipmentLevel;
        XEquipController_zj.ShangZhenEquip(uid, troop, pos);
    }
}
