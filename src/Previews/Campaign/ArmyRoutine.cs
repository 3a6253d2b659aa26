using static Convoy.Previews.LobbyHand;

namespace Convoy.Previews;

/// <summary>What a player does for his army between two battles, on the army tab and the line-up screen.</summary>
sealed class ArmyRoutine(LobbyHand lobby)
{
    static XDataMgr Data => XDataMgr.instance;
    static XStaticMgr Tables => XStaticMgr.instance;
    static ArmyUi Army => XArmyUi.self!.ui;
    static List<XBing> LinedUp => [.. Data.player_shangzhen_bing_s.Values];

    /// <summary>The troops that he has recruited, best first.</summary>
    public static IEnumerable<XBing> Strongest() => XBingController.actionGetAllActivated()!.OrderByDescending(Worth);

    public void Recruit()
    {
        foreach (string id in Data.playerBingS!.playerbing_s.ToList())
            if (ArmyActions.HasFragmentsToRecruit(id) && Data.GetBing(id)!.isUnlocked > 0) lobby.TapAndSettle(TroopCard(id).hechengBtn);
    }

    /// <summary>Takes the strongest troops and the strongest vehicle along.</summary>
    public void LineUp()
    {
        var best = Strongest().Take(Data.playerBingS!.shangzhen_bing_count).ToList();
        var (joining, leaving) = (best.Except(LinedUp).ToList(), new Queue<XBing>(LinedUp.Except(best)));
        string? vehicle = Tables.GetAllZaijuS().Select(row => Data.GetZaiju(row.id)).Where(owned => owned is { isunlock: > 0 })
            .MaxBy(owned => Worth(owned!))?.sid;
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

    /// <summary>The money goes to the lowest troop of the line-up first, then to the vehicle, the items and the equipment.</summary>
    public void Upgrade()
    {
        while (LinedUp.Where(troop => CanRaise(XComLvUpUi.k_bing, troop.sid)).MinBy(troop => troop.lv) is { } troop)
            Raise(TroopCard(troop.sid).lvupBtn);
        while (Data.GetShangzhenZaiju(0) is { } vehicle && CanRaise(XComLvUpUi.k_zaiju, vehicle.sid))
            Raise(Card<ZaiJuCardUi>(() => Army.aehicle_tog, $"vehicle_{vehicle.sid}").lvupBtn);
        while (ItemToRaise() is { } item) Raise(Card<ItemCardPropUi>(() => Army.item_tog, $"item_{item}").lvupBtn);
        foreach (var troop in LinedUp)
            if (HasTalentToLearn(troop) || PieceFor(troop) != null || SlotToRaise(troop) != null) Outfit(troop);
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
            var dialog = XArmyBingEquipInfoUi.self!.ui;
            lobby.Tap(Worn(troop, piece.GetPos()) == null ? dialog.shangzhenBtn : dialog.changeBtn);
            if (XArmyBingEquipInfoUi.self != null) lobby.Tap(dialog.backtBtn);
        }
        while (SlotToRaise(troop) is { } slot)
        {
            lobby.Tap(page.equip_tog);
            lobby.Tap(page.posItems[slot - 1].Need<ArmyBingPosEquipUi>().btn);
            lobby.Tap(XArmyBingEquipInfoUi.self!.ui.lvupBtn);
            lobby.Tap(XArmyBingEquipInfoUi.self.ui.backtBtn);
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

    static bool CanRaise(string kind, string id) => LevelCost.Of(kind, id) is { LacksPieces: false, LacksMoney: false };

    static string? ItemToRaise() => Data.playerItemS!.playeritem_s
        .Where(id => Tables.GetSitemTable(id)!.zaiju == 0 && Data.GetItem(id)!.isUnlocked > 0 && CanRaise(XComLvUpUi.k_item, id))
        .MinBy(id => Data.GetItem(id)!.lv);

    static bool HasTalentToLearn(XBing troop) => XRedPoint.instance.IsRed(XRedPoint.k_bing_info_talent_tog, troop.sid);

    static XEquip? Worn(XBing troop, int slot) => Data.equip!.equips.GetValueOrDefault(troop.equips.Get(slot, ""));

    /// <summary>The best piece that nobody wears, for an open slot that is empty or holds a piece of lower quality.</summary>
    static XEquip? PieceFor(XBing troop) => Data.equip!.equips.Values
        .Where(piece => piece.bing_id == "" && piece.GetQuality() > (Worn(troop, piece.GetPos())?.GetQuality() ?? 0)
            && troop.lv >= Tables.GetEquipPosTable(piece.GetPos())!.unlock_lv)
        .MaxBy(piece => piece.GetQuality());

    /// <summary>A slot whose piece he can afford to raise. The troops share the parts, so the lowest pieces come first.</summary>
    static int? SlotToRaise(XBing troop) => Enumerable.Range(1, XShuZhi.pos_max_count).Cast<int?>().FirstOrDefault(slot =>
        Worn(troop, slot!.Value) is { } piece && Tables.GetEquipPosLvTable(slot.Value, piece.lv) is { } price
        && Data.player!.money >= price.money && Data.equip!.equips_pos_token.Get(slot.Value, 0) >= price.pos_token
        && !LinedUp.Any(other => Worn(other, slot.Value)?.lv < piece.lv - 1));

    /// <summary>Hit points times damage a second, at the level that its fragments allow.</summary>
    static float Worth(XZaiju vehicle)
    {
        int lv = vehicle.lv;
        for (long left = vehicle.suipian; Tables.GetZaiJuLv(vehicle.sid, lv + 1) is { } next && left >= next.suipian; lv++)
            left -= next.suipian;
        var level = Tables.GetZaiJuLv(vehicle.sid, lv)!;
        return (float)level.life * level.damage / Tables.GetSattributeTabl(vehicle.sid)!.attack_cd;
    }

    /// <summary>
    /// A guess from the troop's page, at the level that its fragments allow. Energy and the troop cap are both scarce, so it
    /// weighs strength for the price and strength for each head alike. Range counts twice: who stands back also lives longer.
    /// </summary>
    static float Worth(XBing troop)
    {
        int lv = troop.lv;
        for (int left = troop.suipian; Tables.GetSBingZhonglvTable(troop.sid, lv + 1) is { } next && left >= next.suipian; lv++)
            left -= next.suipian;
        var (kind, level) = (Tables.GetSbingzhongTable(troop.sid)!, Tables.GetSBingZhonglvTable(troop.sid, lv)!);
        var weapon = Tables.GetSattributeTabl(troop.sid)!;
        float share = AutoPlayer.IsHelper(troop.sid) ? .5f : 1;     // only one of them is on the field at a time
        return share * level.life * level.damage / weapon.attack_cd * MathF.Pow(weapon.attack_distance, 2) * kind.num / kind.tili;
    }
}
