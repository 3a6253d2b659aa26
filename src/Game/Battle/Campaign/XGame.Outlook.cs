using System.Numerics;

namespace Convoy.Game;

// What the camp sees of the enemy: the buildings and obstacles that wait up the lane, as mere scenery.
public sealed partial class XGame
{
    Node? outlook;

    void ShowOutlook()
    {
        if (mf is null) return;
        string scene = SectionPlan.Current.scene;
        outlook = new Node("outlook") { Active = false };
        foreach (var placed in mf.data.datas)
        {
            if (XStaticMgr.instance.GetSattributeTabl(placed.obj_id) is not { type: not XStaticEnum.k_obj_type_event } row) continue;
            string res = XStaticMgr.instance.GetSattributeSceneTable(scene, row.id)?.res ?? row.res;
            if (Resources.Template(res) is not { } template) continue;
            var building = Node.Clone(template, outlook);
            var place = XMapMgr.MakeV2(placed.rot, placed.grid_pos_x, placed.grid_pos_y, row.width, row.height);
            building.LocalPosition = new Vector3(place.X, 0, place.Y);
            building.LocalEuler = new Vector3(0, placed.rot, 0);
        }
        // At this distance animations can't be seen, and static models cost almost nothing.
        foreach (var part in outlook.GetAllBelow<Animator>(inactiveToo: true)) part.Enabled = false;
        foreach (var part in outlook.GetAllBelow<SolidModel>(inactiveToo: true)) part.Static = true;
        foreach (var part in outlook.GetAllBelow<XRFModelExplode>(inactiveToo: true)) part.only_params = true;
        outlook.Active = true;
    }

    /// <summary>The battle puts its own buildings in the same places.</summary>
    void HideOutlook()
    {
        if (outlook != null) outlook.DestroyNow();
    }
}
