namespace Convoy.Game;

/// <summary>A small cell with a picture, a count and a description bubble. Its template is XUIs/common/small_item.</summary>
public sealed class SmallItemUi : Component
{
    public Image icon;

    /// <summary>For cells that show more than the shared template does.</summary>
    public Image? icon2;
    public Text? nameText;

    public Text numText;
    public XBmpNum? numBmp;

    /// <summary>The description bubble, its background, and its two texts.</summary>
    public Node descGo, bg;
    public Text descName, descdesc;

    /// <summary>The touch area, which is also the coloured frame.</summary>
    public Image btn;

    /// <summary>Fills a list with the entries of a reward string, each of which explains itself on a tap.</summary>
    public static void ShowAll(CellList<SmallItemUi> cells, string? rewards)
    {
        var entries = Reward.ParseAll(rewards);
        cells.Resize(entries.Count);
        for (int i = 0; i < entries.Count; i++)
        {
            cells[i].Show(entries[i]);
            cells[i].ExplainOnTap();
        }
    }

    public void Show(Reward reward) => Show(XUIManager.ShowAward(reward.ToString()));

    /// <summary>Fills picture, frame, count and bubble.</summary>
    public void Show(AwardData award)
    {
        Show(award.reward_sp, award.reward_name, award.reward_desc);
        btn.Panel = RewardLook.Frame(award);
        SetCount(RewardLook.CountText(award));
    }

    /// <summary>Shows something that has no count, such as an enemy. The texts are already translated.</summary>
    public void Show(string iconPath, string name, string description)
    {
        XUIManager.ShowIcon(icon, iconPath);
        descName.Content = name;
        descdesc.Content = description;
        descdesc.Node.Active = description != "";
        if (nameText != null) nameText.Content = name;
        SetCount("");
    }

    public void SetCount(string text)
    {
        numText.Content = text;
        if (numBmp != null) numBmp.text = text;
    }

    /// <summary>A tap opens the bubble, and the next press anywhere closes it. Calling this again does no harm.</summary>
    public void ExplainOnTap(string? sound = XGameConsts.k_small_clcik) => DescBubble.ShowOnTap(btn.Node, descGo, sound);
}
