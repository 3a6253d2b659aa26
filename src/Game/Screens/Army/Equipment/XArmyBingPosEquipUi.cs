namespace Convoy.Game;

/// <summary>One of a troop's equipment slots. A tap opens the piece in it; on an empty slot it is passed on.</summary>
public sealed class XArmyBingPosEquipUi : Component
{
    ArmyBingPosEquipUi? ui;
    string id = "", bingId = "", posText = "";
    int pos;
    Action? zhenronCb;
    Action<int, bool>? clickCb;
    LastShown<(string uid, int? lv, bool isLocked)> shown;

    /// <param name="id">The piece in the slot, or empty.</param>
    /// <param name="zhenronCb">Runs after the piece was taken off in its dialog.</param>
    /// <param name="clickCb">Runs for a tap on the empty slot, with its number.</param>
    public void Set(string id, string bingId, int pos, Action? zhenronCb, Action<int, bool>? clickCb)
    {
        if (ui == null)
        {
            ui = Node.Need<ArmyBingPosEquipUi>();
            XTouch.OnClick(ui.btn, OnClickBtn);
        }
        if (this.pos != pos) posText = $"{pos}";
        (this.id, this.bingId, this.pos, this.zhenronCb, this.clickCb) = (id, bingId, pos, zhenronCb, clickCb);
        ui.rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_bing_equip_null_pos, bingId, posText);

        var worn = EquipLook.Find(id);
        bool isLocked = XEquipController_zj.IsUnlockSlot(pos, bingId) != 0;
        if (!shown.Changed((id, worn?.piece.lv, isLocked))) return;
        ui.lockGo.Active = isLocked;
        ui.lockText.Content = XLanguage.Fill(XGameTexts.k_bing_lv_unlock, $"{XStaticMgr.instance.GetEquipPosTable(pos)?.unlock_lv}");
        ui.addGo.Active = worn is null;
        ui.equipGo.Active = worn is not null;
        if (worn is not var (piece, kind)) return;
        EquipLook.Show(kind, ui.icon, ui.quaity);
        ui.lvText.Content = ArmyTexts.ShortLevel(piece.lv);
    }

    public void OnClickBtn()
    {
        if (id != "") XArmyBingEquipInfoUi.Open(id, bingId, zhenronCb, null);
        else clickCb?.Invoke(pos, false);
    }
}
