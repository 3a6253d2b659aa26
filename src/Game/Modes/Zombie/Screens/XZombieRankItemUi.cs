namespace Convoy.Game;

/// <summary>A row of the zombie mode's ranking: a rival, or the player.</summary>
public sealed class XZombieRankItemUi : Component
{
    /// <summary>Shows that row of the ranking, counted from 0.</summary>
    public void ScrollCellIndex(int idx) => Show(idx + 1, XZombieController.actionGetRanks()![idx]);

    /// <param name="rank">The place, counted from 1; 0 for a player who is not on the list.</param>
    public void Show(int rank, XZombieRank zombierank)
    {
        var ui = Node.Need<ZombieRankItemUi>();
        var rival = XStaticMgr.instance.GetZombieEnemyTable(zombierank.id);
        ui.ShowPlace(rank);
        ui.nameText.Content = rival is null ? OpponentName.Player : OpponentName.Of(rival.name);
        string portrait = rival is null ? PlayerPortrait() : zombierank.iconPath;
        ui.icon.Node.Active = portrait != "";
        XUIManager.ShowIcon(ui.icon, portrait);
        ui.stagebmp.text = ZombieScore.Stage(zombierank.stage);
        ui.timeGo.Active = ZombieScore.IsEndless(zombierank.stage);
        ui.timeText.Content = ZombieScore.Time(zombierank.best_time);
    }

    static string PlayerPortrait() => XStaticMgr.instance.GetSbingzhongTable(ModeLineUp.Zombie.Troops().Values.FirstOrDefault())?.medium_icon ?? "";
}
