/*
 * Keeps registered points beside their colliders and polls XTouch in Update. A press stores the
 * point under the pointer in curXIpoint. A release looks again and runs OnClick only if both
 * agree.
 */
namespace Convoy.Game;

/// <summary>Detects clicks on objects of the scene: press and release on the same one, the release not over the UI.</summary>
public sealed class XIPointForColliderMgr : Component
{
    static XIPointForColliderMgr? self;

    /// <summary>
    /// Parallel to colliderS: equal indexes belong together, so both lists must change in step.
    /// </summary>
    readonly List<XIPointForCollider> xipointS = [];
    readonly List<Collider> colliderS = [];
    XIPointForCollider? curXIpoint;

    public static XIPointForColliderMgr instance => self == null ? self = XInstance.getInstance<XIPointForColliderMgr>(true)! : self;
    public static XIPointForColliderMgr? instanceNoCreate => self;

    public void Add(XIPointForCollider point)
    {
        // Without a collider there is nothing to hit; Remove later ignores such a point.
        if (point.myCollider == null) return;
        xipointS.Add(point);
        colliderS.Add(point.myCollider);
    }

    public void Remove(XIPointForCollider point)
    {
        int at = xipointS.IndexOf(point);
        if (at < 0) return;
        xipointS.RemoveAt(at);
        colliderS.RemoveAt(at);
    }

    protected override void Update()
    {
        if (XTouch.GetMouseButtonDown(false)) curXIpoint = UnderPointer();
        else if (XTouch.GetMouseButtonUp())
        {
            // Cleared before OnClick runs, so one press gives at most one click.
            var pressed = curXIpoint;
            curXIpoint = null;
            if (pressed != null && !XTouch.IsPointerOverUiObject() && UnderPointer() == pressed) pressed.OnClick?.Invoke();
        }
        else if (!Pointer.Held) curXIpoint = null;                  // no release comes while touch is banned
    }

    XIPointForCollider? UnderPointer()
    {
        var collider = XTouch.GetMousePositionCollider(colliderS);
        return collider == null ? null : xipointS[colliderS.IndexOf(collider)];
    }
}
