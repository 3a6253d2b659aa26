/*
 * Create hangs a node on the soldier, and the inherited timer then restores a share of his hit
 * points at each beat until Close.
 */
namespace Convoy.Game;

/// <summary>The first-aid perk at work on one soldier.</summary>
public sealed class XAddHpObject() : HealTicker(XShuZhi.k_rouge_jinjizhixue_cd)
{
    XBaseObject? baseObject;

    public static XAddHpObject Create(XBaseObject unit)
    {
        var node = new Node("addhp_light");
        unit.Attach(node);
        var ticker = node.Add<XAddHpObject>();
        ticker.baseObject = unit;
        return ticker;
    }

    public override void Close()
    {
        if (baseObject != null) baseObject.CloseAddLife();
        base.Close();
    }

    protected override void Heal()
    {
        // The share is looked up at each beat, not fixed in Create.
        if (baseObject != null)
            baseObject.AddHpPer(XBaseObject.PerkPer(XStaticIdS.k_rouge_id_jinjizhixue, baseObject.isGood), isshow_life: true);
    }
}
