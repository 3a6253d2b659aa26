/*
 * Brings fighters, healing and items into the battle. In each step Fight calls Supply, Train and
 * UseItems before anybody acts, and Heal after the shooting and driving. Supply and the air drop
 * in Use both add our men through Join, while Train adds the enemy's. Energy, items and perks
 * belong to the convoy and outlast the battle; the timers here start anew with each LaneBattle and
 * are compared with its clock, now.
 */
namespace Convoy.DataTool;

// Who joins the battle, and what the player does.
sealed partial class LaneBattle
{
    const float itemEvery = 8;                          // seconds that a player needs between two items
    const float freeItemEvery = 10;                     // seconds until the next one arrives
    const float strikeHalfWidth = 1.5f, strikeHalfLength = XShuZhi.k_item_plane_attack_distance / 2;
    const float smokeHalfWidth = 7.5f, smokeHalfLength = 2.5f;

    /// <summary>
    /// Troop and item ids share this dictionary. An id that is missing reads as 0, so everything is
    /// ready at the start.
    /// </summary>
    readonly Dictionary<string, float> ready = [];      // when a troop or an item can be used again
    float nextItem = itemEvery, nextFreeItem = freeItemEvery, flakRests;

    float MaxEnergy => XShuZhi.k_game_max_tili + convoy.Perk(XStaticIdS.k_rouge_id_shenshangxiansu);

    /// <summary>The player sends out whatever he can pay for, in the order of his line-up.</summary>
    void Supply()
    {
        // The rate per second is rounded up before it is cut to the step: 2 with a perk of 10
        // percent becomes 3, or .6 a step.
        convoy.Energy += MathF.Ceiling(XShuZhi.k_tili_add_num * (1 + convoy.PerkShare(XStaticIdS.k_rouge_id_jinjizengyuan))) * step;
        // Energy from kills may have passed the limit since the last step; the surplus is lost
        // here, before anything is bought.
        convoy.Energy = Math.Min(convoy.Energy, MaxEnergy);
        int room = XShuZhi.k_good_man_max_num + (int)convoy.Perk(XStaticIdS.k_rouge_id_renkoukuozhang) - ours.Count;
        foreach (var (id, lv) in convoy.LineUp)
        {
            var troop = Tables.GetSbingzhongTable(id)!;
            // A troop comes whole or not at all. One that cannot go is passed over, so a cheaper
            // one further down may still be sent.
            if (room < troop.num || convoy.Energy < troop.tili || ready.GetValueOrDefault(id) > now) continue;
            convoy.Energy -= troop.tili;
            ready[id] = now + troop.car_cd;
            room -= troop.num;
            for (int man = 0; man < troop.num; man++) Join(id, lv, baseCar.X + dice.Next(-6, 7), baseCar.Z, entry + man * XShuZhi.k_spawn_car_delay);
        }
    }

    void Join(string id, int lv, float x, float z, float arrives)
    {
        var man = new Fighter(id, lv, true, x, z) { Arrives = arrives };
        // Total has to grow before Life is copied from it, or the man would arrive wounded.
        man.Total *= 1 + convoy.PerkShare(XStaticIdS.k_rouge_id_bingqiangjiangyong);
        man.Life = man.Total;
        ours.Add(man);
    }

    void Train()
    {
        foreach (var building in buildings)
        {
            // Place sets NextWave only for buildings that send out waves, so 0 means that this one
            // never does.
            if (building.NextWave == 0 || building.NextWave > now) continue;
            var troop = Tables.GetSbingzhongTable(building.Trains)!;
            // Counting from the planned time keeps the rhythm: a build_cd of 20 gives waves at 20,
            // 40 and 60, even if a step ends a little later.
            building.NextWave += troop.build_cd;
            // The limit can cut a wave short. With room for two, a wave of three sends two, and
            // the next still waits the full time.
            for (int i = 0; i < troop.num && theirs.Count < XShuZhi.k_bad_man_max_num; i++)
            {
                var man = new Fighter(troop.id, building.TrainsLv, false, building.X + dice.Next(-2, 3), building.Z - 2) { Arrives = entry + i };
                // Only Life drops, not Total, so the man counts as wounded and medics can treat
                // him.
                man.Life -= MathF.Floor(man.Life * convoy.PerkShare(XStaticIdS.k_rouge_id_zhanchangweishe));
                theirs.Add(man);
            }
        }
    }

    /// <summary>Medics treat the worst wounded; perk 20 treats everyone.</summary>
    void Heal()
    {
        // The perk's share of total life is spread evenly over its period: 10 percent every 5
        // seconds is 2 percent a second, or .4 percent a step.
        float bandage = convoy.PerkShare(XStaticIdS.k_rouge_id_jinjizhixue) / XShuZhi.k_rouge_jinjizhixue_cd;
        foreach (var man in ours) man.Life = Math.Min(man.Total, man.Life + man.Total * bandage * step);
        Treat(ours);
        Treat(theirs);
    }

    static void Treat(List<Fighter> side)
    {
        foreach (var medic in side)
        {
            if (medic.Heals == 0 || medic.Arrives > 0) continue;
            int left = (int)XShuZhi.yiliao_bingzhong_num;
            // Patients are taken in list order until the medic's number is used up. Healthy men
            // and those out of reach do not count towards it, and several medics may treat the
            // same man.
            foreach (var man in side)
            {
                if (man == medic || man.Life >= man.Total || medic.DistanceTo(man) > XShuZhi.yiliao_radius) continue;
                man.Life = Math.Min(man.Total, man.Life + medic.Heals * step);
                if (--left == 0) break;
            }
        }
    }

    /// <summary>From the second stage of chapter 2 on a free item arrives every few seconds. The player uses them one after another.</summary>
    void UseItems()
    {
        // Tuples compare the chapter first, so stage 1 of chapter 3 comes after stage 5 of chapter
        // 2.
        if (now >= nextFreeItem && (section.chapter, section.stage).CompareTo((XGameConsts.k_item_award_chapter, XGameConsts.k_item_award_stage)) >= 0)
        {
            nextFreeItem += freeItemEvery;
            var all = convoy.ItemLevels.Keys.ToArray();
            // ItemLevels must not be empty, since one of its keys is drawn. UseItems also looks up
            // the level there for each item it uses.
            convoy.AddItem(all[dice.Next(all.Length)]);
        }
        if (now < nextItem) return;
        foreach (string id in convoy.Items.Keys)
        {
            // Without a target nothing is spent, and the item waits for a later step.
            if (convoy.Items[id] == 0 || ready.GetValueOrDefault(id) > now || BestTarget() is not { } target) continue;
            var item = Tables.GetSItemlvTable(id, convoy.ItemLevels[id])!;
            convoy.Items[id]--;
            ready[id] = now + item.cd_time;
            nextItem = now + itemEvery;
            // The item, its cooldown and the pause are already spent, even if it is shot down.
            // Returning at once keeps it to one item a step and ends the loop over the dictionary
            // just changed.
            if (Tables.GetSitemTable(id)!.can_die == 0 || !IsShotDown(target)) Use(id, item, target);
            return;
        }
    }

    /// <summary>Something near the front that stands close to others.</summary>
    Fighter? BestTarget()
    {
        // The front is our foremost man, or the base car when nobody is out.
        float front = ours.Count > 0 ? ours.Max(man => man.Z) : baseCar.Z;
        // Each enemy counts itself, so a lone one scores 1. A tie goes to the first in the list,
        // and an empty field gives null.
        return theirs.Concat(buildings).Where(enemy => enemy.Arrives <= 0 && enemy.Z < front + 20).MaxBy(enemy => theirs.Concat(buildings).Count(other => other.DistanceTo(enemy) < 4));
    }

    bool IsShotDown(Fighter target)
    {
        // One timer serves all the guns: after a hit none of them fires until the cooldown of the
        // one that shot is over.
        if (now < flakRests || buildings.Find(flak => flak.Unit.id == XStaticIdS.k_obj_id_fangkongpao && flak.DistanceTo(target) < XShuZhi.k_fangkongpao_fanwei) is not { } gun)
            return false;
        flakRests = now + Tables.GetJianZhuLv(gun.Unit.id, section.EnemyLevel)!.fangkongpaocd;
        return true;
    }

    void Use(string id, SItemlvTable item, Fighter target)
    {
        // Damage goes through Hit in the name of the base car. It is no soldier, so the soldiers'
        // damage perks do not apply, but kills still pay energy.
        var enemies = theirs.Concat(buildings).ToArray();
        switch (id)
        {
            case XStaticIdS.k_obj_id_item_plane:
                foreach (var enemy in enemies)
                    if (Math.Abs(enemy.X - target.X) < strikeHalfWidth + enemy.Size && Math.Abs(enemy.Z - target.Z) < strikeHalfLength)
                        Hit(baseCar, enemy, item.damage, Tables.GetZiDan(id)!.type);
                break;
            case XStaticIdS.k_obj_id_item_daodan:
                foreach (var enemy in enemies)
                    if (enemy.DistanceTo(target) < Tables.GetZiDan(id)!.zidan_radius + enemy.Size) Hit(baseCar, enemy, item.damage, Tables.GetZiDan(id)!.type);
                break;
            case XStaticIdS.k_obj_id_item_yanwudan:
                foreach (var enemy in enemies)
                    if (Math.Abs(enemy.X - target.X) < smokeHalfWidth && Math.Abs(enemy.Z - target.Z) < smokeHalfLength) enemy.Stunned = item.item_time;
                break;
            case XStaticIdS.k_obj_id_item_army:
                for (int man = 0; man < item.num; man++)
                    Join(XStaticIdS.k_obj_id_tuji_man, item.lv, target.X + dice.Next(-3, 4), Math.Min(target.Z - 6, XShuZhi.k_item_kongjiang_max_z), 5);
                break;
        }
    }
}
