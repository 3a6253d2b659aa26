namespace Convoy.Game;

/// <summary>A row of the PvP ranking: an opponent, or the player.</summary>
public sealed class XPvpRankItemUi : Component
{
    /// <summary>The ids of all places, from the top.</summary>
    [Live] public List<string> rank_ids = [];

    public string Sid { get; private set; } = "";

    public void ScrollCellIndex(int idx) => Show(rank_ids[idx], idx + 1);

    /// <param name="place">Counted from 1; 0 for a player who is not on the list.</param>
    public void Show(string id, int place)
    {
        var (ui, tables, own) = (Node.Need<PvpRankItemUi>(), XStaticMgr.instance, XDataMgr.instance.pvp);
        var opponent = tables.GetSPvpEnemyTable(id);
        Sid = id;
        ui.ShowPlace(place);
        ui.nameText.Content = opponent is null ? OpponentName.Player : OpponentName.Of(opponent.name);
        ui.pointText.Content = $"{opponent?.point ?? own?.point}";

        var rank = tables.GetSPvpLvTable(opponent?.lv ?? own?.lv ?? 0);
        ui.huizhangText.Content = rank is null ? "" : XLanguage.GetText(rank.name);
        if (rank is not null) XUIManager.ShowIcon(ui.huizhangmg, rank.small_icon);

        var troops = opponent?.Troops().Select(troop => troop.id) ?? XDataMgr.instance.GetPvpShangZhenBingS().Values;
        var last = tables.GetSbingzhongTable(troops.LastOrDefault());
        ui.iconmg.Node.Active = last is not null;
        if (last is not null) XUIManager.ShowIcon(ui.iconmg, last.medium_icon);
    }
}
