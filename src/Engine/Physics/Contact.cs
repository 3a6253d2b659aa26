namespace Convoy.Engine;

/// <summary>A trigger and a solid collider that overlap. Their generations show whether either has been disabled since.</summary>
readonly record struct Contact(Collider Trigger, int TriggerGeneration, Collider Solid, int SolidGeneration, bool IsOngoing)
{
    /// <summary>Neither collider was disabled, or is about to be destroyed, since the contact was found.</summary>
    public bool Holds => Trigger.IsOn && Solid.IsOn && Trigger.Generation == TriggerGeneration && Solid.Generation == SolidGeneration;

    public bool SameGenerations(in Contact other) => TriggerGeneration == other.TriggerGeneration && SolidGeneration == other.SolidGeneration;

    public bool IsBefore(in Contact other) =>
        Trigger.Serial != other.Trigger.Serial ? Trigger.Serial < other.Trigger.Serial : Solid.Serial < other.Solid.Serial;
}
