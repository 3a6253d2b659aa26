using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

// The aura that a unit carries, and those that it stands in.
public abstract partial class XBaseObject
{
    /// <summary>At most one of each id.</summary>
    readonly List<XCircleBaseObject> effectCircleS = [];

    readonly Dictionary<string, Node> circleEffs = [];
    XCircleFollowOwnerObject? circle;

    /// <summary>What a surgeon's aura gave on entry. Its bonus can change meanwhile, and leaving takes no more than this.</summary>
    int lentHp;

    /// <summary>The aura that the unit carries.</summary>
    public XCircleFollowOwnerObject? MyCircle => circle;

    /// <summary>The hit points without those that a surgeon's aura lends: what is left when the aura is gone.</summary>
    public int OwnHp => Math.Max(hp - lentHp, Math.Min(hp, 1));

    public void CreateCircle()
    {
        var (id, level) = PersonLevel is { } person ? (person.circle_id, person.circle_lv)
            : IsBuilding && XStaticMgr.instance.GetJianZhuLv(sdata.id, lv) is { } building ? (building.circle_id, building.circle_lv)
            : ("", 0);
        if (id != "" && level > 0) circle = XCircleFollowOwnerObject.Create(isGood, id, level, this);
    }

    /// <summary>With a talent the aura lingers for a while.</summary>
    public void DestroyCircle()
    {
        if (circle != null)
        {
            float linger = TalentOf(k_obj_id_buji_man, k_talent_106_junhuoku).Value
                + TalentOf(k_obj_id_junyi_man, k_talent_110_baomingyao).Value
                + TalentOf(k_obj_id_zhiyuan_man, k_talent_104_zhenwang).Value;
            if (linger > 0) circle.LaterClose(linger);
            else circle.Close();
        }
        circle = null;
    }

    /// <summary>False when the unit stands in an aura of that id already.</summary>
    public bool AddCircleEffect(XCircleBaseObject circle)
    {
        string id = circle.circle_id;
        if (IsCircle(id)) return false;
        effectCircleS.Add(circle);
        RefrshStateByCircle(id, isadd: true);
        Wear(circleEffs, id, XStaticMgr.instance.GetCircleTable(id)?.eff_res ?? "");
        if (id == k_circle_junyi) OutLineYellow();
        return true;
    }

    public void RemoveCircleEffect(XCircleBaseObject circle)
    {
        if (!effectCircleS.Remove(circle)) return;
        RefrshStateByCircle(circle.circle_id, isadd: false);
        TakeOff(circleEffs, circle.circle_id);
        if (circle.circle_id == k_circle_junyi) OutLineNormal();
    }

    public bool IsCircle(string circle_id) => HeldCircle(circle_id) is not null;
    public bool IsMyCircle(XCircleBaseObject circle) => effectCircleS.Contains(circle);

    /// <summary>A surgeon's aura lends hit points, even beyond the total.</summary>
    public void RefrshStateByCircle(string circle_id, bool isadd)
    {
        if (circle_id != k_circle_junyi) return;
        int before = hp;
        if (isadd) AddHp(HpByCircle(TotalHp), isshow_life: true, isforce: true);
        else TakeBackHp(lentHp);
        lentHp = isadd ? hp - before : 0;
    }

    /// <summary>The hit points that a surgeon's aura lends to a unit with that total.</summary>
    public int HpByCircle(int totalHp)
    {
        if (HeldCircle(k_circle_junyi) is not { Level: { } level } aura) return 0;
        int percent = level.effect_1;
        if (aura.Alive() is XCircleFollowOwnerObject carried)
        {
            percent = XTalentTool.GetTalentAddPer(percent, carried.owner_id, k_talent_110_youzhiyao, carried.owner_isGood, lv);
            percent += Round.Up(percent * carried.EmergencyPer);
        }
        return Round.Up(percent / 100f * totalHp);
    }

    public float AtkAddByCircle() => Effect1(k_circle_damage) + Effect1(k_circle_damage_b) + Effect1(k_circle_damage_accuracy);
    public float AccuracyAddByCircle() => Effect1(k_circle_accuracy) + Effect2(k_circle_damage_accuracy);
    public float LoadingTimeByCircle() => Effect1(k_circle_buji);
    public float BulletNumByCircle() => Effect2(k_circle_buji);

    /// <summary>The change of the fire resistance in a flame trap.</summary>
    public int KangXingDiffByCircle() => HeldCircle(k_circle_flame_trap) is XCircleAreaObject { values: [var cut, ..] } ? -Round.Up(cut) : 0;

    public void DestroyAllCirCleEffect()
    {
        foreach (var effect in circleEffs.Values) XTools.DestroyEffect(effect);
        circleEffs.Clear();
    }

    XCircleBaseObject? HeldCircle(string circle_id)
    {
        foreach (var held in effectCircleS)
            if (held.circle_id == circle_id) return held;
        return null;
    }

    float Effect1(string circle_id) => (HeldCircle(circle_id)?.Level?.effect_1 ?? 0) / 100f;
    float Effect2(string circle_id) => (HeldCircle(circle_id)?.Level?.effect_2 ?? 0) / 100f;
}
