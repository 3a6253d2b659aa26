using System.Globalization;

namespace Convoy.DataTool;

/// <summary>
/// Plays the campaign as many will: some battles at noon and some in the evening, until the petrol for his vehicle is used up, and
/// everything that he gets goes into the troops that he takes along. What he owns is kept by the game's own rules.
/// </summary>
sealed class NormalPlayer
{
    const int battlesEachTime = 3;
    const float betweenBattles = 60;                    // seconds for rewards and upgrades

    static readonly int[] hours = [12, 20];             // at which he plays

    int battlesLeft = battlesEachTime;
    int hour;                                           // index in hours

    static XDataMgr Data => XDataMgr.instance;
    static XStaticMgr Tables => XStaticMgr.instance;

    public DateTime Began { get; } = Device.Now;

    public int Day => (Device.Now.Date - Began.Date).Days + 1;

    public XPlayerChapter Campaign => Data.playerChapter!;

    public bool IsDone => XChapterController.acitonIsFinalFinal().isFinal;

    /// <summary>A new player on his first day, as the game creates him.</summary>
    public static NormalPlayer Begin(int seed)
    {
        Device.Now = new DateTime(2024, 3, 4, hours[0], 0, 0);
        Device.Seed(seed);
        XStaticMgr.instance.Init();
        XSave.instance.curVerOnLoad = XGameConsts.k_pp_version_value;
        XPlayerController.actionLoad();
        XTaskManager.instance.Init();
        return new NormalPlayer();
    }

    /// <summary>The convoy as he would send it out now.</summary>
    public Expedition SetOut()
    {
        var vehicle = Data.GetShangzhenZaiju(0);
        return new()
        {
            Chapter = Campaign.chapter,
            LineUp = [.. Data.player_shangzhen_bing_s.Values.Select(troop => (troop.sid, troop.lv))],
            Vehicle = vehicle == null ? null : (vehicle.sid, vehicle.lv),
            ItemLevels = Tables.GetAllItemTable().Where(item => item.zaiju == 0).ToDictionary(item => item.id, item => Data.GetItem(item.id)?.lv ?? 1),
        };
    }

    /// <summary>What a battle brings, and what he makes of it.</summary>
    public void Take(StageBattle.Result battle)
    {
        int chapter = Campaign.chapter, stage = Campaign.stage;
        if (Data.player_shangzhen_zaiju_s.Count > 0) XPlayerController.actionQiyou(-XShuZhi.k_qiyou_use, isSave: false, isForce: true);
        for (int won = 0; won < battle.SectionsWon; won++) XChapterController.actionPassSection();
        if (!battle.IsWon)
        {
            XChapterController.actionResetSection();
            XChapterController.actionAddLoseCount();
        }
        XChapterController.actionStageReward(chapter, stage, battle.SectionsWon);
        if (battle.IsWon)
        {
            XChapterController.actionStageUnlock(chapter, stage);
            XShopController.actionAddChapterAward(chapter);
            while (XChapterController.acitonShowNextChapterReward() == 0) { }
        }
        while (XPlayerController.actionCheckLvUp().is_can_lvup == 1) XPlayerController.actionLvUp();
        XPatrolController.actionStart(isRestart: false);
        TakeTasks();
        Spend();

        Device.Now += TimeSpan.FromSeconds(battle.Seconds.Sum() + betweenBattles);
        if (--battlesLeft == 0 || Data.player_shangzhen_zaiju_s.Count > 0 && Data.player!.qiyou < XShuZhi.k_qiyou_use) Rest();
    }

    void Rest()
    {
        battlesLeft = battlesEachTime;
        hour = (hour + 1) % hours.Length;
        var next = Device.Now.Date.AddDays(hour == 0 ? 1 : 0).AddHours(hours[hour]);
        Device.Now = next;
        XPlayerController.actionUpdateFreeRes();
        XPatrolController.actionJiesuan(1, false);
        if (hour == 0) SignIn();
        TakeTasks();
        VisitStore();
        Spend();
    }

    static void SignIn()
    {
        if (!XTurnOn.instance.IsOn(XGameConsts.k_turn_on_7ri_qiandao)) return;
        var player = Data.player!;
        if (Tables.GetSignTable(player.signin_next_id.ToString(CultureInfo.InvariantCulture)) is not { } day) return;
        XPlayerController.actionAddRewardsByRewardString(day.reward, false);
        player.signin_next_id++;
    }

    static void TakeTasks()
    {
        if (!XTurnOn.instance.IsOn(XGameConsts.k_turn_on_task)) return;
        foreach (string tag in new[] { XTaskStaticS.tag_daily, XTaskStaticS.tag_weekly, XTaskStaticS.tag_achievement })
        {
            XTaskManager.instance.randsome_check_fresh(tag);
            foreach (string id in XTaskManager.instance.get_randsome_tasks(tag, false)!.ToArray()) XTaskManager.instance.dofin_task_randsome(tag, id);
        }
    }

    /// <summary>Opens troop boxes: for the advert of the day, for keys, and for the diamonds that he has.</summary>
    static void VisitStore()
    {
        if (!XTurnOn.instance.IsOn(XGameConsts.k_turn_on_shop)) return;
        XShopController.actionUpdateShopGoodsTimes();
        foreach (var (box, number) in new[] { (XStaticIdS.k_shop_bing_suipian_goods2, 2), (XStaticIdS.k_shop_bing_suipian_goods, 1) })
        {
            if (Tables.GetShopTable(box) is not { } goods) continue;
            while (XShopController.actionUseBoxAd(number) == 0 || XShopController.actionAddBoxKey(box, -1) == 0
                   || XPlayerController.actionDiamond(-goods.cost, false) == 0)
                XPlayerController.actionAddRewardsByRewardString(XShopController.actionGetBingBoxAward(box).award, false);
            XShopController.actionUpdateBingBoxLvUp();
        }
    }

    /// <summary>Recruits, takes the strongest along and raises whoever of them is lowest.</summary>
    static void Spend()
    {
        foreach (string id in Data.playerBingS!.playerbing_s) XBingController.actionActivate(id, isForce: false);
        foreach (var vehicle in Tables.GetAllZaijuS().OrderByDescending(vehicle => vehicle.order))
            if (Data.GetZaiju(vehicle.id) != null && Data.player_shangzhen_zaiju_s.Count == 0) XZaijuController.actionShangZhen(vehicle.id, -1);

        var best = XBingController.actionGetAllActivated()!.OrderByDescending(Worth).Take(Data.playerBingS!.shangzhen_bing_count).ToArray();
        foreach (var troop in Data.player_shangzhen_bing_s.Values.ToArray())
            if (!best.Contains(troop)) XBingController.actionXieXia(troop.sid);
        foreach (var troop in best) XBingController.actionShangZhen(troop.sid);

        while (best.OrderBy(troop => troop.lv).Any(troop => XBingController.actionLvUp(troop.sid) == 0)) { }
        foreach (var item in Tables.GetAllItemTable())
            if (item.zaiju == 0) XItemController.actionLvUp(item.id);
        foreach (var vehicle in Data.player_shangzhen_zaiju_s.Values.ToArray()) XZaijuController.actionLvUp(vehicle.sid);
    }

    /// <summary>Power for the energy that it costs, at the level that his fragments allow. Who reaches farther shoots first.</summary>
    static float Worth(XBing troop)
    {
        int lv = troop.lv;
        for (int left = troop.suipian; Tables.GetSBingZhonglvTable(troop.sid, lv + 1) is { } next && left >= next.suipian; lv++) left -= next.suipian;
        return Expedition.PowerForEnergy(troop.sid, lv) * MathF.Sqrt(Tables.GetSattributeTabl(troop.sid)!.attack_distance);
    }
}
