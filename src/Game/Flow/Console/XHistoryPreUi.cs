namespace Convoy.Game;

/// <summary>An earlier command in the console's history box.</summary>
public sealed class XHistoryPreUi : Component
{
    public Action? del_cb, click_cb;

    protected override void Awake()
    {
        var ui = Node.Need<HistoryPreUi>();
        ui.del_button.Clicked += () => del_cb?.Invoke();
        ui.this_btn.Clicked += () => click_cb?.Invoke();
    }
}
