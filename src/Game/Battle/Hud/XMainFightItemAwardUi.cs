namespace Convoy.Game;

/// <summary>Hands out a free item at fixed intervals. Once a section, an advert skips the wait.</summary>
public sealed class XMainFightItemAwardUi : Component
{
    const float k_interval = 10, k_fly_delay = .01f, k_fly_seconds = .25f;

    MainFightItemAwardUi ui;
    bool iscd;
    float curtimer;

    /// <summary>Adverts left in this section.</summary>
    int game_fly_award_num;

    /// <summary>Never set: the widget is reached through its HUD.</summary>
    public static XMainFightItemAwardUi? instance => null;

    /// <summary>The item on offer; empty while there is none.</summary>
    public string item_id { get; private set; } = "";

    /// <summary>Seconds between two free items.</summary>
    public float fight_radomn_item_dt { get; private set; }

    static XFightBaseUi Hud => XMainGame.instance.MainFightUi!;

    protected override void Awake()
    {
        ui = Node.Need<MainFightItemAwardUi>();
        ui.item_award_slider.Fill = 0;
        XTouch.OnClick(ui.item_btn, OnClickThis);
        ResetAdUseNum();
        fight_radomn_item_dt = XFightBaseUi.IsTutorial ? XShuZhi.k_guide_fight_radomn_item_dt : k_interval;
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_need_help)) fight_radomn_item_dt *= 1 + XShuZhi.k_zuobi_radomn_item_cd_per;
    }

    protected override void Start() => ResetAward();

    protected override void Update() => RefrshCD();

    void RefrshCD()
    {
        bool offered = item_id != "";
        ui.item_award.Active = offered;
        if (offered && iscd && !XMainGame.instance.GameIsOverOrIng)
        {
            curtimer += Time.Delta;
            if (curtimer >= fight_radomn_item_dt) HandOver();
        }
        ui.item_award_slider.Fill = curtimer / fight_radomn_item_dt;
    }

    /// <summary>Starts the wait again, for a new item.</summary>
    public void ResetAward()
    {
        ResetCD();
        RadomnItem();
    }

    public void ResetCD() => (iscd, curtimer) = (true, 0);
    public void ResetAdUseNum() => game_fly_award_num = XShuZhi.k_fight_ad_fly_award_num;
    public bool IsCanUseAd() => game_fly_award_num >= 1;
    public void UseAdItem() => game_fly_award_num--;

    /// <summary>Shortens the interval by a percentage.</summary>
    public void SetTimePer(float per) => fight_radomn_item_dt *= 1 - per / 100;

    /// <summary>The widget's title is fixed, so there is nothing to refresh.</summary>
    public void RefrshTitle() { }

    public void OnClickThis()
    {
        if (!IsCanUseAd())
        {
            XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_fight_fly_award_tips));
            return;
        }
        ui.item_btn.Interactable = iscd = false;
        XSdkHelper.GuangGaoReward(() =>
        {
            UseAdItem();
            HandOver();
            Resume();
        }, XSdkHelper.k_position_xunluo_fight_ramdon_item, XSdkHelper.k_position_type_fight_item, fail_cb: Resume, load_fail_cb: Resume);

        void Resume() => ui.item_btn.Interactable = iscd = true;
    }

    void HandOver()
    {
        FlyItem();
        ResetAward();
    }

    /// <summary>Locked items are offered too.</summary>
    void RadomnItem()
    {
        if (XFightBaseUi.IsTutorial) item_id = XStaticIdS.k_obj_id_item_daodan;
        else
        {
            string[] banned = [.. XStaticIdS.k_zaiju_item_ids, .. Hud.BannedItems];
            string[] ids = [.. XStaticMgr.instance.GetAllItemTable().Select(item => item.id).Except(banned)];
            if (ids.Length == 0) return;
            item_id = ids[XShaiZi.Range(0, ids.Length)];
        }
        ShowItem(ui.item_award_icon, item_id);
    }

    /// <summary>The item is in the stock at once. Its icon follows when a new button has found its place.</summary>
    void FlyItem()
    {
        string id = item_id;
        Hud.ActionAddItem(id, 1);
        this.Later(() =>
        {
            var icon = CreateFlyAward(id);
            Tween.Move(icon, Hud.GetItemTrans(id).Position, k_fly_seconds).With(Ease.Linear).OnDone(icon.Destroy);
        }, k_fly_delay);
    }

    Node CreateFlyAward(string id)
    {
        var icon = Cells.Add<Image>(ui.item_go, Node);
        icon.Node.Position = ui.item_award.Position;
        ShowItem(icon, id);
        return icon.Node;
    }

    static void ShowItem(Image icon, string id) => XUIManager.ShowIcon(icon, XStaticMgr.instance.GetSitemTable(id)?.small_icon ?? "");
}
