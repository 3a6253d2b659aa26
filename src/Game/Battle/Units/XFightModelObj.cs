using System.Numerics;

namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A troop of the line-up that waits at the fire before the first section.</summary>
public sealed class XFightModelObj : Component
{
    const string k_waiting = "special idle";

    /// <summary>The troop, and its place from 0 to 3.</summary>
    public string sid = "";
    public int idx;

    Animator? anim;

    /// <summary>None without a row or a model.</summary>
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

    protected override void Awake()
    {
        anim = Node.GetBelow<Animator>(inactiveToo: true);
        foreach (var body in Node.GetAllBelow<CharacterCapsule>(inactiveToo: true)) body.Destroy();
        foreach (var cut in Node.GetAllBelow<WalkCut>(inactiveToo: true)) cut.Destroy();
        foreach (var agent in Node.GetAllBelow<PathAgent>(inactiveToo: true)) agent.Destroy();
    }

    protected override void Start()
    {
        if (anim != null) anim.Play(k_waiting);
    }
}
