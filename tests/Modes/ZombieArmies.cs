namespace Convoy.Tests;

/// <summary>The armies by which the zombie stages are tuned.</summary>
public static class ZombieArmies
{
    static XDataMgr Data => XDataMgr.instance;

    /// <summary>About what the bot of <c>bench Campaign</c> has at the stage that unlocks the mode.</summary>
    public static void AtUnlock()
    {
        Enter(7, 4, ("21", 12), ("8", 10), ("22", 10), ("10", 10));
        Outfit(quality: 2);
    }

    /// <summary>Troops at their top level, with all talents and a full set of equipment.</summary>
    public static void AfterAMonth()
    {
        Enter(15, 4, ("21", 15), ("111", 15), ("112", 15), ("10", 15));
        Outfit(quality: 3);
    }

    /// <summary>Gives the line-up all talents that its levels allow, and a piece in every slot.</summary>
    static void Outfit(int quality)
    {
        foreach (string id in ModeLineUp.Zombie.Troops().Values)
        {
            foreach (var (index, talent) in XTalentController.GetBingTalentTable(id).Index())
            {
                if (XStaticMgr.instance.GetTalentTable(id, index + 1)!.unlock_lv > Data.GetBing(id)!.lv) continue;
                XPlayerController.actionAddRewardsByRewardString("金钱,0,0,50000|天赋石,0,0,500|天赋石2,0,0,500|天赋石3,0,0,500", false);
                Assert.Equal(0, XTalentController.actionUnlockTalent(talent));
            }
            for (int pos = 1; pos <= XShuZhi.pos_max_count; pos++)
            {
                var piece = Data.equip!.equips.Values
                    .First(equip => equip.GetPos() == pos && equip.bing_id == "" && equip.GetQuality() == quality);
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
