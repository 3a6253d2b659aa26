namespace Convoy.Game;

/// <summary>The widgets that the screens for building and for raising a base building have in common.</summary>
public abstract class BaseLevelUi : Component
{
    public Node attr_item, attr_trans;
    public Text money_text, title_text;
    public Button back_btn;

    /// <summary>Lists what a level gives: troops at once and, for a barracks, faster training.</summary>
    /// <param name="next">The level to compare with; null shows no gains.</param>
    public void ShowLevel(SBasisLvTable level, SBasisLvTable? next)
    {
        bool isHospital = X4XBasis.IsHospital(level.basis_id);
        int moreTroops = next?.bing_num - level.bing_num ?? 0;
        Cells.Clear(attr_trans);
        AddRow(0, $"{level.bing_num}", moreTroops > 0 ? $"+{moreTroops}" : "");
        if (!isHospital) AddRow(1, $"{level.cd_per}%", next is null ? "" : $"+{next.cd_per - level.cd_per}%");
        money_text.Content = BaseScreens.LevelPrice(level.cost);
    }

    void AddRow(int index, string value, string gain)
    {
        var row = Cells.Add<BaseLvUpItemUi>(attr_item, attr_trans);
        row.titleText.Content = XLanguage.GetText(XGameConsts.k_base_attr[index]);
        row.curText.Content = value;
        row.addText.Content = gain;
        row.addText.Node.Active = gain != "";
        row.bing.Active = index == 0;
        row.time.Active = index == 1;
    }
}
