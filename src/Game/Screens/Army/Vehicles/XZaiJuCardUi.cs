/*
 * Shows whichever vehicle Set last gave it, so one card can serve several in turn. The army's list
 * calls Set again on each refresh: the badges are set on each call, while Show runs only when id,
 * level or cost differs. Taps read the id field, and so act on the vehicle now shown.
 */
namespace Convoy.Game;

/// <summary>A vehicle's card in the army's list, from which it can be raised.</summary>
public sealed class XZaiJuCardUi : Component
{
    ZaiJuCardUi ui;
    string id = "";
    Action<string>? clickCb;
    LastShown<(string id, int? lv, LevelCost? cost)> shown;

    /// <param name="clickCb">Is given the id of the card that was tapped.</param>
    public void Set(string id, Action<string>? clickCb)
    {
        (this.id, this.clickCb) = (id, clickCb);
        if (XStaticMgr.instance.GetZaiJuTable(id) is not { } row) return;
        // A record with isunlock 0 counts as not owned, so the card is drawn locked.
        var vehicle = XDataMgr.instance.GetZaiju(id) is { isunlock: > 0 } owned ? owned : null;
        ui.rp_point.Active = XRedPoint.instance.IsRed(XRedPoint.k_zaiju_card, id);
        ui.lvupGo.Active = XRedPoint.instance.IsRed(XRedPoint.k_zaiju_card_lvup, id) || XZaijuController.actionCheckLvUp(id).is_ok == 1;
        ui.suipianGo.Active = !ui.lvupGo.Active;
        var cost = LevelCost.Of(XComLvUpUi.k_zaiju, id);
        // Unlike the page's key, this one leaves out whether money is lacking, because the price
        // here is drawn from the amount alone.
        if (shown.Changed((id, vehicle?.lv, cost))) Show(vehicle, row, cost);
    }

    protected override void Awake()
    {
        ui = Node.Need<ZaiJuCardUi>();
        XTouch.OnClick(ui.btn, OnClickBtn);
        XTouch.OnClick(ui.lvupBtn, OnClickLvUp);
    }

    void Show(XZaiju? vehicle, SZaiJuTable row, LevelCost? next)
    {
        Node.Name = $"vehicle_{id}";
        XUIManager.ShowIcon(ui.icon, row.icon_big);
        XUIManager.ShowIcon(ui.suipianicon, XGameConsts.k_big_award + row.name);
        QualityFrames.Show(ui.frame, vehicle is null ? 0 : row.quality);
        UIGray.Set(ui.icon.Node, vehicle is null);
        ui.unlockGo.Active = vehicle is not null;
        ui.lockGo.Active = vehicle is null;
        ui.lockText.Content = ArmyTexts.UnlockPoint(row.unlock_chapter, row.unlock_stage, '\n');
        // The level and upgrade widgets lie in unlockGo, now off, so a locked card can stop here.
        if (vehicle is null) return;

        ui.lvText.Content = $"{XLanguage.GetText(row.name)}\n{ArmyTexts.Level(vehicle.lv)}";
        ui.maxlvGo.Active = next is null;
        ui.nomaxlvGo.Active = next is not null;
        if (next is not { } cost) return;
        (ui.suipianBmp.Content, ui.suipianSlider.Fill) = (cost.Progress, cost.Share);
        ui.lvupBmp.Content = RewardLook.CountText(cost.Money);
    }

    void OnClickLvUp() => ArmyActions.AskLvUp(XComLvUpUi.k_zaiju, id);

    void OnClickBtn()
    {
        clickCb?.Invoke(id);
        XRedPoint.instance.ClickNewZaijuCard(id);
    }
}
