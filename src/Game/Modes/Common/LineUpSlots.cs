namespace Convoy.Game;

/// <summary>The four slot cards of a mode's line-up, on its match screen and in the picker. They are named slot_0 to slot_3.</summary>
public sealed class LineUpSlots
{
    readonly ModeLineUp lineUp;
    readonly List<LineUpCard> cards = [];

    /// <param name="onTap">Gets the number of the slot, after the click sound.</param>
    public LineUpSlots(ModeLineUp lineUp, Node template, Node parent, Action<int> onTap)
    {
        this.lineUp = lineUp;
        foreach (int slot in Enumerable.Range(0, ModeLineUp.k_slots))
        {
            var card = LineUpCard.AddSlot(template, parent, () => onTap(slot));
            card.Node.Name = $"slot_{slot}";
            cards.Add(card);
        }
        Show();
    }

    public LineUpCard this[int slot] => cards[slot];

    /// <summary>Reads the line-up again. That allocates, so call it after a change and not in every frame.</summary>
    /// <param name="flyFrom">The card from which a new troop flies in.</param>
    public void Show(Node? flyFrom = null)
    {
        var troops = lineUp.Troops();
        for (int slot = 0; slot < cards.Count; slot++)
        {
            cards[slot].ShowInSlot(troops.TryGetValue(slot, out string? id) ? XDataMgr.instance.GetBing(id) : null, flyFrom);
            cards[slot].ui.rp_go.Active = XRedPoint.instance.IsRed(lineUp.EmptySlotBadge, $"{slot}");
        }
    }
}
