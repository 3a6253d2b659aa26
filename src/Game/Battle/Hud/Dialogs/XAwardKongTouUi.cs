namespace Convoy.Game;

/// <summary>Announces that an air drop has arrived.</summary>
public sealed class XAwardKongTouUi : GameScreen<XAwardKongTouUi, AwardKongTouUi>
{
    public static Node Open(Action? back_cb) => Create(XGameConsts.k_award_kongtou_ui, back_cb).Node;

    protected override void Start() => Bind(ui.back_btn, CloseThenCallBack);
}
