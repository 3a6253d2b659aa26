namespace Convoy.Game;

/// <summary>A card with one kind of a patrol's earnings. A long press shows its name.</summary>
public sealed class XunLuoItemUi : Component
{
    public Image item_icon;
    public Text item_text;

    /// <summary>The touch area.</summary>
    public Image item_btn;

    // The bubble.
    public Node item_desc;
    public Text item_desc_text;

    public static XunLuoItemUi Add(Node template, Node parent)
    {
        var card = Cells.Add<XunLuoItemUi>(template, parent);
        DescBubble.HideOnPress(card.item_btn.Node, card.item_desc).Press_cb = () => card.item_desc.Active = true;
        return card;
    }

    public void Show(PatrolGain gain)
    {
        XUIManager.ShowIcon(item_icon, gain.Icon);
        item_btn.Panel = RewardLook.Frame(gain.Rarity);
        item_text.Content = gain.Amount;
        item_desc_text.Content = gain.Name;
    }
}
