namespace Convoy.Game;

/// <summary>
/// The logic of a screen, added to a copy of its template. A screen's static <c>Open</c> calls <see cref="Create"/> and stores
/// its arguments; <c>Start</c> then binds the buttons and fills the widgets.
/// </summary>
/// <typeparam name="TUi">The view holder on the template's root.</typeparam>
public abstract class GameScreen<TSelf, TUi> : Component where TSelf : GameScreen<TSelf, TUi>, new() where TUi : Component
{
    protected Action? back_cb;

    /// <summary>The screen that was opened last; null once it is closed.</summary>
    public static TSelf? self { get; private set; }

    public TUi ui { get; private set; }

    /// <summary>Closed in this frame, though its objects exist until the frame ends.</summary>
    protected bool IsClosed { get; private set; }

    protected static TSelf Create(string template, Action? back_cb = null)
    {
        var root = XTools.Clone(template) ?? throw new InvalidOperationException($"there is no template '{template}'");
        var screen = root.Add<TSelf>();
        screen.back_cb = back_cb;
        return screen;
    }

    protected override void Awake()
    {
        self = (TSelf)this;
        ui = Node.Need<TUi>();
    }

    protected override void OnDestroy()
    {
        if (self == this) self = null;
    }

    /// <summary>Runs the back callback, then destroys the screen. Only the first request to close counts.</summary>
    public void Close() => CloseAfter(back_cb);

    /// <summary>Closes, running the given callback (which may be null) instead of the back callback.</summary>
    protected void CloseAfter(Action? callback)
    {
        if (IsClosed) return;
        IsClosed = true;
        try { callback?.Invoke(); }
        finally { Node.Destroy(); }
    }

    /// <summary>Destroys the screen, then runs the back callback.</summary>
    protected void CloseThenCallBack()
    {
        if (IsClosed) return;
        CloseAfter(null);
        back_cb?.Invoke();
    }

    /// <summary>Binds a button. It does nothing once the screen is closed.</summary>
    /// <param name="sound">Such as <see cref="XGameConsts.k_small_clcik"/>, k_page or k_back; null for a silent button.</param>
    protected void Bind(Button button, Action onClick, string? sound = null) => XTouch.OnClick(button, () =>
    {
        if (IsClosed) return;
        if (sound is not null) XUIManager.PlaySound(sound);
        onClick();
    });
}
