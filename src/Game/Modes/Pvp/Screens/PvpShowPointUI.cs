namespace Convoy.Game;

/// <summary>A PvP rank and the progress to the next one. Its template is XUIs/main/pvp/rank_progress.</summary>
public sealed class PvpShowPointUI : Component
{
    /// <summary>The large badge.</summary>
    public Image curTitle;

    public Text curText, pointText;

    /// <summary>The progress, and behind it the part that a match has won or lost.</summary>
    public Image curSlider, nextSlider;

    // The two ends of the bar: where the rank begins, and where the next one does.
    public Node curPointGo, nextPointGo;
    public Text lastPoint, nextPoint;
    public Image cur_img, next_img;

    public Node seasonGo;
    public Text seasonText;

    /// <summary>Leaves both widgets as they are for an unknown rank.</summary>
    public static void ShowRank(int lv, Image badge, Text title)
    {
        if (XStaticMgr.instance.GetSPvpLvTable(lv) is not { } rank) return;
        XUIManager.ShowIcon(badge, rank.icon);
        title.Content = XLanguage.GetText(rank.name);
    }

    public void Show(int lv, long points) => Show(lv, points, points, $"{points}");

    /// <param name="lv">The rank before the match.</param>
    public void ShowChange(int lv, long before, long after)
    {
        bool isGain = after >= before;
        string change = isGain
            ? ArmyTexts.Coloured(XGameColors.k_pvp_jiesuan_add, $"+{after - before}")
            : ArmyTexts.Coloured(XGameColors.k_pvp_jiesuan_dec, $"-{before - after}");
        nextSlider.Panel = Resources.Style.Panel(isGain ? "bar_green" : "bar_red");
        Show(lv, Math.Min(before, after), Math.Max(before, after), after <= 0 ? "0" : before + change);
    }

    void Show(int lv, long lower, long higher, string points)
    {
        ShowRank(lv, curTitle, curText);
        var (rank, nexttable) = (XStaticMgr.instance.GetSPvpLvTable(lv), XStaticMgr.instance.GetSPvpLvTable(lv + 1));
        curPointGo.Active = nextPointGo.Active = nexttable is not null;
        if (rank is null || nexttable is null)
        {
            curSlider.Fill = nextSlider.Fill = 1;
            pointText.Content = XLanguage.GetText(XGameTexts.k_pvp_max_lv);
            return;
        }
        (curSlider.Fill, nextSlider.Fill) = (Share(lower), Share(higher));
        (pointText.Content, lastPoint.Content, nextPoint.Content) = (points, $"{rank.point}", $"{nexttable.point}");
        XUIManager.ShowIcon(cur_img, rank.small_icon);
        XUIManager.ShowIcon(next_img, nexttable.small_icon);

        float Share(long total) => Math.Clamp(ArmyTexts.Share(total - rank.point, nexttable.cur_point), 0, 1);
    }
}
