namespace Convoy.Engine;

/// <summary>A trigger and a solid collider that overlap. Their generations show whether either has been disabled since.</summary>
readonly record struct Contact(Collider Trigger, int TriggerStint, Collider Solid, int SolidStint, bool Lasts)
{
    /// <summary>Neither collider was disabled, or is about to be destroyed, since the contact was found.</summary>
    public bool Holds => Trigger.IsOn && Solid.IsOn && Trigger.Stint == TriggerStint && Solid.Stint == SolidStint;

    public bool SameStints(in Contact other) => TriggerStint == other.TriggerStint && SolidStint == other.SolidStint;

    public bool IsBefore(in Contact other) =>
        Trigger.Serial != other.Trigger.Serial ? Trigger.Serial < other.Trigger.Serial : Solid.Serial < other.Solid.Serial;
}
