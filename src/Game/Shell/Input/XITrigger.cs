namespace Convoy.Game;

/// <summary>Forwards a trigger's contacts to handlers, passing the other collider.</summary>
public sealed class XITrigger : Component
{
    public Action<Collider>? TriggerEnter, TriggerStay, TriggerExit;

    protected override void OnTriggerEnter(Collider other) => TriggerEnter?.Invoke(other);
    protected override void OnTriggerStay(Collider other) => TriggerStay?.Invoke(other);
    protected override void OnTriggerExit(Collider other) => TriggerExit?.Invoke(other);
}
