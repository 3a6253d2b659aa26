using System.Numerics;

namespace Convoy.Game;

/// <summary>One use of an item: its rows at the level that the player has, and the point where he dropped it.</summary>
sealed record ItemUse(SItemTable row, SItemlvTable level, Vector3 point)
{
    /// <summary>Null when a row or the player's record is missing.</summary>
    public static ItemUse? At(Vector3 point, string id) =>
        XStaticMgr.instance.GetSitemTable(id) is { } row
        && XDataMgr.instance.GetItem(id) is { } owned
        && XStaticMgr.instance.GetSItemlvTable(id, owned.lv) is { } level
            ? new ItemUse(row, level, point)
            : null;

    /// <summary>Runs the next stage of an item after some game time, unless the battle is over by then.</summary>
    public static void After(float seconds, Action stage) => XLater.Do(() =>
    {
        if (!XMainGame.instance.GameIsOver) stage();
    }, seconds);

    /// <summary>Shows an effect at the drop point, or beside it. Null when the template is missing.</summary>
    public Node? Show(string effect, float sideways = 0)
    {
        var shown = XTools.CloneEffect(effect, is_hide: false, null);
        if (shown == null) return null;
        shown.SetParent(XMainGame.instance.GameCurContainer);       // so that it goes with its section
        shown.Position = point + new Vector3(sideways, 0, 0);
        return shown;
    }

    public XBaseObject? NearestEnemy() => XMapFinder.GetNearestEnemy(point, XShuZhi.k_jihuo_fanwei, checkStealth: false);
}
