namespace Convoy.Previews;

/// <summary>What a player does for his army between two battles, on the army tab and the line-up screen.</summary>
sealed class ArmyRoutine(LobbyHand lobby)
{
    static XDataMgr Data => XDataMgr.instance;
    static XStaticMgr Tables => XStaticMgr.instance;
    static ArmyUi Army => XArmyUi.self!.ui;
    static List<XBing> LinedUp => [.. Data.player_shangzhen_bing_s.Values];

    public void Recruit()
    {
        foreach (string id in Data.playerBingS!.playerbing_s.ToList())
            if (ArmyActions.HasFragmentsToRecruit(id) && Data.GetBing(id)!.isUnlocked > 0) lobby.TapAndSettle(TroopCard(id).hechengBtn);
    }

    /// <summary>Takes the strongest troops and the newest vehicle along.</summary>
    public void LineUp()
    {
        var best = XBingController.actionGetAllActivated()!.OrderByDescending(Worth).Take(Data.playerBingS!.shangzhen_bing_count).ToList();
        var (joining, leaving) = (best.Except(LinedUp).ToList(), new Queue<XBing>(LinedUp.Except(best)));
        string? vehicle = Tables.GetAllZaijuS().OrderBy(row => row.order)
            .LastOrDefault(row => Data.GetZaiju(row.id) is { isunlock: > 0 })?.id;
        string? oldVehicle = Data.GetShangzhenZaiju(0)?.sid;
        if (joining.Count == 0 && vehicle == oldVehicle) return;

        lobby.OpenTab(XMainUi.guanka);
        lobby.Tap(XMainStartUi.self!.ui.buzhen_btn);
        var screen = XZhenRongUi.self!.ui;
        lobby.Tap(Named(screen, "slot_0"));
        foreach (var troop in joining)
        {
            if (LinedUp.Count == Data.playerBingS.shangzhen_bing_count) lobby.Tap(Named(screen, $"troop_{leaving.Dequeue().sid}"));
            lobby.Tap(Named(screen, $"troop_{troop.sid}"));
        }
        if (vehicle != oldVehicle)
        {
            lobby.Tap(screen.zaiju_trans.GetBelow<ZhenRongZaiJuUi>()!.btn);
            if (oldVehicle != null) lobby.Tap(Named(screen, $"vehicle_{oldVehicle}"));
            lobby.Tap(Named(screen, $"vehicle_{vehicle}"));
        }
        lobby.Tap(screen.items_back_btn);
        lobby.TapAndSettle(screen.shangzhen_back_btn);
    }

    /// <summary>The money goes to the lowest troop of the line-up first, then to the vehicle and the items.</summary>
    public void Upgrade()
    {
        while (LinedUp.Where(troop => CanRaise(XComLvUpUi.k_bing, troop.sid)).MinBy(troop => troop.lv) is { } troop)
            Raise(TroopCard(troop.sid).lvupBtn);
        while (Data.GetShangzhenZaiju(0) is { } vehicle && CanRaise(XComLvUpUi.k_zaiju, vehicle.sid))
            Raise(Card<ZaiJuCardUi>(() => Army.aehicle_tog, $"vehicle_{vehicle.sid}").lvupBtn);
        while (ItemToRaise() is { } item) Raise(Card<ItemCardPropUi>(() => Army.item_tog, $"item_{item}").lvupBtn);
        foreach (var troop in LinedUp)
            if (HasTalentToLearn(troop) || PieceFor(troop) != null) Outfit(troop);
    }

    void Raise(Button button)
    {
        lobby.Tap(button);
        lobby.Tap(XComLvUpUi.self!.ui.ok_btn);
    }

    void Outfit(XBing troop)
    {
        lobby.Tap(TroopCard(troop.sid).btn);
        var page = XArmyBingUi.self!.ui;
        foreach (var talent in page.Node.GetAllBelow<ArmyBingEquipTalentUi>())
            if (talent.rp.Active) lobby.Tap(talent.unlock);
        while (PieceFor(troop) is { } piece)
        {
            lobby.Tap(page.equip_tog);
            lobby.Tap(page.Node.GetAllBelow<XArmyBingEquipUi>().First(cell => cell.GetId == piece.id).GetButton());
            lobby.Tap(XArmyBingEquipInfoUi.self!.ui.shangzhenBtn);
            if (XArmyBingEquipInfoUi.self != null) lobby.Tap(XArmyBingEquipInfoUi.self.ui.backtBtn);
        }
        lobby.Tap(page.bing_info_back);
    }

    ItemCardBingZhongUi TroopCard(string id) => Card<ItemCardBingZhongUi>(() => Army.bing_tog, $"troop_{id}");

    /// <summary>Goes to a page of the army tab and finds a card on it.</summary>
    T Card<T>(Func<Toggle> page, string name) where T : Component
    {
        lobby.OpenTab(XMainUi.bingzhong);
        if (!page().On) lobby.Tap(page());
        return Named(Army, name).Node.Need<T>();
    }

    static UiRect Named(Component screen, string name) => screen.Node.GetAllBelow<UiRect>().First(rect => rect.Node.Name == name);

    static bool CanRaise(string kind, string id) => LevelCost.Of(kind, id) is { LacksPieces: false, LacksMoney: false };

    static string? ItemToRaise() => Data.playerItemS!.playeritem_s
        .Where(id => Tables.GetSitemTable(id)!.zaiju == 0 && Data.GetItem(id)!.isUnlocked > 0 && CanRaise(XComLvUpUi.k_item, id))
        .MinBy(id => Data.GetItem(id)!.lv);

    static bool HasTalentToLearn(XBing troop) => XRedPoint.instance.IsRed(XRedPoint.k_bing_info_talent_tog, troop.sid);

    /// <summary>The best piece that nobody wears, for a slot that is open and empty.</summary>
    static XEquip? PieceFor(XBing troop) => Data.equip!.equips.Values
        .Where(piece => piece.bing_id == "" && troop.equips.Get(piece.GetPos(), "") == ""
            && troop.lv >= Tables.GetEquipPosTable(piece.GetPos())!.unlock_lv)
        .MaxBy(piece => piece.GetQuality());

    /// <summary>
    /// A guess from the troop's page, at the level that its fragments allow. Energy and the troop cap are both scarce, so it
    /// weighs strength for the price and strength for each head alike.
    /// </summary>
    static float Worth(XBing troop)
    {
        int lv = troop.lv;
        for (int left = troop.suipian; Tables.GetSBingZhonglvTable(troop.sid, lv + 1) is { } next && left >= next.suipian; lv++)
            left -= next.suipian;
        var (kind, level) = (Tables.GetSbingzhongTable(troop.sid)!, Tables.GetSBingZhonglvTable(troop.sid, lv)!);
        var weapon = Tables.GetSattributeTabl(troop.sid)!;
        return (float)level.life * level.damage / weapon.attack_cd * weapon.attack_distance * kind.num / kind.tili;
    }
}
