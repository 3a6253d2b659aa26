namespace Convoy.Game;

/// <summary>Widgets of the loading screen.</summary>
public sealed class LoadingUi : Component
{
    /// <summary>Its fill shows the loading progress.</summary>
    public Image slider;

    public Text slider_text;

    /// <summary>The game's name in each language.</summary>
    public Node title_cn, title_en;

    /// <summary>For sending the log; hidden, and bound to nothing.</summary>
    public Button ftp_btn;

    // The age rating: its button, and the panel with the platform's notice.
    public Node shiling, shiling_bg;
    public Button shiling_btn, shiling_back_btn;
    public Text shiling_text;
}
