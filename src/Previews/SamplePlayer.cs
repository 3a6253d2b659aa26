namespace Convoy.Previews;

/// <summary>A player at some point of the game, built through the game's own rules.</summary>
/// <param name="ArmyLevel">Troops, items and vehicles are raised to this level, or to their highest.</param>
/// <param name="EquipmentSets">How many of each piece of equipment he owns.</param>
public sealed record SamplePlayer(int Chapter, int Stage, int ArmyLevel, int EquipmentSets)
{
    const int plenty = 1_000_000;

    public static readonly SamplePlayer New = new(1, 1, 1, 0), Middle = new(3, 2, 4, 1), Late = new(5, 4, 9, 2), Max = new(6, 2, 99, 13);

    static XDataMgr Data => XDataMgr.instance;
    static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>"new", "middle", "late", "max", or a stage such as "4-2" with an army that fits it. Null for anything else.</summary>
    public static SamplePlayer? Named(string name) => name switch
    {
        "new" => New,
        "middle" => Middle,
        "late" => Late,
        "max" => Max,
        [>= '1' and <= '9', '-', >= '1' and <= '9'] => At(name[0] - '0', name[2] - '0'),
        _ => null,
    };

    public static SamplePlayer At(int chapter, int stage) => new(chapter, stage, Math.Max(1, 2 * chapter - 2 + stage / 3), chapter / 3);

    /// <summary>Turns the new player of a started game into this one, and returns to a lobby in which no pop-up is due.</summary>
    public void Enter()
    {
        Hand.WaitUntil(() => XMainGame.instance.isEnter);
        SkipSignIn();
        if (this == New) return;
        Apply();
        XMainGame.instance.ToMain(null, false, XMainUi.guanka);
        Hand.Wait(2);
    }

    /// <summary>Gets rid of the sign-in that comes up by itself on the first visit of a day.</summary>
    public static void SkipSignIn()
    {
        XPlayerController.actionOnSinginOpened();
        if (XQianDaoUi.self == null) return;
        XQianDaoUi.self.Close();
        Hand.Wait(.05f);
    }

    /// <summary>Changes the records only.</summary>
    public void Apply()
    {
        WinCampaign();
        RaiseArmy();
        for (int i = 0; i < EquipmentSets; i++)
            foreach (var piece in Tables.equipTable!.Rows) XEquipController_zj.actionAddEquip(piece.id);
        DismissPopUps();
        XPlayerController.actionBigSave();
    }

    void WinCampaign()
    {
        while (Data.playerChapter is { chapter: var chapter, stage: var stage } at
            && (chapter, stage).CompareTo((Chapter, Stage)) < 0 && at.chapter_state != (int)XPlayerChapter.STATE.OVER)
        {
            int sections = Tables.GetStageTable(chapter, stage)!.section_num;
            XChapterController.actionAttackStage();
            for (int i = 0; i < sections; i++) XChapterController.actionPassSection();
            XChapterController.actionStageReward(chapter, stage, sections);
            XChapterController.actionStageUnlock(chapter, stage);
            XShopController.actionAddChapterAward(chapter);
            TakeChapterRewards();
            while (XPlayerController.actionCheckLvUp() is { ret: 0, is_can_lvup: 1 } && XPlayerController.actionLvUp() == 0) { }
        }
    }

    static void TakeChapterRewards()
    {
        while (XChapterController.acitonShowNextChapterReward() == 0) { }
    }

    /// <summary>Pays with borrowed money and fragments, and gives back what is left of them.</summary>
    void RaiseArmy()
    {
        long money = Data.player!.money;
        XPlayerController.actionMoney(100L * plenty, false);
        foreach (string id in Data.playerBingS!.playerbing_s)
        {
            var troop = Data.GetBing(id)!;
            var fragments = troop.suipian;
            troop.suipian = plenty;
            if (XBingController.actionCheckActivate(id).is_ok == 1) XBingController.actionActivate(id, isForce: false);
            while (troop.lv < ArmyLevel && XBingController.actionLvUp(id) == 0) { }
            troop.suipian = fragments;
            if (troop.isActivated > 0) XBingController.actionShangZhen(id);
        }

        var blueprints = Data.playerItemS!.suipian;
        Data.playerItemS.suipian = plenty;
        foreach (string id in Data.playerItemS.playeritem_s)
            while (Data.GetItem(id)!.lv < ArmyLevel && XItemController.actionLvUp(id) == 0) { }
        Data.playerItemS.suipian = blueprints;

        foreach (string id in Data.playerZaijuS!.playerzaiju_s)
        {
            var vehicle = Data.GetZaiju(id)!;
            var fragments = vehicle.suipian;
            vehicle.suipian = plenty;
            while (vehicle.lv < ArmyLevel && XZaijuController.actionLvUp(id) == 0) { }
            vehicle.suipian = fragments;
            if (Data.player_shangzhen_zaiju_s.Count == 0) XZaijuController.actionShangZhen(id, 0);
        }
        Data.player.money = money;
    }

    /// <summary>Settles what would come up by itself in the lobby.</summary>
    public static void DismissPopUps()
    {
        TakeChapterRewards();
        XPlayerController.actionOnSinginOpened();
        XPatrolController.actionOnPatralOpened();
        XChapterController.acitonShowMap();
        XPlayerActionGiftController.actionOpenHuLian();
        foreach (string uid in Data.shop!.shop_popup_gifts.ToArray()) XShopController.actionClickGiftPopup(uid);
    }
}
