namespace Convoy.Game;

/// <summary>The fragments of one quality in a troop box.</summary>
public sealed class StoreBoxBingAwardLvItemUi : Component
{
    public Image icon, frame;
    public Text text;
}
