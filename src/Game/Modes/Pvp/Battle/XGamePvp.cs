namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The match beside the lane of the battle scene.</summary>
public sealed class XGamePvp : Component
{
    public XGamePvpMono mn;

    /// <summary>From the preparation of a match until its result is closed.</summary>
    public bool isOnPvp;

    public bool isOver, isOverIng;

    public readonly List<PersonUnit> goodManS = [], badManS = [];

    public void OnCmdCreatePerson(string id, int num, bool isGood, int bing_lv, bool count_bing_num) { }

    // What the opponent's equipment adds to one of his troops.
    public float GetBingAllEquipAddValue(string bing_id, string main_attr_id) => 0;
    public float GetBingAllEquipDeputyAttrValue(string bing_id, string deputy_attr_id) => 0;
    public float GetBingEquipSuitAttrValue(string bing_id, string suit_attr_key) => 0;

    protected override void Awake() => mn = XGame.instance!.mn.pvp;
}
