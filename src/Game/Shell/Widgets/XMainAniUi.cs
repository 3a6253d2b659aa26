namespace Convoy.Game;

/// <summary>Slides a panel of the lobby or of a battle in and out. It starts hidden.</summary>
public sealed class XMainAniUi : Component
{
    /// <summary>The animation's length in seconds of game time.</summary>
    public const float k_seconds = .33f;

    /// <summary>The panel's animator. Set it right after adding the component.</summary>
    public Animator ani;

    int later;
    bool isinit, isshow = true;

    /// <summary>Shows or hides the panel without animation.</summary>
    public void ShowThis(bool show)
    {
        if (!CheckShow(show)) return;
        if (show) Play(XGameConsts.k_ui_idle_ani);
        else ani.Node.Active = false;
    }

    /// <param name="cb">Runs at the end of the animation; not at all when there is nothing to do.</param>
    public void ShowAni(bool show, Action? cb)
    {
        if (!CheckShow(show)) return;
        Play(show ? XGameConsts.k_ui_enter_ani : XGameConsts.k_ui_quit_ani);
        later = this.Later(() =>
        {
            if (!show) ani.Node.Active = false;
            cb?.Invoke();
        }, k_seconds);
    }

    protected override void Start()
    {
        if (!isinit) ShowThis(false);
    }

    protected override void OnDestroy() => XLater.Cancel(later);

    /// <summary>Records the requested state; false when it is already the current one.</summary>
    public bool CheckShow(bool show)
    {
        if (isinit && isshow == show) return false;
        (isinit, isshow) = (true, show);
        XLater.Cancel(later);
        later = 0;
        return true;
    }

    /// <summary>Shows a hidden panel in the animation's first pose, so that its last pose does not flash for a frame.</summary>
    void Play(string state)
    {
        ani.DefaultState = state;
        if (ani.Node.Active) ani.Play(state);
        else ani.Node.Active = true;
    }
}
