using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// Makes its object a pop-up: it animates in, blocks all touch until it is open, and is registered by its name from then on.
/// </summary>
public sealed class XDialog : Component
{
    const float k_open_seconds = .3f, k_least_wait = .1f;

    public string dialog_name = "";

    /// <summary>Grows from nothing when it opens.</summary>
    public bool need_open_anim = true;

    /// <summary>Seconds until a pop-up without that animation counts as open.</summary>
    public float no_anim_loading_time;

    /// <summary>Takes part in <see cref="XDialogMgr"/>. Reset to true when the pop-up is created.</summary>
    public bool need_count = true;

    Tween? tween;
    XLoadingUiBase? loadAlpha;
    bool isOpen;

    protected override void Awake() => need_count = true;

    protected override void OnEnable()
    {
        if (isOpen) return;
        loadAlpha = XLoadingUiAlpha.Open(0, false);
        loadAlpha.flag = nameof(XDialog);
    }

    protected override void Start()
    {
        if (need_open_anim)
        {
            Node.LocalScale = Vector3.Zero;
            tween = Tween.Scale(Node, Vector3.One, k_open_seconds).With(Ease.OutBack).OnRealTime().OnDone(OnOpened);
        }
        else StartRoutine(Wait());                                  // not a delayed call: the start of a scene load drops those
    }

    IEnumerator<Wait> Wait()
    {
        yield return Engine.Wait.RealSeconds(MathF.Max(no_anim_loading_time, k_least_wait));
        OnOpened();
    }

    void OnOpened()
    {
        tween = null;
        isOpen = true;
        if (need_count) XDialogMgr.Instance.OnDialogOn(this);
        UnblockTouch();
    }

    /// <summary>Unblocks touch even if the pop-up is hidden or destroyed while it opens.</summary>
    protected override void OnDisable() => UnblockTouch();

    protected override void OnDestroy()
    {
        tween?.Kill();
        if (need_count) XDialogMgr.Instance.OnDialogOff(this);
        Resources.FreeUnused();
    }

    void UnblockTouch()
    {
        loadAlpha?.Close();
        loadAlpha = null;
    }
}
