using System.Numerics;

namespace Convoy.Game;

/// <summary>The door of a building or a vehicle: soldiers come out here and run one of a few short paths.</summary>
public sealed class XFightObjSpawn : Component
{
    const float k_no_distance = .00001f;

    Node off_point;

    /// <summary>The paths are named by this prefix and a number from 1 to <see cref="path_num_max"/>. Empty for no path.</summary>
    string path_type_res = "";
    int path_num_max;

    /// <summary>Null for a model without such a point.</summary>
    public static XFightObjSpawn? Create(Node? off_point, string path_type_res, int path_num_max)
    {
        if (off_point == null) return null;
        var spawn = off_point.Add<XFightObjSpawn>();
        spawn.Init(off_point, path_type_res, path_num_max);
        return spawn;
    }

    public void Init(Node off_point, string path_type_res, int path_num_max) =>
        (this.off_point, this.path_type_res, this.path_num_max) = (off_point, path_type_res, path_num_max);

    /// <summary>The direction from the unit to its door, or zero.</summary>
    public Vector3 AwayFrom(Node unit)
    {
        var delta = off_point.Position - unit.Position;
        return delta.Length() > k_no_distance ? Vector3.Normalize(delta) : Vector3.Zero;
    }

    /// <param name="lookat">The direction in which he looks.</param>
    /// <param name="path_num">0 for a random path.</param>
    public XFightObject? Spawn(string sid, bool isGood, int lv, Vector3 lookat, bool count_bing_num, int path_num, bool isExNum)
    {
        string? path = path_type_res == "" ? null : path_type_res + (path_num > 0 ? path_num : XShaiZi.Range(1, path_num_max + 1));
        var container = BattleController.Current!.cur_container;
        var at = XTools.GetLocalPositionInContainer(off_point, container);
        var rotation = XTools.GetLocalRotationInContainer(off_point, container);
        var man = XFightObject.Create(path, sid, isGood, at.X, at.Z, rotation, lv, count_bing_num, isExNum);
        man.Alive()?.Node.LookAlong(lookat);
        return man;
    }
}
