namespace Convoy.Game;

/// <summary>Widgets of a title screen with an age notice ("shiling"). No screen uses them.</summary>
public sealed class StartUi : Component
{
    public Button start_btn, shiling_btn, set_btn, shiling_back_btn;
    public Text shiling_text;
    public Node shiling_bg;
}
