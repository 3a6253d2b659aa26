/*
 * Brings up the army pages and the line-up screen in a chosen state. Most previews build on a
 * shorter one: it runs first, and the next adds a tap, a press or a dialog, so a change in Army,
 * TroopPage or LineUp reaches all that start from it. Data is changed in XDataMgr or through the
 * controllers, while Hand taps controls by name and waits for the screen to settle.
 */
namespace Convoy.Previews;

public static class ArmyPreviews
{
    /// <summary>
    /// Shared, so that the pieces are put on the same troop whose page is opened.
    /// </summary>
    const string troop = XStaticIdS.k_obj_id_fangbao_man;

    [Preview]
    public static void Army()
    {
        XMainUi.Show(XMainUi.bingzhong);
        Hand.Wait(.3f);
    }

    /// <summary>With fragments and blueprints to spend, and a troop that waits to be recruited.</summary>
    [Preview]
    public static void ArmyWithFragments()
    {
        var data = XDataMgr.instance;
        // Takes the troops at indexes 0, 2, 4 and so on, which leaves the ones between with the
        // fragments they had.
        foreach (string id in data.playerBingS!.playerbing_s.Where((_, i) => i % 2 == 0)) XBingController.actionSuipian(id, 400, true);
        foreach (string id in data.playerZaijuS!.playerzaiju_s) XZaijuController.actionSuiPian(id, 400);
        XItemController.actionSuipian(400, true);
        // Unlocked but not activated, unlike troop 101 in LineUpTroopInfo, so the troop is left
        // waiting.
        XBingController.actionUnlock(XStaticIdS.k_obj_id_yuanlao_man);
        XBingController.actionSuipian(XStaticIdS.k_obj_id_yuanlao_man, 10, true);
        Army();
    }

    /// <summary>The troop wears a piece in each slot that is open, if the player has any.</summary>
    [Preview]
    public static void TroopPage()
    {
        // The division drops the remainder: positions 0 to 2 ask for quality 2, positions 3 to 5
        // for quality 3. For position 4 that is 2 + 1 = 3.
        foreach (var piece in XDataMgr.instance.equip!.equips.Values.Where(piece => piece.GetQuality() == 2 + piece.GetPos() / 3))
            XEquipController_zj.ShangZhenEquip(piece.id, troop, piece.GetPos());
        XTalentController.actionUnlockTalent($"{troop}_1");
        Army();
        // self is used without a null check, so Army has to show the page first.
        XArmyBingUi.self!.OpenBing(troop);
        Hand.Wait(.3f);
    }

    [Preview]
    public static void TroopEquipment()
    {
        TroopPage();
        Hand.Tap("equip_tog");
    }

    [Preview]
    public static void MeltEquipment()
    {
        TroopEquipment();
        Hand.Tap("quick_melt_btn");
        Hand.Tap("euqip_quality3");
    }

    [Preview]
    public static void EquipmentDialog()
    {
        TroopEquipment();
        XEquipController_zj.actionAddEquip("e33");
        // The last key is taken as the uid of the piece just added, so this has to follow
        // actionAddEquip directly.
        string uid = XDataMgr.instance.equip!.equips.Keys.Last();
        XEquipController_zj.ShangZhenEquip(uid, troop, 3);
        XEquipController_zj.actionEquipPosToken(25, 3);
        // Repeats until a call returns a ret other than 0. The body is empty, so the loop ends
        // only when EquipLvUp refuses.
        while (XEquipController_zj.EquipLvUp(uid).ret == 0) { }
        XArmyBingEquipInfoUi.Open(uid, troop, null, null);
        Hand.Wait(.5f);
    }

    [Preview]
    public static void EquipmentReset()
    {
        EquipmentDialog();
        Hand.Tap("resetBtn");
    }

    [Preview]
    public static void TroopLevelUp()
    {
        TroopPage();
        XComLvUpUi.Open(XComLvUpUi.k_bing, XStaticIdS.k_obj_id_yiliao_man, null, null);
    }

    [Preview] public static void ItemLevelUp() => XComLvUpUi.Open(XComLvUpUi.k_item, XStaticIdS.k_obj_id_item_daodan, null, null);

    [Preview]
    public static void LevelUpTopUp()
    {
        ArmyWithFragments();
        // Fragments are plentiful by now, so taking the money away leaves that as the thing to top
        // up.
        XDataMgr.instance.player!.money = 0;
        // ArmyWithFragments serves every second troop, so this one is given its 400 by id,
        // whatever its index.
        XBingController.actionSuipian(XStaticIdS.k_obj_id_bu_man, 400, true);
        ArmyActions.AskLvUp(XComLvUpUi.k_bing, XStaticIdS.k_obj_id_bu_man);
    }

    [Preview]
    public static void ArmyItems()
    {
        Army();
        Hand.Tap("item_tog");
    }

    [Preview]
    public static void ItemPage()
    {
        ArmyItems();
        Hand.Tap("item_i6/btn");
    }

    [Preview]
    public static void ArmyVehicles()
    {
        Army();
        Hand.Tap("aehicle_tog");
    }

    [Preview]
    public static void VehiclePage()
    {
        ArmyVehicles();
        Hand.Tap("vehicle_25/btn");
    }

    [Preview] public static void TroopReveal() => XBingZhongHeChengUi.Open(XStaticIdS.k_obj_id_swat_man, null);
    [Preview] public static void BigTroopPage() => XBigBingZhongUi.Open(null);
    [Preview] public static void BigItemPage() => XBigPropUi.Open(null);

    [Preview]
    public static void LineUp()
    {
        // The button belongs to the start tab, so no page is opened before the tap.
        Hand.Wait(.5f);
        Hand.Tap("buzhen_btn");
        Hand.Wait(.5f);
    }

    [Preview]
    public static void LineUpDrawer()
    {
        LineUp();
        Hand.Tap("slot_0");
    }

    [Preview]
    public static void LineUpTroopInfo()
    {
        // Done before the drawer opens, so that troop_101 is there to be pressed.
        XBingController.actionUnlock("101");
        XBingController.actionActivate("101", isForce: true);
        LineUpDrawer();
        // Held for .6 seconds before the release, which makes it a long press and not a tap.
        Hand.Press(UiLocator.PressPoint("troop_101"));
        Hand.Wait(.6f);
        Hand.Release();
    }

    [Preview]
    public static void LineUpVehicles()
    {
        LineUp();
        Hand.Tap("zaiju_item_go");
    }
}
