namespace Convoy.Game;

/// <summary>Makes an object of the scene clickable through its collider.</summary>
public sealed class XIPointForCollider : Component
{
    public Action? OnClick;
    public Collider? myCollider;

    protected override void Start()
    {
        myCollider = Node.Get<Collider>();
        XIPointForColliderMgr.instance.Add(this);
    }

    protected override void OnDestroy()
    {
        var manager = XIPointForColliderMgr.instanceNoCreate;
        if (manager != null) manager.Remove(this);
    }
}
