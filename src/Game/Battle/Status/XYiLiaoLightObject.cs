/*
 * Create hangs the circle on the medic and fixes the amount to heal. The inherited timer then
 * calls Heal, which resizes the circle, chooses its patients afresh and treats them. They stay in
 * xFightObjects until the next beat, so that Close can call CloseAddLife on them.
 */
using System.Numerics;
using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>A medic's circle, in which the allies with the fewest hit points are healed every second.</summary>
public sealed class XYiLiaoLightObject() : HealTicker(XShuZhi.yiliao_cd)
{
    /// <summary>Those healed at the last tick.</summary>
    readonly List<PersonUnit> xFightObjects = [];

    XBaseObject owner;
    bool isGood;
    int yiliao_add_blood;

    /// <summary>Null without its template.</summary>
    public static XYiLiaoLightObject? Create(bool isGood, int amount, XBaseObject owner)
    {
        if (owner.Attach(XTools.Clone(XGameConsts.k_yiliao_light)) is not { } node) return null;
        var light = node.Add<XYiLiaoLightObject>();
        (light.isGood, light.owner) = (isGood, owner);
        // The talent lookup needs the owner, so he is set first. An amount of 10 with a share of
        // 0.25 gives 10 + Round.Up(2.5) = 13.
        light.yiliao_add_blood = amount + Round.Up(amount * light.MedicTalent(k_talent_9_xixuejiyin).Per);
        return light;
    }

    public override void Close()
    {
        foreach (var patient in xFightObjects)
            if (patient != null) patient.CloseAddLife();
        base.Close();
    }

    protected override void Heal()
    {
        float scale = 1 + MedicTalent(k_talent_9_yishujingjin).Per;
        Node.LocalScale = new Vector3(scale, 1, scale);
        // Lowest hit points come first, counted in points and not as a share of the maximum, so
        // the cut below drops the healthiest.
        XMapFinder.GetNearPersonS(isGood, Node.Position, XShuZhi.yiliao_radius * scale, owner, xFightObjects).SortBy(static unit => unit.Hp);
        int maxPatients = (int)XShuZhi.yiliao_bingzhong_num + (int)MedicTalent(k_talent_9_xinglingaoshou).Value;
        if (xFightObjects.Count > maxPatients) xFightObjects.RemoveRange(maxPatients, xFightObjects.Count - maxPatients);

        var cure = MedicTalent(k_talent_9_zhiyu);
        foreach (var patient in xFightObjects)
        {
            // Rolled for each patient, so one may be healed fully while the next gets the fixed
            // amount.
            if (cure.Roll()) patient.AddHpToFull(isshow_life: true, XGameConsts.k_add_hp_full_eff);
            else patient.AddHp(yiliao_add_blood, isshow_life: true);
        }
    }

    Talent MedicTalent(int index) => owner.TalentOf(k_obj_id_yiliao_man, index);
}
