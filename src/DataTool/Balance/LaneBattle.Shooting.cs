/*
 * Carries out one time step for a fighter: whom it aims at, where it walks and what its shots do.
 * Act keeps or seeks a target, then shoots or walks. Shoot turns waiting time into shots and hands
 * them to Strike or Bombard, and both end in Hit, which applies perks and resistance, pays energy
 * and raises Killed. The lists of fighters are only read here: the fallen stay in them until Fight
 * clears them at the end of the step.
 */
namespace Convoy.DataTool;

// Who aims at whom, and what a hit does.
sealed partial class LaneBattle
{
    const float reachWhileWalking = .85f;               // share of its range at which a soldier stops to shoot
    const float electricSeconds = 3;                    // a shock gun's field

    void Act(Fighter one)
    {
        // The order matters: whoever is still on his way in does not yet use up his stun time, and
        // neither state lets the shot timer run.
        if (!one.IsAlive || (one.Arrives -= step) > 0 || (one.Stunned -= step) > 0) return;
        one.Wait -= step;
        float range = one.Unit.attack_distance * (one.IsSoldier && !one.IsPosted ? reachWhileWalking : 1);
        // A target is kept while it lives and stays in range. The line of fire is tested only when
        // a new one is sought.
        if (one.Target is not { IsAlive: true } || one.DistanceTo(one.Target) > range + one.Target.Size) one.Target = FindTarget(one, range);
        if (one.Target != null)
        {
            if (one.Shot != null) Shoot(one, one.Target);
        }
        else if (one.IsSoldier && !one.IsPosted) Walk(one);
    }

    /// <summary>The first in the list that is in reach, as in the game. Two friends in the line of fire make a soldier look elsewhere.</summary>
    Fighter? FindTarget(Fighter one, float range)
    {
        if (one.Shot == null) return null;
        if (one.IsOurs) return FirstWithin(theirs, one, range) ?? FirstWithin(buildings, one, range);
        return FirstWithin(ours, one, range) ?? FirstCar(one, range);
    }

    /// <summary>
    /// The base car comes before the second car, and friends in the line of fire do not protect
    /// either.
    /// </summary>
    Fighter? FirstCar(Fighter one, float range) =>
        one.DistanceTo(baseCar) <= range + baseCar.Size ? baseCar
        : convoy.SecondCar is { IsAlive: true } second && one.DistanceTo(second) <= range + second.Size ? second : null;

    Fighter? FirstWithin(List<Fighter> list, Fighter one, float range)
    {
        // List order decides, not distance. Whoever is still arriving cannot be aimed at.
        // IsBlocked comes last because it goes through all the friends.
        foreach (var other in list)
            if (other.IsAlive && other.Arrives <= 0 && one.DistanceTo(other) <= range + other.Size && !IsBlocked(one, other)) return other;
        return null;
    }

    bool IsBlocked(Fighter one, Fighter target)
    {
        if (!one.IsSoldier) return false;
        // At distance 0 the direction is NaN, every comparison below fails, and the shot counts as
        // free.
        float distance = one.DistanceTo(target), dx = (target.X - one.X) / distance, dz = (target.Z - one.Z) / distance;
        int friends = 0;
        foreach (var friend in one.IsOurs ? ours : theirs)
        {
            // Projects the friend onto the line of fire. With the target 10 straight ahead in Z, a
            // friend .2 to the side and 4 ahead gives ahead 4 and aside .2, so he is in the way.
            float ahead = (friend.X - one.X) * dx + (friend.Z - one.Z) * dz, aside = (friend.X - one.X) * dz - (friend.Z - one.Z) * dx;
            if (friend != one && ahead > 0 && ahead < distance && Math.Abs(aside) < .35f && ++friends > XGameConsts.k_allow_friend_soldier_num) return true;
        }
        return false;
    }

    void Walk(Fighter man)
    {
        // With nobody in sight a man keeps his X and heads for the Z of the enemy's headquarters
        // or of the base car.
        float goalX = man.X, goalZ = man.IsOurs ? headquarters!.Z : baseCar.Z;
        var seen = man.IsOurs ? FirstWithin(theirs, man, man.Unit.sight_distance) ?? FirstWithin(buildings, man, man.Unit.sight_distance)
            : FirstWithin(ours, man, man.Unit.sight_distance) ?? FirstCar(man, man.Unit.sight_distance);
        if (seen != null) (goalX, goalZ) = (seen.X, seen.Z);
        float dx = goalX - man.X, dz = goalZ - man.Z, distance = MathF.Sqrt(dx * dx + dz * dz);
        // Also keeps the division below away from a distance of 0.
        if (distance < 1) return;
        man.X += dx / distance * man.Unit.move_speed * step;
        man.Z += dz / distance * man.Unit.move_speed * step;
    }

    void Shoot(Fighter one, Fighter target)
    {
        var unit = one.Unit;
        // A short attack_cd can give several shots in a step. Adding to Wait instead of setting it
        // carries the remainder over: at .1 seconds a shot, a step of .2 brings two on average.
        while (one.Wait <= 0 && target.IsAlive)
        {
            one.Wait += unit.attack_cd;
            if (unit.bullet_num > 0 && --one.Clip <= 0)
            {
                one.Clip = unit.bullet_num;
                // The perk speeds up loading, so it divides: 25 percent turns 5 seconds into 4.
                one.Wait += unit.loading_time / (1 + (one.IsOurs ? convoy.PerkShare(XStaticIdS.k_rouge_id_qiangxielaoshou) : 0));
            }
            // A mortar makes no accuracy roll here, since Bombard rolls for each man and shell.
            if (unit.id == XStaticIdS.k_obj_id_paijipao) Bombard(one);
            else if (dice.NextSingle() < unit.accuracy) Strike(one, target);
        }
    }

    /// <summary>Everyone around the target, or the target alone.</summary>
    void Strike(Fighter one, Fighter target)
    {
        // Ten pellets of 3 damage do 30 to a building but 6 to a soldier.
        float damage = one.Damage * one.Strength * one.Pellets * (one.Pellets > 1 && target.IsSoldier ? Fighter.PelletShare : 1);
        bool isShock = one.Unit.id == XStaticIdS.k_obj_id_guileipao;
        if (one.Blast == 0)
        {
            Hit(one, target, damage, one.Shot!.type);
            return;
        }
        foreach (var victim in (one.IsOurs ? theirs.Concat(buildings) : ours.Append(baseCar)).ToArray())
        {
            if (!victim.IsAlive || victim.DistanceTo(target) > one.Blast + victim.Size) continue;
            Hit(one, victim, damage, one.Shot!.type);
            if (isShock && victim.IsSoldier) victim.Stunned = electricSeconds;
        }
    }

    /// <summary>A volley falls anywhere in its area.</summary>
    void Bombard(Fighter mortar)
    {
        float side = 2 * XShuZhi.k_paijipao_range, reach = Tables.GetZiDan(XStaticIdS.k_liudan_bobm_zidan_small_id)!.zidan_radius;
        // The chance that one shell catches a given man is the area of its blast over the area of
        // the square. A range of 5 and a reach of 2 give 12.6 / 100, about 13 percent.
        float share = MathF.PI * reach * reach / (side * side);
        for (int shell = 0; shell < XGameConsts.k_paijipao_fire_dis.Length; shell++)
            foreach (var man in ours)
                if (man.IsAlive && man.DistanceTo(mortar) < mortar.Unit.attack_distance && dice.NextSingle() < share)
                    Hit(mortar, man, mortar.Damage, XStaticTypeS.k_zidan_type_bomb);
    }

    void Hit(Fighter one, Fighter target, float damage, string kind)
    {
        if (one.IsOurs && one.IsSoldier)
        {
            // The two perks add up: 20 and 30 percent make 1.5, not 1.56.
            damage *= 1 + convoy.PerkShare(XStaticIdS.k_rouge_id_fengkuanghuoli)
                + (target.Life < target.Total / 2 ? convoy.PerkShare(XStaticIdS.k_rouge_id_chengshengzhuiji) : 0);
            // The shooter heals by a share of the damage before the target's resistance, and never
            // above his total.
            if (target.IsSoldier) one.Life = Math.Min(one.Total, one.Life + damage * convoy.PerkShare(XStaticIdS.k_rouge_id_yingyongwuwei));
        }
        if (target.IsOurs && target.IsSoldier) damage *= 1 - convoy.PerkShare(kind switch
        {
            XStaticTypeS.k_zidan_type_normal => XStaticIdS.k_rouge_id_diyuzidan,
            XStaticTypeS.k_zidan_type_bomb => XStaticIdS.k_rouge_id_diyubaozha,
            XStaticTypeS.k_zidan_type_chuantou => XStaticIdS.k_rouge_id_diyujuji,
            _ => 0,
        });
        // A blast or a second shooter can hit a body again in the same step. This check pays the
        // energy and raises Killed once only.
        bool wasAlive = target.IsAlive;
        target.Hurt(damage * (1 - target.Resistance(kind) / 100f));
        if (!wasAlive || target.IsAlive) return;
        // Rounded up for each kill: 3 with a perk of 10 percent pays 4. The limit is applied
        // later, in Supply.
        if (!target.IsOurs) convoy.Energy += MathF.Ceiling(target.Unit.dead_tili * (1 + convoy.PerkShare(XStaticIdS.k_rouge_id_qiannengbaofa)));
        Killed?.Invoke(target, one);
    }
}
