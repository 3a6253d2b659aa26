using System.Numerics;
using static Convoy.Game.XGameConsts;

namespace Convoy.Game;

/// <summary>A troop of the line-up that waits at the fire before the first section.</summary>
public sealed class XFightModelObj : Component
{
    /// <summary>The troop, and its slot from 0 to 3.</summary>
    public string sid = "";
    public int idx;

    Animator? anim;

    /// <summary>Null without a row or a model.</summary>
    public static XFightModelObj? Create(Node pose, int idx, string sid)
    {
        if (XStaticMgr.instance.GetSattributeTabl(sid) is not { } row) return null;
        var node = XTools.Clone(row.res);
        if (node == null) return null;
        node.SetParent(pose, keepWorldPose: false);
        (node.LocalPosition, node.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
        var model = node.Add<XFightModelObj>();
        (model.sid, model.idx) = (sid, idx);
        return model;
    }

    /// <summary>Walks to the car and gets in. The models set out so that they arrive one after another.</summary>
    /// <returns>Seconds until this one is at the ramp.</returns>
    public float ShangChe()
    {
        var game = XGame.instance!;
        float arrival = game.GetSoldierForPoseRealIdx(this) * solider_shangche_delay
            + solider_shangche_path_time_s[game.GetSoldierForPoseIdxByRealIdx0()];
        this.Later(WalkToCar, arrival - solider_shangche_path_time_s[idx]);
        return arrival;
    }

    protected override void Awake()
    {
        anim = Node.GetBelow<Animator>(inactiveToo: true);
        foreach (var body in Node.GetAllBelow<CharacterCapsule>(inactiveToo: true)) body.Destroy();
        foreach (var cut in Node.GetAllBelow<WalkCut>(inactiveToo: true)) cut.Destroy();
        foreach (var agent in Node.GetAllBelow<PathAgent>(inactiveToo: true)) agent.Destroy();
    }

    protected override void Start()
    {
        if (anim != null) anim.Play(k_anim_name_person_pose);
    }

    void WalkToCar()
    {
        Node.Parent!.LocalRotation = Quaternion.Identity;           // the paths are drawn along the scene's axes
        GlidePathMove.CreateOnce(Node, solider_shangche_path_res_s[idx], Vector3.Zero, Quaternion.Identity, false, GetIn)?.StartPathMove();
        if (anim != null) anim.CrossFade(k_anim_name_person_run);
    }

    void GetIn()
    {
        Node.LocalRotation = Quaternion.Identity;
        if (anim != null) anim.CrossFade(k_anim_name_person_shangche);
        Tween.Value(this, () => 0, depth => XFightObject.SetOnRamp(Node, depth), 1, soldier_shangche_anim_time)
            .With(Ease.InOutSine).OnDone(Node.Destroy);
    }
}
