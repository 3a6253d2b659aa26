namespace Convoy.Game;

/// <summary>Widgets of an amount of a currency.</summary>
public sealed class ZiChanItemUi : Component
{
    public Image icon;
    public Text num_text;
}
