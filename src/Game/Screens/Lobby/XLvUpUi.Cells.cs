/*
 * Fills the level-up screen from one row of the level table. Fill hands the unlocks, the other
 * rewards and the two currencies to their own cell builders; each clones a template, hangs it
 * under its container and sets text and picture. Cells leave here wholly or partly inactive, so
 * whatever reveals them must switch that part on. Fill also adds to counters on XMainGame, so it
 * may run only once for each level gained.
 */
namespace Convoy.Game;

// What a level opens and brings.
public sealed partial class XLvUpUi
{
    void Fill(SLevelTable row)
    {
        foreach (var opened in XUIManager.ShowAwards(row.unlock))
            if (opened.reward_type is not (XStaticTypeS.k_t_turnon or XStaticTypeS.k_t_shangzhen_zaiju_count)) AddUnlock(opened);
        foreach (var won in XUIManager.ShowAwards(row.otherreward)) AddAward(won);
        AddCurrency(XStaticTypeS.k_t_money, row.money);
        AddCurrency(XStaticTypeS.k_t_diamond, row.diamond);
        // Added, not assigned: levels worth 100 and 150 leave 250 to fly, since PopUp starts the
        // flight only when no other pop-up is due.
        XMainGame.instance.fly_money += row.money;                  // the lobby lets it fly in
        XMainGame.instance.fly_diamond += row.diamond;
    }

    void AddUnlock(AwardData opened)
    {
        var cell = AddCell(ui.award_item, ui.unlock_trans);
        cell.desc.Content = Name(opened);
        var icon = opened.reward_type switch
        {
            XStaticTypeS.k_t_arms => cell.bing_icon,
            XStaticTypeS.k_t_vehicles => cell.zaiju_icon,
            XStaticTypeS.k_t_weapon => cell.item_icon,
            _ => cell.slot_icon,
        };
        // Only the chosen widget is switched on and none is switched off, so the template must
        // keep all four inactive.
        icon.Node.Active = true;
        XUIManager.ShowIcon(icon, Icon(opened));
    }

    void AddAward(AwardData won)
    {
        var cell = AddCell(ui.small_award_item, ui.award_trans);
        // Troops and vehicles ignore their quality: with quality 3 they still get k_jeisuan_com,
        // where a weapon gets k_jeisuan_yellow.
        string colour = won.reward_type is XStaticTypeS.k_t_arms or XStaticTypeS.k_t_vehicles ? XGameColors.k_jeisuan_com : won.reward_quality switch
        {
            1 => XGameColors.k_jeisuan_blue,
            2 => XGameColors.k_jeisuan_purple,
            3 => XGameColors.k_jeisuan_yellow,
            _ => XGameColors.k_jeisuan_com,
        };
        cell.desc.Content = $"{colour}{Name(won)}{XGameColors.k_mColorBackText}\nx{won.reward_num}";
        XUIManager.ShowIcon(cell.icon, Icon(won));
    }

    void AddCurrency(string type, long amount)
    {
        // A level that brings none of this currency shows no cell, rather than "x0".
        if (amount <= 0) return;
        var cell = XTools.Clone(ui.zichan_item);
        cell.SetParent(ui.zichan_trans, keepWorldPose: false);
        cell.Active = false;
        var widgets = cell.Need<ZiChanItemUi>();
        widgets.num_text.Content = $"x{XLanguage.LongToUnit(amount, 2)}";
        XUIManager.ShowIcon(widgets.icon, XGameConsts.k_zichan_small_icons + type);
    }

    static LvUpItemUi AddCell(Node template, Node parent)
    {
        var cell = XTools.Clone(template);
        cell.SetParent(parent, keepWorldPose: false);
        var widgets = cell.Need<LvUpItemUi>();
        widgets.award_go.Active = false;
        return widgets;
    }

    static string Name(AwardData what) => what.reward_name != "" ? what.reward_name : XLanguage.GetText(what.reward_type);

    /// <summary>
    /// A missing table row gives an empty path instead of an exception; types without a case,
    /// vehicles among them, bring their own picture in reward_sp.
    /// </summary>
    static string Icon(AwardData what) => what.reward_type switch
    {
        XStaticTypeS.k_t_arms => XStaticMgr.instance.GetSbingzhongTable(what.reward_id)?.small_icon ?? "",
        XStaticTypeS.k_t_weapon => XStaticMgr.instance.GetSitemTable(what.reward_id)?.info_icon ?? "",
        XStaticTypeS.k_t_shangzhen_bing_count => XGameConsts.k_big_award + what.reward_type,
        _ => what.reward_sp,
    };
}
