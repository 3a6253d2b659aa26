namespace Convoy.Game;

/// <summary>Widgets of a currency on a result screen. The screens use <see cref="ZiChanItemUi"/> instead.</summary>
public sealed class JiesuanZiChanItemUi : Component
{
    public Text num_text;
    public Image icon;
}
