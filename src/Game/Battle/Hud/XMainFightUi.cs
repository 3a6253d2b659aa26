namespace Convoy.Game;

/// <summary>The HUD of a chapter battle: it adds the section's countdown and the cards of new enemies.</summary>
public sealed class XMainFightUi : XFightBaseUi
{
    /// <summary>Seconds left at which the warnings appear.</summary>
    const float k_warning_seconds = 60;

    /// <summary>Turns the player's blue and green in a troop's portrait into the enemy's red and brown.</summary>
    [KeptAcrossWorlds]
    static readonly Dictionary<string, string> enemyPalette = new()
    {
        ["#3f86e8"] = "#d8483a", ["#86b9ff"] = "#ff9080", ["#2a62b4"] = "#a02c22", ["#627f58"] = "#825a3d", ["#86a577"] = "#a87e5c",
    };

    LastShown<(int Section, int TerritorySection)> shownSection;

    /// <summary>Null until a battle is started in the current scene.</summary>
    public static XMainFightUi? instance { get; private set; }

    public override int k_good_man_max_num => Battle.rouGe.GetRouGeAdd(XShuZhi.k_good_man_max_num, XStaticIdS.k_rouge_id_renkoukuozhang, true);

    protected override Node? ItemSource => Game.baseCar.Alive()?.Node;

    static XGame Game => XGame.instance!;
    static XPlayerChapter Campaign => XDataMgr.instance.playerChapter!;

    public static void Open() => XTools.Clone(XGameConsts.k_main_fight_ui)!.Add<XMainFightUi>();

    /// <summary>The number of the current section and how many there are: of the stage, or of the region in a territory battle.</summary>
    public static (int Number, int Total) SectionProgress()
    {
        var tables = XStaticMgr.instance;
        if (!X4XController.On4XPve) return (Campaign.section, tables.GetStageTable(Campaign.chapter, Campaign.stage)?.section_num ?? 0);
        var x4x = XDataMgr.instance.x4x!;
        return (tables.Get4XSectionTable(x4x.x4x_pve_section)?.show_num ?? 0, tables.Get4XRegionTable(x4x.x4x_pve_region)?.section_num ?? 0);
    }

    protected override void Awake()
    {
        if (instance == null) instance = this;
        base.Awake();
    }

    protected override void Start()
    {
        if (SectionPlan.Snapshot is { } saved)
        {
            cur_game_tili = saved.tili;
            cur_go_bing_num = saved.save_count_bing_nums.Count(counts => counts);
        }
        base.Start();
        RestoreItemPerk();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    protected override OrderedMap<string, int> StartItems() => SectionPlan.Snapshot?.items ?? Game.GetTuJiCar().Alive()?.sdata.id switch
    {
        XStaticIdS.k_obj_id_tuji_car => new() { [XStaticIdS.k_obj_id_zaiju_item_jihuo] = XShuZhi.k_zaiju_jihuo_init_num },
        XStaticIdS.k_obj_id_tank_car => new() { [XStaticIdS.k_obj_id_item_tank_jihuo] = XShuZhi.k_zaiju_jihuo_tank_num },
        _ => [],
    };

    /// <summary>The slot of a troop in a line-up; -1 when it is not in it.</summary>
    public static int FindBingIndex(XBing troop, OrderedMap<int, XBing> lineUp) =>
        lineUp.Where(slot => slot.Value == troop).Select(slot => slot.Key).FirstOrDefault(-1);

    protected override void Deploy(string id, int count) => Game.OnCmdCreatePerson(id, count, 0, true);

    protected override void RefrshGameTimer()
    {
        if (!XGameDebug.instance.is_no_time) game_timer -= Time.Delta;
        if (game_timer < 0)
        {
            Game.Over(false);
            return;
        }
        ui.timer_go.Active = ui.red_light_go.Active = game_timer < k_warning_seconds;
        ShowTime(game_timer);
    }

    protected override void RefrshGameSlider()
    {
        // After a time-out in this frame the record already points at section 1 again.
        if (Battle.isOverOrIng || !shownSection.Changed((Campaign.section, XDataMgr.instance.x4x?.x4x_pve_section ?? 0))) return;
        var (number, total) = SectionProgress();
        string title = X4XController.On4XPve
            ? XLanguage.GetText(XGameTexts.k_map_fight_title) + " "
            : XLanguage.GetText(XGameTexts.k_jiesuan_lose_title);
        ui.level_text.Content = $"{title}{number}/{total}";
        RefrshNewBing();
    }

    /// <summary>The perk for faster free items acts at each pick, so a resumed stage has to repeat its picks.</summary>
    void RestoreItemPerk()
    {
        const int id = XStaticIdS.k_rouge_id_item_zhiyuan_soeed;
        for (int lv = Battle.rouGe.GetRouGeLv(id); lv > 0; lv--) SetItemAwardTime(XStaticMgr.instance.GetRouGeLvTable(id, 1)?.value ?? 0);
    }

    void RefrshNewBing()
    {
        Cells.Clear(ui.newbing_trans);
        var section = XStaticMgr.instance.GetSectionTable(Campaign.chapter, Campaign.stage, Campaign.section);
        if (X4XController.On4XPve || section is null) return;
        foreach (string id in section.new_enemy_ids.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (XStaticMgr.instance.GetSbingzhongTable(id) is { } troop) CreateNewBing(troop.name, troop.texing_desc_enemy, troop.medium_icon);
            else if (XStaticMgr.instance.GetJianZhu(id) is { } building) CreateNewBing(building.name, building.texing_desc_enemy, building.icon);
        }
    }

    void CreateNewBing(string name, string description, string icon)
    {
        var card = Cells.Add<SmallItemUi>(ui.newbing_item, ui.newbing_trans);
        card.Show(icon, XLanguage.GetText(name), XLanguage.GetText(description));
        card.icon.Sprite = card.icon.Sprite?.Recoloured(enemyPalette);
        card.ExplainOnTap(sound: null);
    }
}
