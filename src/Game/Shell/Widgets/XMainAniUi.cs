namespace Convoy.Game;

/// <summary>Slides a panel of the lobby or of a battle in and out. It starts hidden.</summary>
public sealed class XMainAniUi : Component
{
    /// <summary>Seconds of game time until a motion is over.</summary>
    public const float k_seconds = .33f;

    /// <summary>Of the panel. Set right after adding.</summary>
    public Animator ani;

    int later;
    bool isinit, isshow = true;

    /// <summary>At once.</summary>
    public void ShowThis(bool show)
    {
        if (!CheckShow(show)) return;
        if (show) Play(XGameConsts.k_ui_idle_ani);
        else ani.Node.Active = false;
    }

    /// <param name="cb">Runs at the end of the motion; not at all when there is nothing to do.</param>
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

    /// <summary>Notes the state that is asked for; false when it is the present one.</summary>
    public bool CheckShow(bool show)
    {
        if (isinit && isshow == show) return false;
        (isinit, isshow) = (true, show);
        XLater.Cancel(later);
        later = 0;
        return true;
    }

    /// <summary>A hidden panel comes up in the first pose of the motion, never for one frame in its last.</summary>
    void Play(string state)
    {
        ani.DefaultState = state;
        if (ani.Node.Active) ani.Play(state);
        else ani.Node.Active = true;
    }
}
