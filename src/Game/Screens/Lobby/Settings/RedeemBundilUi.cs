namespace Convoy.Game;

/// <summary>Widgets of the gift-code pop-up.</summary>
public sealed class RedeemBundilUi : Component
{
    public Button okbtn, backbtn;
    public InputField inputField;
}
