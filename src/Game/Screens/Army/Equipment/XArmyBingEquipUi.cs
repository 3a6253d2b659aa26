namespace Convoy.Game;

/// <summary>One piece in the list of equipment. A tap opens it, or picks it in melt mode unless a troop wears it.</summary>
public sealed class XArmyBingEquipUi : Component
{
    ArmyBingEquipUi ui;
    XEquip? xequip;
    Action? zhnenrongCb;
    bool isPicking;
    LastShown<(int lv, string wearer)> shown;

    public string GetId => xequip?.id ?? "";
    public string EquipId => xequip?.equip_id ?? "";

    bool CanBePicked => isPicking && xequip is { bing_id: "" };

    public Button GetButton() => ui.btn;

    /// <summary>Whether the piece is picked for melting; never for one that is worn.</summary>
    public new bool IsOn() => CanBePicked && ui.pick_tog.On;

    public void OnPickOnShow(bool ison) => ui.pick_tog.On = ison && CanBePicked;

    public void OnPickTogShow(bool isshow)
    {
        isPicking = isshow;
        Update();
    }

    /// <summary>Nothing to do: the picks are read when the player melts.</summary>
    public void OnClickSellPick(bool ison) { }

    /// <param name="zhnenrongCb">Runs after the piece was put on or taken off in its dialog.</param>
    /// <param name="cb">Runs at once.</param>
    public void SetId(string id, Action? zhnenrongCb, Action? cb = null)
    {
        this.zhnenrongCb = zhnenrongCb;
        var found = EquipLook.Find(id);
        xequip = found?.piece;
        Node.Active = found is not null;
        if (found is var (_, kind)) EquipLook.Show(kind, ui.icon, ui.quality);
        Update();
        cb?.Invoke();
    }

    protected override void Awake()
    {
        ui = Node.Need<ArmyBingEquipUi>();
        XTouch.OnClick(ui.btn, () =>
        {
            XRedPoint.instance.ClickNewBingEquip(GetId);
            XArmyBingEquipInfoUi.Open(GetId, XArmyBingUi.self.Alive()?.cur_bing_id ?? "", zhnenrongCb, null);
        });
    }

    protected override void Update()
    {
        if (xequip is null) return;
        ArmyBadges.Show(ui.rp, XRedPoint.k_bing_equip, ui.rplvup, XRedPoint.k_bing_equiplvup, xequip.id);
        ui.pick_tog.Node.Active = CanBePicked;
        ui.btn.Node.Active = !CanBePicked;
        if (!shown.Changed((xequip.lv, xequip.bing_id))) return;
        ui.lv_text.Content = ArmyTexts.ShortLevel(xequip.lv);
        ui.wearer_go.Active = xequip.bing_id != "";
        XUIManager.ShowIcon(ui.bing_icon, XStaticMgr.instance.GetSbingzhongTable(xequip.bing_id)?.medium_icon ?? "");
    }
}
