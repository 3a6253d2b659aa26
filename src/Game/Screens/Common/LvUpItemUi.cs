namespace Convoy.Game;

/// <summary>Something unlocked or won. An unlock has a picture for each kind, a reward has only <see cref="icon"/>.</summary>
public sealed class LvUpItemUi : Component
{
    public Image icon, bing_icon, zaiju_icon, item_icon, slot_icon;

    /// <summary>The picture for every other kind of unlock.</summary>
    public Image unlock_icon;

    /// <summary>All that is visible of the cell; it appears in its turn.</summary>
    public Node award_go;

    public Text desc;

    /// <summary>The entries of an unlock or reward string that the player is shown.</summary>
    public static IEnumerable<AwardData> Shown(string? entries) => XUIManager.ShowAwards(entries)
        .Where(entry => entry.reward_type is not (XStaticTypeS.k_t_turnon or XStaticTypeS.k_t_shangzhen_zaiju_count));

    public void ShowUnlock(AwardData entry)
    {
        var (name, path) = entry.reward_type switch
        {
            XStaticTypeS.k_t_base => (BaseName(entry.reward_id), XGameConsts.k_big_award + entry.reward_type + entry.reward_id),
            "地图" => (RewardLook.Name(entry), XGameConsts.k_big_award + entry.reward_type),
            _ => (RewardLook.Name(entry), RewardLook.Portrait(entry)),
        };
        var image = entry.reward_type switch
        {
            XStaticTypeS.k_t_arms => bing_icon,
            XStaticTypeS.k_t_vehicles => zaiju_icon,
            XStaticTypeS.k_t_weapon => item_icon,
            XStaticTypeS.k_t_shangzhen_bing_count => slot_icon,
            _ => unlock_icon,
        };
        desc.Content = name;
        image.Node.Active = true;
        XUIManager.ShowIcon(image, path);
    }

    static string BaseName(string id) =>
        XLanguage.GetText(id != "1" && XStaticMgr.instance.GetBasisTable(id) is { } row ? row.name : XStaticTypeS.k_t_base);
}
