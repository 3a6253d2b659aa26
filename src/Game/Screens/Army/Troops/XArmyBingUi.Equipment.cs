namespace Convoy.Game;

// Equipment on a troop's page: what it wears, all pieces of the player, and melting them.
public sealed partial class XArmyBingUi
{
    /// <summary>QualityLow lists the highest quality first, QualityHight the lowest. None asks for a new list.</summary>
    public enum EquipOrder { Quality1, Quality2, Quality3, Quality4, QualityHight, QualityLow, None }

    readonly record struct WornPiece(string Id, int Lv);

    /// <summary>While this is unchanged, the troop's equipment bonuses are too.</summary>
    readonly record struct Outfit(WornPiece First, WornPiece Second, WornPiece Third, WornPiece Fourth);

    /// <summary>Height of the bar that lies over the lower edge of the list in melt mode.</summary>
    const float k_melt_bar = 178;

    /// <summary>The best pieces are never picked all at once.</summary>
    const int k_best_quality = 4;

    const int k_pieces_per_bonus = 2;

    CellList<XArmyBingEquipUi> equipS;
    XArmyBingPosEquipUi[] slots;
    Toggle[] qualityToggles;
    EquipOrder equipQualityOrder = EquipOrder.None, lastequipQualityOrder = EquipOrder.None;
    LastShown<Outfit> shownSuits;
    LastShown<int> shownPicks;

    /// <summary>Selects the equipment half. Kept in a field because the slots are given it in every frame.</summary>
    Action<int, bool> onEmptySlot;

    static OrderedMap<string, XEquip> Equips => Data.equip!.equips;

    Outfit WornOutfit => new(Worn(1), Worn(2), Worn(3), Worn(4));

    public bool IsSellEquipUI() => ui.sellGo.Active;

    void InitEquipment()
    {
        equipS = new(ui.equip_item, ui.equip_item_trans, row => row.Add<XArmyBingEquipUi>());
        slots = Array.ConvertAll(ui.posItems, slot => slot.Add<XArmyBingPosEquipUi>());
        onEmptySlot = (_, _) => OnClickEquipTog();
        qualityToggles = [ui.euqip_quality, ui.euqip_quality2, ui.euqip_quality3, ui.euqip_quality4];
        for (int i = 0; i < qualityToggles.Length; i++)
        {
            int quality = i + 1;
            XTouch.onValueChanged(qualityToggles[i], ison => OnClickSellEquipQulity(ison, quality));
        }
        XTouch.OnClick(ui.equip_quality_hight, OnClickEquipsQualityHight);
        XTouch.OnClick(ui.equip_quality_low, OnClickEquipsQualityLow);
        XTouch.OnClick(ui.quick_melt_btn, OnClickQuickMelt);
        XTouch.OnClick(ui.start_melt_btn, OnClickStartMelt);
        OnClickEquipsQualityHight();
    }

    // What the troop wears.

    public void UpdatePosEquip()
    {
        for (int i = 0; i < slots.Length; i++) slots[i].Set(Worn(i + 1).Id, cur_bing_id, i + 1, null, onEmptySlot);
    }

    public void ShowEquipSuit()
    {
        if (!shownSuits.Changed(WornOutfit)) return;
        var worn = XEquipController_zj.AvtiveEquipSuitEntrys(cur_bing_id, isReplace: false);
        if (worn.ret != 0) return;
        for (int i = 0; i < XStaticIdS.k_equip_suit_ids.Length; i++)
        {
            var suit = Tables.GetEquipSuitTable(XStaticIdS.k_equip_suit_ids[i]);
            int bonuses = suit is null ? 0 : suit.entrys.Split(',').Count(worn.active_entrys.Contains);
            ui.suits[i].Active = bonuses > 0;
            ui.suitstext[i].Content = $"{bonuses * k_pieces_per_bonus}";
        }
    }

    /// <summary>The piece in a slot of the open troop; empty unless the piece also names the troop as its wearer.</summary>
    WornPiece Worn(int pos) =>
        Equips.GetValueOrDefault(Data.GetBing(cur_bing_id)?.equips.Get(pos, "") ?? "") is { } piece && piece.bing_id == cur_bing_id
            ? new(piece.id, piece.lv) : new("", 0);

    // The list. It is sorted only on request, so that a piece stays in its place while it is raised or put on.

    public void UpdteEquip()
    {
        if (!ui.bing_info.Active || !ui.equip_go.Active) return;
        if (equipQualityOrder != lastequipQualityOrder) FillEquipList();
        if (IsSellEquipUI()) ShowPickCount();
    }

    public void OnClickEquipsQualityHight() => SetEquipOrder(EquipOrder.QualityLow);
    public void OnClickEquipsQualityLow() => SetEquipOrder(EquipOrder.QualityHight);

    void SetEquipOrder(EquipOrder order)
    {
        equipQualityOrder = order;
        ui.equip_quality_low.Node.Active = order == EquipOrder.QualityLow;
        ui.equip_quality_hight.Node.Active = order != EquipOrder.QualityLow;
    }

    void FillEquipList()
    {
        lastequipQualityOrder = equipQualityOrder;
        int direction = equipQualityOrder == EquipOrder.QualityHight ? 1 : -1;
        var pieces = Equips.Values.OrderBy(piece => direction * piece.GetQuality())
            .ThenByDescending(piece => piece.lv + (piece.bing_id == "" ? 0 : 1)).ToList();
        equipS.Resize(pieces.Count);
        for (int i = 0; i < pieces.Count; i++) equipS[i].SetId(pieces[i].id, null);
        ui.no_equip_go.Active = pieces.Count == 0;
    }

    // Melting.

    public void OnClickQuickMelt() => ShowEquipPick(true);

    public void OnClickStartMelt()
    {
        SellPickEquip();
        foreach (var toggle in qualityToggles) toggle.On = false;
        ShowEquipPick(false);
        lastequipQualityOrder = EquipOrder.None;
        UpdteEquip();
    }

    /// <summary>Enters or leaves melt mode, with nothing picked.</summary>
    public void ShowEquipPick(bool isshow)
    {
        ui.sellGo.Active = isshow;
        ui.equipsGo.Active = !isshow;
        ui.eqyupscroll.OffsetMin = ui.eqyupscroll.OffsetMin with { Y = isshow ? k_melt_bar : 0 };
        for (int i = 0; i < equipS.Count; i++)
        {
            equipS[i].OnPickOnShow(false);
            equipS[i].OnPickTogShow(isshow);
        }
    }

    /// <summary>Replaces what was picked by hand.</summary>
    public void OnClickSellEquipQulity(bool ison, int quality)
    {
        if (ison && quality == k_best_quality) XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_melt_best_by_hand));
        var picked = GetOptionQuality(quality, ison).ToHashSet();
        for (int i = 0; i < equipS.Count; i++) equipS[i].OnPickOnShow(picked.Contains(equipS[i].GetId));
    }

    /// <summary>The pieces that the quality toggles pick after one of them has changed.</summary>
    public List<string> GetOptionQuality(int quality, bool ison) =>
        [.. Enumerable.Range(1, k_best_quality - 1).Where(each => each == quality ? ison : qualityToggles[each - 1].On)
            .SelectMany(GetSameQuiltyEquipIds)];

    public List<string> GetSameQuiltyEquipIds(int quality) =>
        [.. Equips.Values.Where(piece => piece.GetQuality() == quality).Select(piece => piece.id)];

    /// <summary>Melts the picked pieces and shows what they gave.</summary>
    public void SellPickEquip()
    {
        long money = 0;
        List<Reward> tokens = [];
        for (int i = 0; i < equipS.Count; i++)
        {
            if (!equipS[i].IsOn() || XEquipController_zj.SellEquip(equipS[i].GetId) is not { ret: 0 } sale) continue;
            money += sale.money;
            tokens.Add(new(XStaticTypeS.k_t_equip_daibi, $"{sale.pos}", "0", sale.token));
        }
        List<Reward> gains = [new(XStaticTypeS.k_t_money, "0", "0", money), .. Reward.Merge(tokens)];
        gains.RemoveAll(gain => gain.Count <= 0);
        if (gains.Count > 0) XGetAwardUi.Open(Reward.Join(gains), null);
    }

    /// <summary>With nothing picked, the button only leaves melt mode, and says so.</summary>
    void ShowPickCount()
    {
        int picks = 0;
        for (int i = 0; i < equipS.Count; i++)
            if (equipS[i].IsOn()) picks++;
        if (!shownPicks.Changed(picks)) return;
        ui.start_melt_text.Content = XLanguage.Fill(picks == 0 ? XGameTexts.k_melt_none : XGameTexts.k_melt_count, $"{picks}");
    }
}
