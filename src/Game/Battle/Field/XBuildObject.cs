namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A building.</summary>
public class XBuildObject : XBaseObject
{
    public XBuildObjectMono mn;
    public XFightObjSpawn? spawn;
    public Node rotate;
    public string soldier_id = "";

    public XBuildObjectAI? AI { get; private set; }
    public bool needCreatePerson => spawn != null;

    public static XBuildObject? Create(string sid, float x, float z, float angle, int lv, string soldier_id, bool isGood) =>
        Create<XBuildObject>(sid, x, z, angle, lv, soldier_id, isGood);

    protected static T? Create<T>(string sid, float x, float z, float angle, int lv, string soldier_id, bool isGood)
        where T : XBuildObject, new() => null;

    public XFightObject? SpawnFightObj(string sid, int soldier_lv, bool count_bing_num) => null;
}
