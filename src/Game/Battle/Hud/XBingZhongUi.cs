using System.Numerics;

namespace Convoy.Game;

/// <summary>The button that deploys one troop of the line-up. It is grey while a press would be refused.</summary>
public sealed class XBingZhongUi : Component
{
    const float k_pulse_scale = 1.1f, k_pulse_seconds = .05f;

    /// <summary>By troop: the perk that gives a chance of one more soldier.</summary>
    static readonly Dictionary<string, int> extraSoldierPerks = new()
    {
        [XStaticIdS.k_obj_id_tuji_man] = XStaticIdS.k_rouge_id_tujibudui,
        [XStaticIdS.k_obj_id_yiliao_man] = XStaticIdS.k_rouge_id_yiliaobudui,
        [XStaticIdS.k_obj_id_liudan_man] = XStaticIdS.k_rouge_id_liudanbudui,
        [XStaticIdS.k_obj_id_juji_man] = XStaticIdS.k_rouge_id_jujibudui,
        [XStaticIdS.k_obj_id_huojian_man] = XStaticIdS.k_rouge_id_zengyuanbudui,
    };

    Action<int, int>? click_cb;

    /// <summary>Seconds of the cool-down, and how many of them have passed.</summary>
    float cd, cur_cd;

    bool iscd, is_tili_full;
    Tween? img_scale_tween;

    /// <summary>Equipment set bonuses in percent; -1 until they are known.</summary>
    float suitadd_attrValue_cache_tili = -1, suitadd_attrValue_cache_car_cd = -1;

    LastShown<(int, bool)> shownCost;
    LastShown<int> shownCount;
    LastShown<bool> img_gray;

    public BingZhongUi ui { get; private set; }
    public SBingZhongTable cur_sBing { get; private set; }

    /// <summary>Whether a press would deploy now.</summary>
    public bool IsReady => !iscd && is_tili_full && Room >= cur_sBing_num;

    /// <summary>Soldiers per press.</summary>
    public int cur_sBing_num => cur_sBing.id == XStaticIdS.k_obj_id_bu_man
        ? XTalentTool.GetTalentAdd(cur_sBing.num, cur_sBing.id, XStaticIdS.k_talent_21_bubingbudui, true, 0)
        : cur_sBing.num;

    /// <summary>The cost in battle energy. Single precision on purpose: in double, 15 % off 100 would be 84.</summary>
    public int cur_sBing_tili => (int)MathF.Floor((1 - (SupportDiscount + CostBonus)) * cur_sBing.tili);

    public float cur_sBing_car_cd => cur_sBing.car_cd / (1 + CoolDownBonus);

    float CostBonus => SetBonus(ref suitadd_attrValue_cache_tili, XStaticIdS.k_equip_suit_attr_key_nengliang);
    float CoolDownBonus => SetBonus(ref suitadd_attrValue_cache_car_cd, XStaticIdS.k_equip_suit_attr_key_bushu_cd);

    /// <summary>A living support soldier makes all other troops cheaper by this fraction.</summary>
    float SupportDiscount =>
        cur_sBing.id != XStaticIdS.k_obj_id_zhiyuan_man && XMapFinder.GetTypeEnemyIsInScene(true, XStaticIdS.k_obj_id_zhiyuan_man)
            ? XTalentTool.GetTalentPer(XStaticIdS.k_obj_id_zhiyuan_man, XStaticIdS.k_talent_104_jiesheng, true, 0, 0, 1)
            : 0;

    static XFightBaseUi? Hud => XMainGame.instance.MainFightUi;
    static int Room => Hud.Alive()?.CanBingNum() ?? 0;
    static XRouGeMgr Perks => XMainGame.instance.GameRouGe!;

    protected override void Awake()
    {
        ui = Node.Need<BingZhongUi>();
        XTouch.OnClick(ui.click_btn, ClickGoBtn);
        XTouch.OnDown(ui.click_btn, _ => XGuideGame.instance.CloseRuan());
        ui.red_light.Active = false;
    }

    /// <param name="click_cb">Takes the number of soldiers and their cost.</param>
    public void Begin(SBingZhongTable troop, Action<int, int> click_cb)
    {
        (cur_sBing, this.click_cb) = (troop, click_cb);
        InitInfo();
    }

    void InitInfo()
    {
        cur_cd = cd = cur_sBing_car_cd;
        ui.name_text.Content = XLanguage.GetText(cur_sBing.name);
        XUIManager.ShowIcon(ui.bz_img, cur_sBing.small_icon);
    }

    protected override void Update()
    {
        if (cur_sBing is null || Hud.Alive() is not { } hud) return;
        RefrshCd();
        RefrshGray(hud);
        RefrshNum();
    }

    void RefrshNum()
    {
        if (shownCount.Changed(cur_sBing_num)) ui.bz_num_text.Content = $"+{cur_sBing_num}";
    }

    void RefrshCd()
    {
        if (iscd) cur_cd += Time.Delta;
        if (cur_cd > cd) (cur_cd, iscd) = (cd, false);
        ui.cd_slider.Node.Active = iscd;
        ui.cd_slider.Fill = iscd ? cur_cd / cd : 1;
    }

    void RefrshGray(XFightBaseUi hud)
    {
        int cost = cur_sBing_tili;
        is_tili_full = cost <= hud.cur_game_tili;
        BingGray(!IsReady);
        if (!shownCost.Changed((cost, is_tili_full))) return;
        ui.need_tili_text.Content = $"{(is_tili_full ? XFightBaseUi.blue : XFightBaseUi.red_color)}{cost}{XFightBaseUi.mColorBackText}";
        ui.need_tili_text.OutlineColour = is_tili_full ? ui.name_text.OutlineColour : Colour.White;     // dark red is lost on the dark plate
    }

    public void BingGray(bool isGray)
    {
        if (!img_gray.Changed(isGray)) return;
        foreach (var image in ui.bg_img)
        {
            if (isGray) UIGray.SetUIGray(image);
            else UIGray.Recovery(image);
        }
    }

    public void ClickGoBtn()
    {
        XSound.Play(XGameConsts.k_pick_charecter);
        if (!IsReady)
        {
            ChangeBingImgScale();
            return;
        }
        int count = cur_sBing_num;
        if (count < Room) count += RollExtraSoldiers();
        click_cb?.Invoke(count, cur_sBing_tili);

        bool hasHeadStart = cur_sBing.id == XStaticIdS.k_obj_id_yuanlao_man;
        cur_cd = hasHeadStart ? Perks.GetRouGeValue(XStaticIdS.k_rouge_id_buzhenmingling, true, 0) / 100 * cd : 0;
        iscd = true;
        ClearTween();
    }

    /// <summary>Extra soldiers may take the deployed count over the cap.</summary>
    int RollExtraSoldiers()
    {
        string id = cur_sBing.id;
        int extra = extraSoldierPerks.TryGetValue(id, out int perk) && Perks.GetRouGeProb100(perk, true) ? 1 : 0;
        if (id == XStaticIdS.k_obj_id_tuji_man && XTalentTool.GetTalentProb100(id, XStaticIdS.k_talent_8_shuangbaotai, true, 0)) extra++;
        return extra;
    }

    /// <summary>The pulse that answers a refused press.</summary>
    void ChangeBingImgScale()
    {
        ClearTween();
        ui.red_light.Active = true;
        img_scale_tween = Tween.InTurn(
            Tween.Scale(Node, new Vector3(k_pulse_scale), k_pulse_seconds).With(Ease.Linear),
            Tween.Scale(Node, Vector3.One, k_pulse_seconds).With(Ease.Linear)).OnDone(ClearTween);
    }

    void ClearTween()
    {
        img_scale_tween?.Kill();
        img_scale_tween = null;
        Node.LocalScale = Vector3.One;
        ui.red_light.Active = false;
    }

    /// <summary>A set bonus as a fraction. A failed query is repeated the next time.</summary>
    float SetBonus(ref float cache, string key)
    {
        if (cache < 0 && XBingController.GetBingEquipSuitAttrValue(cur_sBing.id, key, true) is { ret: 0 } bonus) cache = bonus.attrValue;
        return MathF.Max(cache, 0) / 100;
    }
}
