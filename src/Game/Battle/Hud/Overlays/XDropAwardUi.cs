using System.Numerics;

namespace Convoy.Game;

/// <summary>An item that hovers over the object that dropped it, and then flies into the HUD's item bar.</summary>
public sealed class XDropAwardUi : Component
{
    const float k_wait_seconds = 3, k_fly_seconds = .5f;

    DropAwardUi ui;
    Action? cb, clickcb;
    string prop_id = "";
    Node? target_trans;
    Vector3 lastPosition;
    float auto_close_time;
    int iT, iT2;
    bool isFlying;

    /// <param name="cb">Runs once when the pop-up closes, also when the battle ends first.</param>
    /// <param name="clickcb">Runs once when the item is taken.</param>
    /// <param name="auto_close_time">Seconds until it flies by itself; 0 or less waits for <see cref="ShowAniOver"/> and a tap.</param>
    public static XDropAwardUi Open(string prop_id, Node target, Action? cb, Action? clickcb, float auto_close_time)
    {
        var drop = XDropUiContainer.Add<XDropAwardUi>(XGameConsts.k_dropaward_ui);
        (drop.prop_id, drop.target_trans, drop.lastPosition) = (prop_id, target, target.Position);
        (drop.cb, drop.clickcb, drop.auto_close_time) = (cb, clickcb, auto_close_time);
        return drop;
    }

    protected override void Awake()
    {
        ui = Node.Need<DropAwardUi>();
        ui.btn.Node.Active = false;
    }

    protected override void Start()
    {
        if (XStaticMgr.instance.GetSitemTable(prop_id) is { } item)
        {
            XUIManager.ShowIcon(ui.icon, item.small_icon);
            ui.name_text.Content = XLanguage.GetText(item.name);
        }
        if (auto_close_time > 0) iT2 = this.Later(Take, auto_close_time);
        else XTouch.OnClick(ui.btn, Take);
        Follow();
    }

    protected override void Update()
    {
        if (XMainGame.instance.GameIsOverOrIng) OnClickBtn(false);
        else Follow();
    }

    /// <summary>The drop has landed: the player may tap it, or it is taken for him a little later.</summary>
    public void ShowAniOver()
    {
        if (this == null || isFlying) return;
        ui.btn.Node.Active = true;
        iT = this.Later(Take, k_wait_seconds);
    }

    public void OnClickBtn(bool isFly)
    {
        RunOnce(ref clickcb);
        XLater.Cancel(iT);
        XLater.Cancel(iT2);
        iT = iT2 = 0;
        ui.btn.Node.Active = false;
        if (isFly) FlyItem();
        else Close();
    }

    public void FlyItem()
    {
        isFlying = true;
        var hud = XMainGame.instance.MainFightUi;
        if (hud == null) Close();
        else Tween.Move(ui.big_trans, hud.GetItemTrans(prop_id).Position, k_fly_seconds).With(Ease.Linear).OnDone(Close);
    }

    public void Close()
    {
        Node.Destroy();
        RunOnce(ref cb);
    }

    void Take() => OnClickBtn(true);

    /// <summary>The object that dropped the item may be destroyed before the item is taken.</summary>
    void Follow()
    {
        if (isFlying) return;
        if (target_trans != null) lastPosition = target_trans.Position;
        ui.trans.LocalPosition = new Vector3(XTools.Get3DToUIPos(lastPosition), 0);
    }

    static void RunOnce(ref Action? callback)
    {
        var run = callback;
        callback = null;
        run?.Invoke();
    }
}
