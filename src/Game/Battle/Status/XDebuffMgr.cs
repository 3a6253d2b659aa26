/*
 * Keeps a unit's debuffs on the inherited timers and ranking, and works out what they cost it. Add
 * starts or prolongs one; Sum and GetAttrS go through all that are running, not just the current
 * one, and ask Penalty for the part of each. No result is stored, so the answers change as debuffs
 * start and end.
 */
using static Convoy.Game.XShuZhi;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>A unit's debuffs, and what they take from its attributes.</summary>
public sealed class XDebuffMgr(Action<string>? onEnter, Action<string>? onLeave)
    : RankedList<XDebuff>(XGameConsts.k_debuff_pri_s, onEnter, onLeave)
{
    /// <summary>
    /// GetAttrS tries just these attributes, so one that Penalty handles but this list lacks would
    /// count in Sum and be absent from the map.
    /// </summary>
    static readonly string[] k_attrs =
    [
        k_attr_type_jingzhundu, k_attr_type_yisu, k_attr_type_shanghai, k_attr_type_gongsu, k_attr_type_kangxing_zidan,
        k_attr_type_kangxing_baozha, k_attr_type_kangxing_chuantou, k_attr_type_kangxing_fire, k_attr_type_kangxing_dot,
    ];

    /// <summary>
    /// Exposure uses it to choose whose talent raises the value and whose lowers it; false until it
    /// is set.
    /// </summary>
    public bool owner_isGood;

    public IReadOnlyList<XDebuff> debuffS => entries;

    /// <summary>Null for a type that is no debuff.</summary>
    public static float? BaseSeconds(string type) => type switch
    {
        k_debuff_type_mabi => k_mabi_time,
        k_debuff_type_shiheng => k_shiheng_time,
        k_debuff_type_kesou => k_kesou_time,
        k_debuff_type_zhimang => k_zhimang_time,
        k_debuff_type_chihuan => k_chihuan_time,
        k_debuff_type_yazhi => k_yazhi_time,
        k_debuff_type_baolu => k_baolu_time,
        k_debuff_type_xuruo => 0,
        k_debuff_type_jiansu_yedan => k_jiansu_yedan_time,
        _ => null,
    };

    /// <summary>A running stagger is never renewed, so that explosions can't stun-lock a unit.</summary>
    public void Add(string type, float time)
    {
        // A time of 0 is ignored, so a type whose BaseSeconds is 0 needs a time from the caller.
        if (time <= 0 || type == "" || type == k_debuff_type_shiheng && Is(type)) return;
        Extend(type, time);
        // No time passes at 0, but the current debuff is chosen again, so the leave and enter
        // callbacks can run before Add returns.
        Update(0);
    }

    public bool IsAny(string[] types) => First(types) != "";

    /// <summary>What all running debuffs together take from an attribute.</summary>
    public float Sum(string attr_type)
    {
        float sum = 0;
        // Penalties are added, not multiplied: 0.2 and 0.3 on one attribute give 0.5.
        foreach (var debuff in entries) sum += Penalty(debuff.type, attr_type) ?? 0;
        return sum;
    }

    /// <summary>The single penalties by attribute, in a new map.</summary>
    public Dictionary<string, List<float>> GetAttrS()
    {
        Dictionary<string, List<float>> attrs = [];
        foreach (var debuff in entries)
            foreach (string attr in k_attrs)
                if (Penalty(debuff.type, attr) is { } penalty) AddToAttrS(attrs, attr, penalty);
        return attrs;
    }

    /// <summary>
    /// Null when no running debuff touches the attribute; the whole map is built for each call.
    /// </summary>
    public List<float>? GetAttr(string attr_type) => GetAttrS().GetValueOrDefault(attr_type);

    public static void AddToAttrS(Dictionary<string, List<float>> attrs, string attr_type, float val)
    {
        if (!attrs.TryGetValue(attr_type, out var values)) attrs[attr_type] = values = [];
        values.Add(val);
    }

    float? Penalty(string type, string attr) => (type, attr) switch
    {
        (k_debuff_type_zhimang, k_attr_type_jingzhundu) => k_zhimang_jingzhundu,
        (k_debuff_type_zhimang, k_attr_type_yisu) => k_zhimang_yisu,
        (k_debuff_type_chihuan, k_attr_type_shanghai) => k_chihuan_shanghai,
        (k_debuff_type_chihuan, k_attr_type_gongsu) => k_chihuan_gongsu,
        (k_debuff_type_xuruo, k_attr_type_shanghai) => k_xuruo_shanghai,
        (k_debuff_type_yazhi, k_attr_type_jingzhundu) => k_yazhi_jingzhundu,
        (k_debuff_type_jiansu_yedan, k_attr_type_yisu) => k_jiansu_yedan_yisu,
        (k_debuff_type_baolu, k_attr_type_kangxing_zidan or k_attr_type_kangxing_baozha or k_attr_type_kangxing_chuantou
            or k_attr_type_kangxing_fire or k_attr_type_kangxing_dot) => Exposure(),
        _ => null,
    };

    /// <summary>The other side's scouts make it worse, and one's own soften it.</summary>
    int Exposure()
    {
        // The cast drops the fraction, so a talent value of 7.9 adds 7.
        int value = k_baolu_kangxing + (int)XTalentTool.OfSide(k_obj_id_lieying_man, k_talent_108_wanquanbaolu, !owner_isGood).Value;
        if (!XMapFinder.GetTypeEnemyIsInScene(owner_isGood, k_obj_id_lieying_man)) return value;
        // A value of 50 with a share of 0.25 loses Round.Down(12.5) = 12 and leaves 38; a share
        // above 1 ends at 0.
        return Math.Max(0, value - Round.Down(value * XTalentTool.OfSide(k_obj_id_lieying_man, k_talent_108_fanzhencha, owner_isGood).Per));
    }
}
