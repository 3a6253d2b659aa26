using System.Numerics;

namespace Convoy.Game;

/// <summary>An invisible copy of the base car's collider that runs its path ahead of it and lists what is in the way.</summary>
public sealed class XPathColBuildsObject : Component
{
    /// <summary>Seconds; by then the containers of a new section have changed places.</summary>
    const float k_start_delay = 1;

    const float k_speed_scale = 20;

    readonly List<XBaseObject> cbs = [];
    GlidePathMove? path;
    XITrigger? iTrigger;
    Collider? myCol;
    bool checkOver;

    /// <summary>The buildings and events in the way, nearest first. Null until the run is over.</summary>
    public List<XBaseObject>? CBS => checkOver ? cbs : null;

    /// <param name="col_res">The model whose collider it takes.</param>
    public static XPathColBuildsObject Create(string col_res, string path_res, Vector3 pos, Quaternion rot)
    {
        var node = new Node("XPathColBuildsObject_" + col_res, BattleController.Current.Alive()?.cur_container) { LocalPosition = pos };
        var probe = node.Add<XPathColBuildsObject>();
        probe.path = GlidePathMove.Create(node, path_res, pos, rot, false, probe.OnPathOver, 1, true);
        if (Resources.Template(col_res) is { } model && BodyOf(model) is { } body && node.AddComponent(body) is { } copy)
        {
            copy.IsTrigger = true;
            probe.myCol = copy;
            probe.iTrigger = node.Add<XITrigger>();
            probe.iTrigger.TriggerEnter = probe.Check;
        }
        return probe;
    }

    protected override void Start() => this.Later(() => path.Alive()?.StartPathMove(0, k_speed_scale, null), k_start_delay);

    static Collider? BodyOf(Node model) =>
        model.GetBelow<BoxCollider>(true) ?? model.GetBelow<CapsuleCollider>(true) ?? model.GetBelow<SphereCollider>(true)
        ?? (Collider?)model.GetBelow<MeshCollider>(true);

    void Check(Collider met)
    {
        if (BattleController.Current.Alive() is not { } battle) return;
        foreach (var build in battle.buildS)
            if (build.myCollider == met && build.mn.isCollider && !cbs.Contains(build)) cbs.Add(build);
        foreach (var mapEvent in battle.eventObjS)
            if (mapEvent.myCollider == met && mapEvent.mn.isCollider && !cbs.Contains(mapEvent)) cbs.Add(mapEvent);
    }

    void OnPathOver()
    {
        if (myCol != null && iTrigger != null)
        {
            myCol.Enabled = false;
            myCol.Destroy();
            iTrigger.TriggerEnter = null;
            iTrigger.Destroy();
        }
        path.Alive()?.StopPathMove(0, null);
        checkOver = true;
    }
}
