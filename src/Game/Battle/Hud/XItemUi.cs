namespace Convoy.Game;

/// <summary>The button of one kind of item in the battle's stock. The player clicks it, or drags the item out of it.</summary>
public sealed class XItemUi : Component
{
    ItemUi ui;
    Action? down_exit_cb, click_cb;

    SItemlvTable? sItemlv;

    /// <summary>Seconds of the cool-down that are left.</summary>
    float cur_cd;

    /// <summary>The button is pressed; the pointer has left it since.</summary>
    bool is_down, is_exit;

    int cur_item_num;
    LastShown<int> shownCount;

    public string id { get; private set; } = "";
    public int CuItemNum => cur_item_num;
    public bool iscd => cur_cd > 0;

    float cd_time => sItemlv?.cd_time ?? 0;

    public void Begin(SItemTable item, int n, Action down_exit_cb, Action click_cb)
    {
        ui = Node.Need<ItemUi>();
        (id, cur_item_num, this.down_exit_cb, this.click_cb) = (item.id, n, down_exit_cb, click_cb);
        sItemlv = XStaticMgr.instance.GetSItemlvTable(id, XDataMgr.instance.GetItem(id)?.lv ?? 1);
        XUIManager.ShowIcon(ui.icon_img, item.small_icon);
    }

    protected override void Start()
    {
        XTouch.OnDown(Node, _ => OnPointerDown());
        XTouch.OnUp(Node, _ => OnPointerUp());
        XTouch.OnClick(Node, _ => OnPointerClick());
        XTouch.OnEnter(Node, _ => OnPointerEnter());
        XTouch.OnExit(Node, _ => OnPointerExit());
    }

    protected override void Update()
    {
        // A vehicle's item goes with its vehicle, for the rest of the battle.
        if (XStaticIdS.k_zaiju_item_ids.Contains(id) && XGame.instance.Alive()?.GetTuJiCar() == null)
        {
            Node.Active = false;
            return;
        }
        if (shownCount.Changed(cur_item_num)) ui.num_text.Content = cur_item_num.ToString();
        RefrshCd();
        bool pressed = is_down && !iscd;
        ui.light_go.Active = pressed;
        if (!pressed || !is_exit) return;
        is_down = false;
        down_exit_cb?.Invoke();
    }

    /// <summary>No release arrives while the HUD is away, so a press would otherwise become a drag in the next section.</summary>
    protected override void OnDisable() => is_down = false;

    public void AddNum(int n) => cur_item_num += n;

    /// <summary>Starts the cool-down. The last item takes the button with it.</summary>
    public void UseItem()
    {
        cur_cd = cd_time;
        if (--cur_item_num <= 0) Node.Destroy();
    }

    void RefrshCd()
    {
        if (iscd) cur_cd -= Time.Delta;
        ui.mask_cd.Node.Active = iscd;
        if (iscd) ui.mask_cd.Fill = cur_cd / cd_time;
    }

    void OnPointerDown()
    {
        (is_down, is_exit) = (true, false);
        XGuideGame.instance.CloseRuan();
    }

    void OnPointerUp() => is_down = false;
    void OnPointerEnter() => is_exit = false;
    void OnPointerExit() => is_exit = true;

    void OnPointerClick()
    {
        if (iscd) return;
        is_down = false;
        click_cb?.Invoke();
    }
}
