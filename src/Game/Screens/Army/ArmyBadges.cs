namespace Convoy.Game;

/// <summary>The two badges that share a corner of the army's tabs and cards.</summary>
public static class ArmyBadges
{
    /// <summary>The red dot for something new goes before the arrow for a level that can be paid.</summary>
    /// <param name="id">What both keys are asked about; empty where they need nothing.</param>
    public static void Show(Node red, string redKey, Node lvup, string lvupKey, string id)
    {
        red.Active = XRedPoint.instance.IsRed(redKey, id);
        lvup.Active = !red.Active && XRedPoint.instance.IsRed(lvupKey, id);
    }
}
