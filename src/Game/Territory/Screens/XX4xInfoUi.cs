namespace Convoy.Game;

/// <summary>Explains the territory map. All of its content is in the template.</summary>
public sealed class XX4xInfoUi : GameScreen<XX4xInfoUi, X4xInfoUi>
{
    public static Node Open(Action? backCb) => Create(XGameConsts.k_4x_info_ui, backCb).Node;

    protected override void Start() => Bind(ui.ok_btn, CloseThenCallBack, XGameConsts.k_small_clcik);
}
