using System.Numerics;

namespace Convoy.Game;

/// <summary>Makes the obstacles that nothing can destroy: rocks, wrecks, barriers.</summary>
public static class XColliderObject
{
    /// <summary>Null when the scene has no model for it.</summary>
    public static Node? Create(string sid, string scene, float x, float z, float angle)
    {
        if (XStaticMgr.instance.GetSattributeSceneTable(scene, sid) is not { } row || XTools.Clone(row.res) is not { } obstacle) return null;
        obstacle.SetParent(BattleController.Current.Alive()?.cur_container, keepWorldPose: false);
        obstacle.LocalPosition = new Vector3(x, 0, z);
        obstacle.Find(XGameConsts.k_rotate_trans_name)!.LocalEuler = new Vector3(0, angle, 0);
        return obstacle;
    }
}
