using System.Numerics;

namespace Convoy.Game;

// Sending the player's soldiers to their posts.
public sealed partial class XGameZombie
{
    const float k_placement_interval = .8f;

    /// <summary>Who holds each post: first those on the left, then those on the right.</summary>
    XZombieFightObject?[] posts = [];

    /// <summary>Ids of the delayed calls that will each place a soldier.</summary>
    readonly HashSet<int> listCreatePersonLate = [];

    // The door of the base. It is remembered because soldiers may still be due while the base collapses.
    Vector3 exitPosition;
    Quaternion exitRotation;

    public int PostCount => posts.Length;

    // For each side: how many posts are free, and the lowest free one, or -1.
    public int goodManPosesLEmptyNum => CountFree(goodManPosesL);
    public int goodManPosesREmptyNum => CountFree(goodManPosesR);
    public int goodManPosLEmptyIdx => FirstFree(goodManPosesL);
    public int goodManPosREmptyIdx => FirstFree(goodManPosesR);

    ArraySegment<XZombieFightObject?> goodManPosesL => new(posts, 0, mn.soldierPosesL.Length);
    ArraySegment<XZombieFightObject?> goodManPosesR => new(posts, mn.soldierPosesL.Length, mn.soldierPosesR.Length);

    /// <summary>Sends soldiers out of the base, one after the other. The HUD has counted them already.</summary>
    public void OnCmdCreatePerson(string id, int num)
    {
        if (isOverOrIng) return;
        int lv = XDataMgr.instance.GetBing(id)?.lv ?? 1;
        Log.Info($"OnCmdCreatePerson : {id}, {num}, {lv}");
        for (int i = 0; i < num; i++) Schedule(listCreatePersonLate, () => PlaceSoldier(id, lv), i * k_placement_interval);
    }

    public void AddFightObject(XZombieFightObject? soldier, int idx)
    {
        if (soldier == null || goodManS.Contains(soldier)) return;
        goodManS.Add(soldier);
        posts[idx] = soldier;
    }

    void RemoveSoldier(XZombieFightObject soldier)
    {
        goodManS.Remove(soldier);
        if (soldier.posIdx >= 0) posts[soldier.posIdx] = null;
        Hud.Alive()?.BingDeth();
    }

    void PlaceSoldier(string id, int lv)
    {
        if (isOver) return;
        int post = ChoosePost();
        var soldier = post < 0 ? null
            : XZombieFightObject.Create(XGameConsts.k_spawn_path_zombie + (post + 1), id, true, exitPosition.X, exitPosition.Z, exitRotation, lv);
        if (soldier == null)
        {
            Hud.Alive()?.BingDeth();                                // an extra soldier from a perk, beyond the cap
            return;
        }
        soldier.Node.Rotation = Quaternion.Identity;
        soldier.posIdx = post;
        AddFightObject(soldier, post);
    }

    /// <summary>The first free post of the emptier side; -1 when all are held.</summary>
    int ChoosePost()
    {
        int left = goodManPosesLEmptyNum, right = goodManPosesREmptyNum;
        if (left + right == 0) return -1;
        bool goesRight = left == right ? XShaiZi.RandBool() : right > left;
        return goesRight ? goodManPosesL.Count + goodManPosREmptyIdx : goodManPosLEmptyIdx;
    }

    void CancelPlacements()
    {
        for (int i = 0; i < listCreatePersonLate.Count; i++) Hud.Alive()?.BingDeth();
        Cancel(listCreatePersonLate);
    }

    static int CountFree(ArraySegment<XZombieFightObject?> side) => side.Count(soldier => soldier == null);

    static int FirstFree(ArraySegment<XZombieFightObject?> side) => Enumerable.Range(0, side.Count).FirstOrDefault(i => side[i] == null, -1);
}
