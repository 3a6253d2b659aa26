/*
 * Listen puts one listener on a collider's object, and repeated calls return that same one, so its
 * users share the callback fields: assigning replaces another user's callback, while += adds to
 * it. Trigger events arrive from the engine, but solid contacts only when other code calls the
 * collision methods.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A <see cref="ColliderListener"/> for flat scenes: its points of contact have only x and y.</summary>
[Live]
public sealed class ColliderListener2D : Component
{
    public Action<Collider, Vector2>? MyCollisionEnter2D, MyTriggerEnter2D;
    public Action<Collider>? MyCollisionExit2D, MyTriggerStay2D, MyTriggerExit2D;
    public Collider? MyCollider2D;

    public static ColliderListener2D Listen(Collider collider) => collider.Node.GetOrAdd<ColliderListener2D>();

    /// <inheritdoc cref="ColliderListener.OnCollisionEnter"/>
    public void OnCollisionEnter2D(Collider other, ReadOnlySpan<Vector2> contacts) =>
        MyCollisionEnter2D?.Invoke(other, contacts.IsEmpty ? Vector2.NegativeInfinity : contacts[0]);

    public void OnCollisionExit2D(Collider other) => MyCollisionExit2D?.Invoke(other);

    protected override void Awake() => MyCollider2D = Node.Get<Collider>();
    /// <summary>
    /// The point is the one on the other collider's bounds nearest to this object's position, with
    /// z dropped.
    /// </summary>
    protected override void OnTriggerEnter(Collider other) => MyTriggerEnter2D?.Invoke(other, other.NearestOnBounds(Node.Position).AsVector2());
    protected override void OnTriggerStay(Collider other) => MyTriggerStay2D?.Invoke(other);
    protected override void OnTriggerExit(Collider other) => MyTriggerExit2D?.Invoke(other);
}
