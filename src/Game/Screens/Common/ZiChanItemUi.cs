namespace Convoy.Game;

/// <summary>An amount of a currency. Its template is XUIs/common/currency_row.</summary>
public sealed class ZiChanItemUi : Component
{
    public Image icon;
    public Text num_text;

    /// <summary>Appends a row, unless the amount is 0 or less.</summary>
    public static ZiChanItemUi? Add(Node template, Node parent, string type, long amount)
    {
        if (amount <= 0) return null;
        var row = Cells.Add<ZiChanItemUi>(template, parent);
        row.Show(type, amount);
        return row;
    }

    public void Show(string type, long amount)
    {
        num_text.Content = RewardLook.CountText(amount);
        bool isExp = type == XStaticTypeS.k_t_exp;
        XUIManager.ShowIcon(icon, isExp ? XLanguage.GetImage("k_zichan_" + type) : XGameConsts.k_zichan_small_icons + type);
    }
}
