using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XGameConsts;

namespace Convoy.Game;

// What shows on a soldier: his side, outlines, stealth and shields.
public abstract partial class SoldierUnit
{
    /// <summary>One material for each pair of outline colours, shared by all soldiers.</summary>
    static readonly Dictionary<int[], Material> outlines = [];

    XFangBaoMono? fangbaoMono;
    XFightBileiMono? bileiMono;
    StealthMono? stealthMono;
    WusaShieldMono? wusaMono;
    Node? shieldBileiEff;

    /// <summary>What he is drawn with when he is not hiding; null for the usual look.</summary>
    Material? outline;

    /// <summary>A breacher's strong outline is on, and no other replaces it.</summary>
    bool qianhaoStrong;

    public override void OutLineNormal() => SetOutLineUnlessStrong(solider_outline_normal);
    public override void OutLineRed() => SetOutLineUnlessStrong(isGood ? solider_outline_berserk_own : solider_outline_red);
    public override void OutLineYellow() => SetOutLineUnlessStrong(solider_outline_yellow);

    public void OutLineStrong()
    {
        if (!TalentOf(k_obj_id_qianhao_man, k_talent_107_qiangzhuang).IsActive) return;
        SetOutLineColor(isGood ? solider_outline_strong_own : solider_outline_strong);
        qianhaoStrong = true;
    }

    /// <param name="colours">The highlight, then the outline: red, green, blue and alpha from 0 to 255.</param>
    public void SetOutLineColor(int[] colours)
    {
        if (!outlines.TryGetValue(colours, out outline))
            outlines[colours] = outline = new Material(Material.Solid)
            {
                ["_HColor"] = Colour.FromBytes(colours[0], colours[1], colours[2], colours[3]),
                ["_OutlineColor"] = Colour.FromBytes(colours[4], colours[5], colours[6], colours[7]),
            };
        RefreshMaterials();
    }

    public override bool EnterStealth()
    {
        if (!base.EnterStealth()) return false;
        RefreshMaterials();
        return true;
    }

    public override bool ExitStealth()
    {
        if (!base.ExitStealth()) return false;
        RefreshMaterials();
        return true;
    }

    public override void StartWudi()
    {
        base.StartWudi();
        ShowShields();
    }

    public override void EndWudi()
    {
        base.EndWudi();
        ShowShields();
    }

    void FetchTroopParts()
    {
        (fangbaoMono, bileiMono) = (Node.Get<XFangBaoMono>(), Node.Get<XFightBileiMono>());
        (stealthMono, wusaMono) = (Node.Get<StealthMono>(), Node.Get<WusaShieldMono>());
        if (Node.Get<XFightTujiMono>() is { } tuji) tuji.red_line.Active = TalentOf(k_obj_id_tuji_man, k_talent_8_jiguangmiaoju).IsActive;
        if (bileiMono != null) bileiMono.use_shield = TalentOf(k_obj_id_bilei_man, k_talent_109_fantan).IsActive;
    }

    void DressAsEnemy()
    {
        foreach (var part in Node.GetAllBelow<Materials>(inactiveToo: true)) part.Apply();
        Node.Name = Node.Name.Replace("_blue", "_red");
    }

    void SetOutLineUnlessStrong(int[] colours)
    {
        if (!qianhaoStrong) SetOutLineColor(colours);
    }

    void RefreshMaterials()
    {
        foreach (var part in myRandererS) part.Material = isStealth ? StealthMaterial(part.Node) ?? outline : outline;
    }

    /// <summary>By the nearest of the holder's parts at or above this one; null when there is none.</summary>
    Material? StealthMaterial(Node part)
    {
        if (stealthMono == null || stealthMono.materials is not [var enemyBody, var ownBody, var weapon]) return null;
        for (var node = part; node != null; node = node.Parent)
            if (Array.IndexOf(stealthMono.renderers, node) is var at and >= 0)
                return at == stealthMono.renderers.Length - 1 ? weapon : isGood ? ownBody : enemyBody;
        return null;
    }

    void ShowShields()
    {
        bool isAlive = !IsDead();
        ShowWhile(isAlive && shieldBilei > 0, ref shieldBileiEff, k_effects_shield_bilei_effect);
        if (wusaMono != null) wusaMono.wusa_shield.Active = isAlive && isWudi;
        if (fangbaoMono != null) (fangbaoMono.Shield.Active, fangbaoMono.Shield_broke.Active) = (shield > 0, shield <= 0);
        if (bileiMono != null && bileiMono.use_shield) bileiMono.shield_rev.Active = shieldBilei <= 0;
    }
}
