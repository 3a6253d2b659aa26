namespace Convoy.Game;

/// <summary>What each band of places gets at the end of the week.</summary>
public sealed class XZombieRankAwardUi : GameScreen<XZombieRankAwardUi, ZombieRankAwardUi>
{
    /// <summary>The band of those who fought without getting on the list.</summary>
    public const int k_unranked = XShuZhi.k_corpse_rank_max_count + 1;

    public static Node Open(Action? backCb) => Create(XGameConsts.k_zombie_rank_award_ui, backCb).Node;

    protected override void Start()
    {
        Bind(ui.backBtn, CloseThenCallBack, XGameConsts.k_back);
        foreach (var row in XStaticMgr.instance.GetAllZombieRankAwardTables()) AddBand(row);
    }

    void AddBand(SZombieRankAwardTable row)
    {
        var band = Cells.Add<ZombieRankAwardItemUi>(ui.item, ui.itemTrans);
        bool hasMedal = row.rank_low <= band.rank_num.Length;
        band.ShowPlace(row.rank_low == k_unranked ? 0 : hasMedal ? row.rank_height : row.rank_low);
        RankRowUi.ShowOnly(band.rank_bg, row.quality);
        if (row.rank_height != row.rank_low) band.bmp.text = $"{row.rank_height}~{row.rank_low}";
        SmallItemUi.ShowAll(new(band.awardItem, band.awardTrans), row.reward);
    }
}
