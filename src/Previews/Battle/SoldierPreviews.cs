/*
 * Stages two still scenes of soldiers inside a real chapter battle, one with every troop and one
 * with the states a soldier can show. Each method first starts the battle from the lobby, which
 * gives it the XGame.instance it then uses, sets isOverIng, and only then places soldiers for both
 * sides.
 */
using System.Numerics;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Previews;

public static class SoldierPreviews
{
    /// <summary>All troops of both sides in rows of seven, as the battle's camera shows them.</summary>
    [Preview]
    public static void TroopParade()
    {
        // Passes the player's own chapter, because EmptyBattle writes its argument into the
        // campaign record and would otherwise set 4.
        Staging.EmptyBattle(chapter: XDataMgr.instance.playerChapter!.chapter);
        XGame.instance!.isOverIng = true;                           // holds everyone's fire
        Staging.LookAt(12.5f, 82);
        int place = 0;
        foreach (var troop in XStaticMgr.instance.GetAllBingZhong())
        {
            // Integer division gives the row: place 8 has x 9.3 and z 2.8, so its pair stands at
            // 77.8 and 87.86. Column 3 falls on the camera's 12.5. A fifth row would put friends
            // at 86.2, among the enemies.
            float x = 7.7f + place % 7 * 1.6f, z = place / 7 * 2.8f;
            Staging.Soldier(troop.id, true, x, 75 + z);
            Staging.Soldier(troop.id, false, x, 84.5f + z * 1.2f);
            place++;
        }
    }

    /// <summary>Both sides in every state that shows on a soldier, in rows of six ahead of the car.</summary>
    [Preview]
    public static void SoldierStates()
    {
        (string troop, Action<XFightObject> show)[] states =
        [
            ("21", _ => { }),
            ("105", man => man.EnterStealth()),
            ("22", man => man.EnterStealth()),
            ("101", man => man.StartWudi()),
            ("101", man => man.SimDecHp(man.shield + 50)),
            ("21", man => man.AddShieldBilei(50)),
            ("111", man => man.SimDecHp(man.hp - 10)),
            ("21", man => man.OutLineYellow()),
            ("21", man => man.AddDebuff(k_debuff_type_mabi, 9)),
            ("21", man => man.AddDebuff(k_debuff_type_zhimang, 9)),
            ("109", man => man.AddDot(k_dot_type_burn, 1)),
            ("21", man => man.DecHp(man.hp, false, false, man.myTargetV3, k_zidan_type_bomb, man.Node.Position - Vector3.UnitX, null)),
        ];
        SampleBattle.Start();
        var battle = XGame.instance!;
        battle.isOverIng = true;                                    // holds everyone's fire
        float front = battle.baseCar!.Node.Position.Z + 5;
        foreach (bool isGood in new[] { true, false })
            for (int i = 0; i < states.Length; i++)
            {
                var (troop, show) = states[i];
                // Twelve states fill two rows, at 0 and 3.5; a thirteenth would land on the
                // enemies' first row at 7.
                float x = 7.5f + i % 6 * 2, z = front + i / 6 * 3.5f + (isGood ? 0 : 7);
                var man = XFightObject.Create(null, troop, isGood, x, z, Angles.FromEuler(0, isGood ? 0 : 180, 0), 1, count_bing_num: false)!;
                // Waits because several states read hp or shield, which a soldier has only from
                // the next frame on.
                man.Later(() => show(man), .1f);
            }
    }
}
