using System.Numerics;
using static Convoy.Game.XGameConsts;
using static Convoy.Game.XShuZhi;
using static Convoy.Game.XStaticIdS;
using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>A soldier of any mode: his spawn path, and the rules of the troops that do more than shoot.</summary>
[Live]
public abstract class SoldierUnit : PersonUnit
{
    static readonly List<PersonUnit> comrades = [];

    /// <summary>He counts towards the troop cap; summoned soldiers don't.</summary>
    public bool isCountBingNum = true;

    /// <summary>The path out of the car or the building; null once he has walked it.</summary>
    public GlidePathMove? path;

    public bool isPathRun;

    Action? pathMoved;
    XYiLiaoLightObject? xYiLiaoLight;
    XAddHpObject? xAddHpObj;

    /// <summary>Seconds since a riot guard's invulnerability last began or ended.</summary>
    float wusa_shield_time_count;

    public override float sdata_move_speed
    {
        get
        {
            if (Brain == null || !Brain.IsRushing) return base.sdata_move_speed;
            float rush = k_bing_rush_plus + k_bing_rush_plus * TalentOf(k_obj_id_fangbao_man, k_talent_101_chongci).Per;
            return (sdata.move_speed + rush) * (1 - debuff.Sum(k_attr_type_yisu));
        }
    }

    protected override bool IsMoving => isPathRun || base.IsMoving;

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

    /// <summary>Walks the spawn path. Without one the callback runs at once.</summary>
    public void StartPathMove(Action? cb = null)
    {
        pathMoved = cb;
        isPathRun = path != null;
        if (path != null) path.StartPathMove();
        else onPathComplete();
    }

    /// <summary>Ends a walk along the spawn path where he is, as if he had reached its end.</summary>
    public void PausePathMove()
    {
        if (isPathRun) DropPath();
    }

    /// <summary>The sapper's work on a mine. Other troops have none, and never call back.</summary>
    public void AnimSp1(Action? cb = null)
    {
        if (!Is(k_obj_id_saolei_man)) return;
        Fade(XGameConsts.k_anim_name_person_remove);
        LaterIfAlive(cb, XGameConsts.k_anim_time_person_remove);
    }

    public void AnimTiaosan() => Play(XGameConsts.k_anim_name_person_tiaosan);
    public void AnimLuodi() => Play(XGameConsts.k_anim_name_person_luodi);

    protected override void MyStart()
    {
        base.MyStart();
        if (IsDead()) return;
        if (!isGood) DressAsEnemy();

        var armour = TalentOf(k_obj_id_bilei_man, k_talent_109_jianyingkuijia);
        if (armour.Roll()) LendBarrier(armour.Per2);

        wudiCount = Round.Up(TalentOf(k_obj_id_qianhao_man, k_talent_107_zhanchangjingyan).Value);
        useWudiCount = wudiCount > 0;
        if (useWudiCount) StartWudi();
        OutLineStrong();
    }

    protected override void MyUpdate()
    {
        base.MyUpdate();
        if (IsDead()) return;
        if (xAddHpObj == null && PerkPer(k_rouge_id_jinjizhixue, isGood) > 0) xAddHpObj = XAddHpObject.Create(this);
        UpdatePeriodicWudi();
        ShowShields();
    }

    /// <summary>The second half of creating a soldier: his position, his spawn path and his troop's gear.</summary>
    protected void Deploy(string? path_res, float x, float z, Quaternion rotation, bool count_bing_num)
    {
        isCountBingNum = count_bing_num;
        PlaceAt(x, rotation);
        path = GlidePathMove.CreateOnce(Node, path_res, new Vector3(x, 0, z), rotation, false, onPathComplete, runSpeedPer);
        if (Is(k_obj_id_yiliao_man) && PersonLevel is { } level) xYiLiaoLight = XYiLiaoLightObject.Create(isGood, level.yiliaoliang, this);
        FetchTroopParts();
    }

    /// <summary>Destroys the spawn path. A walk along it counts as finished.</summary>
    protected void DropPath()
    {
        path.Alive()?.StopPathMove();
        onPathComplete();
    }

    protected override void OnWudiHitted()
    {
        base.OnWudiHitted();
        if (useWudiCount && --wudiCount <= 0) EndWudi();
    }

    protected override void OnFallen()
    {
        pathMoved = null;
        DropPath();
        xYiLiaoLight.Alive()?.Close();
        xAddHpObj.Alive()?.Close();
        ShowShields();

        float lastAid = TalentOf(k_obj_id_yiliao_man, k_talent_9_miaoshourenxin).Per;
        if (lastAid > 0)
        {
            foreach (var comrade in Comrades(yiliao_radius)) comrade.AddHpPer(lastAid, isshow_life: true);
            ShowEffectAt(XGameConsts.k_blood_returning_area, Node.Position);
        }

        float revengeSeconds = TalentOf(k_obj_id_bu_man, k_talent_21_yiyahuanya).Value;
        if (revengeSeconds > 0)
            foreach (var comrade in Comrades(k_rouge_yiyahuanya_radius))
                if (comrade.Is(k_obj_id_bu_man)) comrade.AddRougeBuff(k_rouge_id_yiyahuanya, revengeSeconds);

        LendBarrier(TalentOf(k_obj_id_bilei_man, k_talent_109_sheshen).Per);

        float refund = TalentOf(k_obj_id_zhiyuan_man, k_talent_104_ziyuanhuishou).Per;
        if (isGood && refund > 0 && XStaticMgr.instance.GetSbingzhongTable(sdata.id) is { } troop) RefundEnergy(Round.Up(troop.tili * refund));
    }

    void onPathComplete()
    {
        var moved = pathMoved;
        (path, isPathRun, pathMoved) = (null, false, null);
        moved?.Invoke();
    }

    List<PersonUnit> Comrades(float radius) => XMapFinder.GetNearPersonS(isGood, Node.Position, radius, this, comrades);

    /// <param name="per">Of his own total hit points.</param>
    void LendBarrier(float per)
    {
        if (per <= 0) return;
        foreach (var comrade in Comrades(k_rouge_sheshen_radius)) comrade.AddShieldBilei(Round.Up(per * TotalHp));
    }

    void UpdatePeriodicWudi()
    {
        var talent = TalentOf(k_obj_id_fangbao_man, k_talent_101_wusakeji);
        if (!talent.IsActive || (wusa_shield_time_count += Time.Delta) < (isWudi ? talent.Value2 : talent.Value)) return;
        wusa_shield_time_count = 0;
        if (isWudi) EndWudi();
        else StartWudi();
    }

    // What shows on a soldier: his side, outlines, stealth and shields.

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
