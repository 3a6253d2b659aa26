namespace Convoy.Game;

/// <summary>What the view holders of both rankings share. Their templates derive from XUIs/modes/ranking.</summary>
public abstract class RankingUi : Component
{
    public Button backBtn;
    public RecyclingList scrollView;

    /// <summary>Shows the list from its top. Only the rows in sight exist, and each is used again for other places.</summary>
    /// <param name="fill">Fills a row for an index, counted from 0.</param>
    public void InitScroll<TRow>(string rowTemplate, int count, Action<TRow, int> fill) where TRow : Component, new()
    {
        scrollView.RowTemplate = rowTemplate;
        scrollView.Count = count;
        scrollView.FillRow = (row, index) => fill(row.GetOrAdd<TRow>(), index);
        scrollView.ShowFrom(0);
    }
}
