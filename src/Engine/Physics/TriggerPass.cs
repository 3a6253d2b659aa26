/*
 * Keeps the contacts of two successive passes and turns their difference into callbacks on the
 * components of both nodes. Run swaps the two lists, Find refills the current one from the
 * colliders that are on, and Compare marks continuing contacts and gathers the ended ones.
 * Dispatch then serves the trigger's node before the solid's. The lists are static, so contacts
 * carry over between calls of Run until Reset empties them.
 */
namespace Convoy.Engine;

/// <summary>
/// Once a frame, finds the trigger contacts that began, continue or ended. All contacts are found before the first callback runs. Exits
/// are reported first, then enters, then stays; each in the creation order of the triggers, then of the solid colliders.
/// </summary>
static class TriggerPass
{
    enum Kind { Exit, Enter, Stay }

    static List<Contact> now = [], before = [];
    static readonly List<Contact> ended = [];
    static readonly List<Body> triggers = [], solids = [];
    static readonly List<Component> listeners = [];

    /// <summary>
    /// The swap must precede Find, which clears the list it fills; otherwise the contacts to
    /// compare with would be lost.
    /// </summary>
    public static void Run()
    {
        (now, before) = (before, now);
        Find();
        Compare();
        for (int i = 0; i < ended.Count; i++) Dispatch(ended[i], Kind.Exit);
        for (int i = 0; i < now.Count; i++)
            if (!now[i].IsOngoing) Dispatch(now[i], Kind.Enter);
        for (int i = 0; i < now.Count; i++)
            if (now[i].IsOngoing) Dispatch(now[i], Kind.Stay);
    }

    public static void Reset()
    {
        Colliders.Reset();
        now.Clear();
        before.Clear();
        ended.Clear();
        triggers.Clear();
        solids.Clear();
        listeners.Clear();
    }

    /// <summary>
    /// Pairs triggers only with solids, so two triggers never make a contact.
    /// </summary>
    static void Find()
    {
        triggers.Clear();
        solids.Clear();
        var boxes = Colliders.Boxes;
        for (int i = 0; i < boxes.Length; i++)
        {
            var collider = Colliders.At(i);
            if (collider.IsOn) (collider.IsTrigger ? triggers : solids).Add(new Body(collider, boxes[i]));
        }

        now.Clear();
        for (int i = 0; i < triggers.Count; i++)
        {
            var trigger = triggers[i];
            for (int j = 0; j < solids.Count; j++)
            {
                var solid = solids[j];
                // The box test comes first, so parts are compared only when the boxes overlap. A
                // contact starts as not ongoing until Compare matches it.
                if (trigger.Box.Overlaps(solid.Box) && Meet(trigger.Collider, solid.Collider))
                    now.Add(new Contact(trigger.Collider, trigger.Collider.Generation, solid.Collider, solid.Collider.Generation, false));
            }
        }
    }

    /// <summary>An object does not trigger itself.</summary>
    static bool Meet(Collider trigger, Collider solid)
    {
        if (ReferenceEquals(trigger.Node, solid.Node)) return false;
        for (int i = 0; i < trigger.PartCount; i++)
            for (int j = 0; j < solid.PartCount; j++)
                if (Overlap.Test(trigger.Part(i), solid.Part(j))) return true;
        return false;
    }

    /// <summary>Both lists are sorted alike, so one merge pass finds the ended and the continuing contacts.</summary>
    static void Compare()
    {
        ended.Clear();
        // With P, R before and Q, R now, in sort order, P goes to ended, Q stays new and R is
        // matched.
        int i = 0;
        for (int j = 0; j < now.Count; j++)
        {
            var contact = now[j];
            while (i < before.Count && before[i].IsBefore(contact)) ended.Add(before[i++]);
            if (i == before.Count || contact.IsBefore(before[i])) continue;
            // Neither sorts before the other, so this is the same pair. If a generation changed,
            // it gets a new enter, without an exit.
            now[j] = contact with { IsOngoing = contact.SameGenerations(before[i]) };
            i++;
        }
        while (i < before.Count) ended.Add(before[i++]);
    }

    static void Dispatch(in Contact contact, Kind kind)
    {
        // Checked per contact, because callbacks of earlier contacts have run since Find.
        if (!contact.Holds) return;
        Dispatch(contact.Trigger.Node, contact.Solid, kind);
        Dispatch(contact.Solid.Node, contact.Trigger, kind);
    }

    static void Dispatch(Node node, Collider other, Kind kind)
    {
        // Listeners are collected before any is called, so a callback that changes the node's
        // components cannot shift this loop.
        listeners.Clear();
        for (int i = 0; i < node.Components.Count; i++)
            if ((node.Components[i].Callbacks & CallbackSet.Trigger) != 0) listeners.Add(node.Components[i]);
        for (int i = 0; i < listeners.Count; i++)
        {
            var listener = listeners[i];
            if (!listener.IsOn || other == null) continue;          // the previous callback may have destroyed either
            try
            {
                // An exception is logged per listener, and the remaining ones are still called.
                if (kind == Kind.Exit) listener.OnTriggerExit(other);
                else if (kind == Kind.Enter) listener.OnTriggerEnter(other);
                else listener.OnTriggerStay(other);
            }
            catch (Exception fault) { Log.Error(listener.ToString(), fault); }
        }
    }

    readonly record struct Body(Collider Collider, Colliders.Box Box);
}
