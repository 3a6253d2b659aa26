using System.Numerics;

namespace Convoy.Game;

/// <summary>Passes the contacts of its object's collider on to callbacks that another component sets.</summary>
[Live]
public sealed class ColliderListener : Component
{
    /// <summary>With the other collider and the point of contact.</summary>
    public Action<Collider, Vector3>? MyCollisionEnter, MyTriggerEnter;

    public Action<Collider>? MyCollisionExit, MyTriggerStay, MyTriggerExit;
    public Collider? MyCollider;

    public static ColliderListener Listen(Collider collider) => collider.Node.GetOrAdd<ColliderListener>();

    /// <summary>For code that computes a solid contact itself: the engine reports only triggers.</summary>
    public void OnCollisionEnter(Collider other, ReadOnlySpan<Vector3> contacts) =>
        MyCollisionEnter?.Invoke(other, contacts.IsEmpty ? Vector3.NegativeInfinity : contacts[0]);

    public void OnCollisionExit(Collider other) => MyCollisionExit?.Invoke(other);

    protected override void Awake() => MyCollider = Node.Get<Collider>();
    protected override void OnTriggerEnter(Collider other) => MyTriggerEnter?.Invoke(other, other.NearestOnBounds(Node.Position));
    protected override void OnTriggerStay(Collider other) => MyTriggerStay?.Invoke(other);
    protected override void OnTriggerExit(Collider other) => MyTriggerExit?.Invoke(other);
}
