using System.Numerics;

namespace Convoy.Game;

/// <summary>A parachute rig. It carries one soldier to the ground and releases him into the battle.</summary>
public sealed class XKongJiangObject : MonoForChild
{
    /// <summary>Rigs start up to this fraction into their fall, so that they do not land in step.</summary>
    const float k_max_head_start = .3f;

    const float k_touchdown_height = .3f;

    /// <summary>Seconds that the soldier needs to get out of his harness.</summary>
    const float k_leave_time = 2;

    XKongJiangObjectMono mn;
    XFightObject? soldier;
    bool isLand;

    /// <returns>Null unless <paramref name="sid"/> is a troop.</returns>
    public static XKongJiangObject? Create(bool isGood, string sid, int lv, float x, float z, float angle)
    {
        if (XStaticMgr.instance.GetSattributeTabl(sid)?.type != XStaticEnum.k_obj_type_person) return null;
        if (XTools.Clone(XGameConsts.k_kongjiang) is not { } model) return null;
        model.SetParent(XMainGame.instance.GameCurContainer, keepWorldPose: false);
        (model.LocalPosition, model.LocalEuler) = (new Vector3(x, 0, z), new Vector3(0, angle, 0));
        var rig = model.Add<XKongJiangObject>();

        if (XFightObject.Create(null, sid, isGood, 0, 0, Quaternion.Identity, lv, false, false) is not { } soldier)
        {
            model.Destroy();
            return null;
        }
        soldier.save_to_next = false;
        DisableSoilder(soldier);
        soldier.Node.SetParent(rig.mn.hanging_point, keepWorldPose: false);
        rig.soldier = soldier;
        return rig;
    }

    public static void DisableSoilder(XFightObject obj) => SwitchSoldier(obj.Node, on: false);
    public static void EnableSoilder(XFightObject obj) => SwitchSoldier(obj.Node, on: true);

    /// <summary>Switches what lets a soldier be hit, walk and decide.</summary>
    public static void SwitchSoldier(Node body, bool on)
    {
        foreach (var part in body.Components)
            if (part.Alive() is CharacterCapsule or PathAgent or MyAStarObj or UnitAI) part.Enabled = on;
    }

    public void anim_Play(string stateName, float start_time, float speed)
    {
        mn.anim.Speed = speed;
        mn.anim.Play(stateName, start_time);
    }

    public void LeaveSan()
    {
        if (soldier == null) return;
        var body = soldier.Node;
        body.SetParent(XMainGame.instance.GameCurContainer);
        body.Position = body.Position with { Y = 0 };
        body.LocalEuler = new Vector3(0, body.LocalEuler.Y, 0);
        soldier.defalutX = body.LocalPosition.X;                    // he was created at x = 0, and would march to that edge
        EnableSoilder(soldier);
        BattleController.Current.Alive()?.AddFightObject(soldier);
    }

    public void MyOnDead() => Node.Destroy();

    protected override void MyAwake() => mn = Node.Need<XKongJiangObjectMono>();

    protected override void MyStart()
    {
        float anim_start_time = XShaiZi.Range(0, k_max_head_start);
        anim_Play(XGameConsts.k_anim_name_kongjiang_fall, anim_start_time, speed: 1);
        soldier.Alive()?.AnimTiaosan();
        this.Later(MyOnDead, XGameConsts.k_kongjiang_fall_all_time - anim_start_time);
    }

    protected override void MyUpdate()
    {
        if (isLand || soldier == null || soldier.Node.Position.Y >= k_touchdown_height) return;
        isLand = true;
        soldier.AnimLuodi();
        this.Later(LeaveSan, k_leave_time);
    }
}
