namespace Convoy.Game;

// The troops of the line-up, which wait at the fire.
public sealed partial class XGame
{
    const int k_poses = 4;

    /// <summary>By slot; null once they have boarded.</summary>
    XFightModelObj?[]? soldierForPoseS;

    public void InitSoldierPoseS()
    {
        soldierForPoseS = new XFightModelObj?[k_poses];
        foreach (var (_, troop) in XDataMgr.instance.player_shangzhen_bing_s) CreateSoldierForPose(troop.sid);
    }

    /// <summary>At the first free slot; with all taken, the troop does not show.</summary>
    public void CreateSoldierForPose(string sid)
    {
        if (soldierForPoseS is null) return;
        for (int i = 0; i < k_poses; i++)
        {
            if (soldierForPoseS[i] != null) continue;
            soldierForPoseS[i] = XFightModelObj.Create(mn.soldierPoseTransS[i], i, sid);
            return;
        }
    }

    /// <summary>Who left the line-up goes, who joined it comes.</summary>
    public void UpdateSoldierPoseS()
    {
        if (soldierForPoseS is null) return;
        List<string> line_up = [];
        foreach (var (_, troop) in XDataMgr.instance.player_shangzhen_bing_s) line_up.Add(troop.sid);
        for (int i = 0; i < k_poses; i++)
        {
            var model = soldierForPoseS[i];
            if (model == null || line_up.Contains(model.sid)) continue;
            model.Node.Destroy();
            soldierForPoseS[i] = null;
        }
        foreach (string sid in line_up)
            if (GetSoldierForPose(sid) == null) CreateSoldierForPose(sid);
    }

    public XFightModelObj? GetSoldierForPose(string sid)
    {
        if (soldierForPoseS is null) return null;
        foreach (var model in soldierForPoseS)
            if (model != null && model.sid == sid) return model;
        return null;
    }

    /// <summary>Sends all models into the base car.</summary>
    /// <returns>Seconds after which the camera must start, to arrive when the last one is in; at most 0 for at once.</returns>
    public float ShangCheSoldierForPose()
    {
        float longest = 0;
        foreach (var model in soldierForPoseS ?? [])
            if (model != null) longest = Math.Max(longest, model.ShangChe());
        soldierForPoseS = null;
        return longest - XGameConsts.k_begin_game_camera_tween_time;
    }

    /// <summary>How many models are in earlier slots; -1 for one that does not wait here.</summary>
    public int GetSoldierForPoseRealIdx(XFightModelObj fmo)
    {
        int rank = 0;
        foreach (var model in soldierForPoseS ?? [])
        {
            if (model == fmo) return rank;
            if (model != null) rank++;
        }
        return -1;
    }

    /// <summary>The first slot that is taken, or -1.</summary>
    public int GetSoldierForPoseIdxByRealIdx0() => Array.FindIndex(soldierForPoseS ?? [], model => model != null);
}
