namespace Convoy.Game;

/// <summary>Widgets of the end of a PvP season.</summary>
public sealed class PvpSaiJiUi : Component
{
    public Node oldSaiji, newSaiji;
    public Image oldTitleImg, newTitleImg;
    public Text oldTitleText, newTitleText;
    public Button backBtn, nextBtn;
}
