using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>An aura that a unit carries.</summary>
[Live]
public sealed class XCircleFollowOwnerObject : XCircleBaseObject
{
    public XBaseObject? owner;

    /// <summary>Null once the aura lingers without its owner.</summary>
    public Node? owner_trans;

    // Copied, because the aura may outlive its owner.
    public string owner_id = "";
    public int owner_lv;
    public bool owner_isGood;

    /// <summary>Null without a row or a template.</summary>
    public static XCircleFollowOwnerObject? Create(bool isGood, string circle_id, int lv, XBaseObject owner)
    {
        if (base_create<XCircleFollowOwnerObject>(isGood, circle_id, lv) is not { } circle) return null;
        (circle.owner, circle.owner_trans) = (owner, owner.Node);
        (circle.owner_id, circle.owner_lv, circle.owner_isGood) = (owner.sdata.id, owner.lv, owner.isGood);
        owner.Attach(circle.Node);
        return circle;
    }

    /// <summary>By this fraction a surgeon's aura is stronger while he is badly hurt or gone; otherwise 0.</summary>
    public float EmergencyPer
    {
        get
        {
            var talent = XTalentTool.Get(owner_id, k_talent_110_shenshangxiansu, owner_isGood, owner_lv);
            return talent.Per > 0 && (owner == null || owner.HpPer <= talent.Per) ? talent.Per2 : 0;
        }
    }

    /// <summary>Stays where it is and closes after that many seconds.</summary>
    public void LaterClose(float seconds)
    {
        if (owner_trans != null) Node.SetParent(owner_trans.Parent);
        owner_trans = null;
        this.Later(Close, seconds);
    }

    protected override float OnAddEffectSetRadius(float radius) =>
        radius * (1 + OwnerTalent(k_obj_id_zhiyuan_man, k_talent_104_zhanhuoxiongdi).Per);

    protected override int OnAddEffectSetTotalum(int limit) => limit
        + (int)OwnerTalent(k_obj_id_zhiyuan_man, k_talent_104_kuodamubiao).Value
        + (int)OwnerTalent(k_obj_id_junyi_man, k_talent_110_qiangxiaoyao).Value;

    protected override bool OnAddEffectCheckSelf(XBaseObject unit) => unit != owner;

    Talent OwnerTalent(string troop, int index) => owner_id == troop ? XTalentTool.Get(troop, index, owner_isGood, owner_lv) : default;
}
