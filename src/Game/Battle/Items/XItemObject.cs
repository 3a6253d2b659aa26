using System.Numerics;

namespace Convoy.Game;

/// <summary>The marker that the player drags over the field while he aims an item.</summary>
public class XItemObject : Component
{
    /// <summary>The marker's height above the ground.</summary>
    const float posY = .5f;

    /// <summary>What the pointer's ray met in this frame, nearest first.</summary>
    protected static readonly List<CastHit> hits = [];

    bool isShow;

    /// <summary>It has been placed at least once.</summary>
    public bool isInit { get; private set; }

    public bool IsShow() => isShow;

    public void ShowItem(bool isshow)
    {
        if (isshow == isShow) return;
        isShow = isshow;
        if (!isInit) FollowMove();
    }

    protected override void Awake() => Node.LocalScale = Vector3.Zero;

    protected override void Update()
    {
        if (XMainGame.instance.GameIsOverOrIng) return;
        FollowMove();
        Node.LocalScale = isInit && isShow ? Vector3.One : Vector3.Zero;
    }

    /// <summary>Whether the marker may move to where the pointer is; see <see cref="hits"/>.</summary>
    protected virtual bool MayFollow() => true;

    /// <summary>The nearest point at which the item may be used.</summary>
    protected virtual Vector3 CheckPos(Vector3 pos) =>
        pos with { X = Math.Clamp(pos.X, XGameConsts.item_edgeXmin, XGameConsts.item_edgeXmax) };

    void FollowMove()
    {
        if (!isShow || Camera.Main.Alive() is not { } camera) return;
        Casts.Line(camera.ScreenRay(XTouch.GetMousePosition()), hits);
        int ground = hits.FindIndex(static hit => hit.Collider.Node.Name == XGameConsts.k_plane_name);
        if (ground < 0 || !MayFollow()) return;
        Node.Position = CheckPos(hits[ground].Point with { Y = posY });
        isInit = true;
    }
}
