using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A soldier of the campaign or of a PvP match.</summary>
[Live]
public sealed class XFightObject : SoldierUnit
{
    /// <summary>On the car's ramp a soldier is this much lower and this small.</summary>
    const float k_ramp_depth = .4f, k_ramp_scale = .9f;

    const float k_jump_seconds = 1;

    /// <summary>He came on top of the troop button's usual number.</summary>
    public bool isExNum;

    /// <summary>Null once he is dead.</summary>
    public XFightObjectAI? ai => Brain.Alive() as XFightObjectAI;

    public XFightObjectAI? AI => ai;

    protected override bool IsCalledByCommander => !isCountBingNum && Is(k_call_bing_id_s[k_obj_id_yuanlao_man]);

    /// <summary>The caller lists him with the battle. Null without a row or a model.</summary>
    /// <param name="path_res">The template of his spawn path, if he has one.</param>
    /// <param name="count_bing_num">False for a summoned soldier.</param>
    public static XFightObject? Create(string? path_res, string sid, bool isGood, float x, float z, Quaternion rotation, int lv,
        bool count_bing_num = true, bool isExNum = false)
    {
        if (base_Create<XFightObject>(sid, isGood, x, z, lv, isSP: !count_bing_num) is not { } soldier) return null;
        soldier.isExNum = isExNum;
        soldier.Deploy(path_res, x, z, rotation, count_bing_num);
        soldier.AddAi<XFightObjectAI>();
        return soldier;
    }

    /// <summary>A player's soldier jumps off the car before he calls back; any other calls back at once.</summary>
    public void AnimJump(Action? cb)
    {
        if (!isGood || path == null)
        {
            cb?.Invoke();
            return;
        }
        Play(XGameConsts.k_anim_name_person_jump);
        SetOnRamp(Node, 1);
        jump = Tween.Value(this, () => 1, depth => SetOnRamp(Node, depth), 0, k_jump_seconds).With(Ease.InOutSine);
        LaterIfAlive(cb, k_jump_seconds);
    }

    /// <summary>Slides into the next section with the convoy.</summary>
    public void NextStage(Vector3 from, Vector3 to, float time)
    {
        if (path != null)                                           // he was still getting off, and his path stays behind
        {
            CancelAnimJump();
            DropPath();
        }
        Node.SetParent(Battle.Alive()?.cur_container);
        (Node.LocalPosition, Node.LocalRotation) = (from, Quaternion.Identity);
        Tween.MoveLocal(Node, to, time).With(Ease.Linear);
        if (Is(k_obj_id_ansha_man)) EnterStealth();
    }

    /// <param name="depth">0 on the ground, 1 inside the car.</param>
    internal static void SetOnRamp(Node soldier, float depth)
    {
        soldier.LocalPosition = soldier.LocalPosition with { Y = -k_ramp_depth * depth };
        soldier.LocalScale = new Vector3(float.Lerp(1, k_ramp_scale, depth));
    }

    protected override void MyStart()
    {
        base.MyStart();
        var call = TalentOf(k_obj_id_yuanlao_man, k_talent_114_renhaimingling);
        if (!IsDead() && call.Roll()) Summon(k_call_bing_id_s[k_obj_id_yuanlao_man], Round.Up(call.Value2));
    }

    protected override void OnFallen()
    {
        base.OnFallen();
        if (!isCountBingNum) return;                                // or successors would follow one another for ever
        if (TalentOf(k_obj_id_lieying_man, k_talent_108_jieli).Roll()) Summon(k_obj_id_lieying_man, 1);
        if (TalentOf(k_obj_id_zhidao_man, k_talent_113_huoyanbudui).Roll()) Summon(k_obj_id_penhuo_man, 1);
    }
}
