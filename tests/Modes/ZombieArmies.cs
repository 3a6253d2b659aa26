namespace Convoy.Tests;

/// <summary>The armies by which the zombie stages are tuned.</summary>
public static class ZombieArmies
{
    static XDataMgr Data => XDataMgr.instance;

    /// <summary>What the campaign's balance report gives a normal player at the stage that unlocks the mode.</summary>
    public static void AtUnlock() => Enter(8, 0, ("21", 12), ("8", 9), ("22", 7), ("10", 8));

    /// <summary>Troops at their top level, with all talents and a full set of equipment.</summary>
    public static void AfterAMonth()
    {
        Enter(15, 4, ("21", 15), ("111", 15), ("112", 15), ("10", 15));
        foreach (string id in ModeLineUp.Zombie.Troops().Values)
        {
            foreach (string talent in XTalentController.GetBingTalentTable(id))
            {
                XPlayerController.actionAddRewardsByRewardString("金钱,0,0,50000|天赋石,0,0,500|天赋石2,0,0,500|天赋石3,0,0,500", false);
                Assert.Equal(0, XTalentController.actionUnlockTalent(talent));
            }
            for (int pos = 1; pos <= XShuZhi.pos_max_count; pos++)
            {
                var piece = Data.equip!.equips.Values.First(equip => equip.GetPos() == pos && equip.bing_id == "" && equip.GetQuality() == 3);
                Assert.Equal(0, XEquipController_zj.ShangZhenEquip(piece.id, id, pos));
            }
        }
    }

    static void Enter(int armyLevel, int equipmentSets, params (string Id, int Lv)[] lineUp)
    {
        new SamplePlayer(Chapter: 7, Stage: 1, armyLevel, equipmentSets).Enter();     // he has won the whole campaign
        foreach (var (slot, troop) in lineUp.Index())
        {
            Data.GetBing(troop.Id)!.lv = troop.Lv;
            XZombieController.actionShangZhen(slot, troop.Id);
        }
    }
}
