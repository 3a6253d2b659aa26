namespace Convoy.Game;

/// <summary>Handle of an open overlay. While any is open, all touch is banned.</summary>
public sealed class XLoadingUiBase
{
    XLoadingUiAlpha? alpha;
    Node? alpha_go;

    internal XLoadingUiBase(XLoadingUiAlpha alpha)
    {
        (this.alpha, alpha_go) = (alpha, alpha.Node);
        XLoadingMgr.Instance.OnLoadingOn(this);
    }

    /// <summary>Names the opener, for debugging.</summary>
    public string flag
    {
        set { if (alpha != null) alpha.flag = value; }
    }

    public void Close()
    {
        if (alpha_go != null) alpha_go.DestroyNow();
        alpha = null;
        alpha_go = null;
        XLoadingMgr.Instance.OnLoadingOff(this, false);
    }
}
