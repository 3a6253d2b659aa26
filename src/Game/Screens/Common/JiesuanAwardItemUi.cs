namespace Convoy.Game;

/// <summary>A reward card. Its template is XUIs/common/reward_card; <see cref="RewardCards"/> reveals a row of them.</summary>
public sealed class JiesuanAwardItemUi : Component
{
    public Image icon, icon_light;

    /// <summary>The frame behind the icon.</summary>
    public Image bg_icon;

    /// <summary>The block with count and name.</summary>
    public Node award_info;
    public Text num_text, name_text;

    /// <summary>Further layers of the light; they are children of <see cref="icon_light"/>.</summary>
    public Image[] biglighS = [];

    public Image? quality_icon;
    public Node? quality_Go;

    /// <summary>Fills the card. The arguments that are given replace what the reward would show by itself.</summary>
    /// <param name="nameQuality">Chooses the colour of the name; -1 for white.</param>
    public void Show(AwardData award, string? iconPath = null, string? lightPath = null, int? nameQuality = null)
    {
        XUIManager.ShowIcon(icon, iconPath ?? award.reward_sp);
        bg_icon.Panel = RewardLook.Frame(award);
        num_text.Content = RewardLook.CountText(award);
        name_text.Content = RewardLook.Coloured(RewardLook.Name(award), nameQuality ?? RewardLook.Quality(award));
        if (quality_Go != null) quality_Go.Active = false;

        lightPath ??= RewardLook.Light(award);
        if (lightPath == "") return;
        XUIManager.ShowIcon(icon_light, lightPath);
        for (int i = 0; i < biglighS.Length; i++) XUIManager.ShowIcon(biglighS[i], $"{lightPath}_{i + 1}");
    }

    /// <summary>Leaves only icon and frame, until <see cref="RewardCards.LightUp"/> brings the rest.</summary>
    public void Dim() => icon_light.Node.Active = award_info.Active = false;
}
