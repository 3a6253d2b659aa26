/*
 * Runs the one vehicle slot of the line-up and the vehicle cards of the drawer. InitZaiJuCards
 * builds the slot, while CreateZaiJuCard adds one drawer card for an id from ItemZaiJuSort. Taps
 * go to XZaijuController, where a result of 0 means that the change was made, and OnCarChanged
 * then tells the camp. The tap handlers draw no vehicle themselves: UpdateZaiJuCardS and
 * UpdateShangZhenZaiJu compare the vehicle in the slot with the one drawn last and call
 * ShowVehicle when it differs.
 */
namespace Convoy.Game;

// The one vehicle of the line-up.
public sealed partial class XZhenRongUi
{
    const int k_vehicle_slot = 0;

    readonly List<ZhenRongZaiJuUi> all_zaijuitemS = [];
    ZhenRongZaiJuUi vehicleSlot;

    /// <summary>The vehicle in the slot when the slot and the drawer were drawn last.</summary>
    LastShown<XZaiju?> slotVehicle, drawerVehicle;

    public void OnCarChanged() => XGame.instance.Alive()?.UpdateZhenRong();

    /// <summary>
    /// Without a vehicle record the comparison with null is false, so the slot counts as locked. A
    /// count of 0 locks it as well, and a count of 1 opens it.
    /// </summary>
    static bool IsVehicleSlotUnlocked => k_vehicle_slot < Data.playerZaijuS?.shangzhen_zaiju_count;

    void InitZaiJuCards()
    {
        ui.no_vehicle_text.Content = ArmyTexts.Fill(XGameTexts.k_zhenrong_no_vehicle, XShuZhi.zr_zaiju_slot_lv_unlock);
        CreateShangZhenZaiJu();
    }

    void CreateShangZhenZaiJu()
    {
        vehicleSlot = Cells.Add<ZhenRongZaiJuUi>(ui.zaiju_item_go, ui.zaiju_trans);
        vehicleSlot.lock_text.Content = XShuZhi.zr_zaiju_slot_lv_unlock;
        Bind(vehicleSlot.btn, OnClickShangZhenZaiJuCard, XGameConsts.k_small_clcik);
        XGuide.instance.regClickKey("【布阵】载具空槽位", vehicleSlot.btn);
    }

    /// <summary>
    /// A vehicle without a table row has a null order and so comes first. The sort is stable, so
    /// equal orders keep the sequence of the player's record.
    /// </summary>
    static List<string> ItemZaiJuSort() =>
        [.. Data.playerZaijuS!.playerzaiju_s.OrderBy(id => XStaticMgr.instance.GetZaiJuTable(id)?.order)];

    void CreateZaiJuCard(string id)
    {
        var card = Cells.Add<ZhenRongZaiJuUi>(ui.zaiju_item_pick_go, ui.all_item_trans);
        card.Node.Name = $"vehicle_{id}";
        card.sid = id;
        card.Node.Add<XZhenRongZaiJuUi>().Begin(() => OnClickZaiJuItem(id), () => Describe(card.Node, false, id));
        all_zaijuitemS.Add(card);
        // The new card is still blank although the vehicle in the slot may be the same as before.
        // Without the reset UpdateZaiJuCardS would see no change and leave the card undrawn.
        drawerVehicle.Reset();
        if (id == XStaticIdS.k_obj_id_tuji_car) XGuide.instance.regClickKey("【布阵】可上阵-突击车", card.xIPoint);
    }

    void UpdateZaiJuCardS()
    {
        if (!drawerVehicle.Changed(Data.GetShangzhenZaiju(k_vehicle_slot))) return;
        foreach (var card in all_zaijuitemS)
        {
            if (Data.GetZaiju(card.sid) is not { } vehicle) continue;
            card.shangzhen_go.Active = vehicle.isShangZhen != 0;
            ShowVehicle(card, vehicle, isGrey: vehicle.isShangZhen != 0);
        }
    }

    void UpdateShangZhenZaiJu()
    {
        bool isUnlocked = IsVehicleSlotUnlocked;
        var vehicle = isUnlocked ? Data.GetShangzhenZaiju(k_vehicle_slot) : null;
        vehicleSlot.lock_go.Active = !isUnlocked;
        vehicleSlot.null_go.Active = isUnlocked && vehicle is null;
        vehicleSlot.zaiju_go.Active = vehicle is not null;
        vehicleSlot.rp_go.Active = XRedPoint.instance.IsRed(XRedPoint.k_zhenrong_zaiju_null, slotNames[k_vehicle_slot]);
        // Changed comes first so that an emptied slot is remembered too. Otherwise the same
        // vehicle, taken out and put back, would not count as a change.
        if (slotVehicle.Changed(vehicle) && vehicle is not null) ShowVehicle(vehicleSlot, vehicle, isGrey: false);
    }

    static void ShowVehicle(ZhenRongZaiJuUi card, XZaiju vehicle, bool isGrey)
    {
        if (XStaticMgr.instance.GetZaiJuTable(vehicle.sid) is not { } row) return;
        XUIManager.ShowIcon(card.icon, row.icon_big);
        XUIManager.ShowIcon(card.skill_icon, row.icon_jineng);
        QualityFrames.Show(card.frame, isGrey ? 0 : row.quality);
        card.name_text.Content = XLanguage.GetText(row.name);
        card.num_lv.Content = ArmyTexts.Level(vehicle.lv);
        string colour = isGrey ? XGameColors.k_zhenrong_shangzhen : XGameColors.k_zhenrong_zaiju_no_shangzhen;
        card.num_youtong.Content = ArmyTexts.Coloured(colour, $"{row.oil}");
        UIGray.Set(card.icon.Node, isGrey);
        UIGray.Set(card.youtong_go, isGrey);
    }

    void OnClickShangZhenZaiJuCard()
    {
        if (IsDrawerOpen(PICK_STATE.ZAIJU))
        {
            if (!IsVehicleSlotUnlocked)
            {
                TipLocked(XShuZhi.zr_zaiju_slot_lv_unlock);
                return;
            }
            // An empty slot, a removal and a refused removal all go on to rebuild the drawer
            // below; only a locked slot stops earlier.
            if (Data.GetShangzhenZaiju(k_vehicle_slot) is { } vehicle && XZaijuController.actionXieXia(vehicle.sid) == 0) OnCarChanged();
        }
        ShowPickItems(PICK_STATE.ZAIJU);
    }

    /// <summary>While the slot is taken, the controller refuses any other vehicle.</summary>
    void OnClickZaiJuItem(string sid)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        bool isPlaced = Data.GetShangzhenZaiju(k_vehicle_slot)?.sid == sid;
        // A tap on the placed vehicle takes it out, and a tap on another tries to place that one.
        // A result other than 0 leaves lights and camp untouched.
        if ((isPlaced ? XZaijuController.actionXieXia(k_vehicle_slot) : XZaijuController.actionShangZhen(sid, -1)) != 0) return;
        ReStartCardLight(isPlaced ? "" : sid);
        OnCarChanged();
    }
}
