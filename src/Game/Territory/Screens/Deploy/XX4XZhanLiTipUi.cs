namespace Convoy.Game;

/// <summary>Warns that a march has fewer troops than its target.</summary>
public sealed class XX4XZhanLiTipUi : GameScreen<XX4XZhanLiTipUi, X4XZhanLiTipUi>
{
    Action? yes_cb, train_cb;

    /// <param name="train_cb">Runs before the lobby switches to its barracks tab.</param>
    public static Node Open(Action? yes_cb, Action? train_cb, Action? backCb)
    {
        var screen = Create(XGameConsts.k_4x_zhanli_tip, backCb);
        (screen.yes_cb, screen.train_cb) = (yes_cb, train_cb);
        return screen.Node;
    }

    protected override void Start()
    {
        Bind(ui.backBtn, Close);
        Bind(ui.okBtn, () => CloseAfter(yes_cb));
        Bind(ui.trainBtn, () => CloseAfter(() =>
        {
            train_cb?.Invoke();
            XMainUi.Show(XMainUi.junying);
        }));
    }
}
