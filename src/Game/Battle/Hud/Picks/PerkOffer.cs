namespace Convoy.Game;

/// <summary>What a table row offers on one pick screen. The default value offers nothing.</summary>
public readonly record struct PerkOffer(int ShowNum, int SelectNum, string WeightedIds)
{
    /// <summary>From the campaign's section row, or from the territory map's during one of its battles.</summary>
    public static (PerkOffer First, PerkOffer Second, PerkOffer AirDrop) OfCurrentSection()
    {
        var (data, tables) = (XDataMgr.instance, XStaticMgr.instance);
        if (X4XController.On4XPve)
            return tables.Get4XSectionTable(data.x4x!.x4x_pve_section) is not { } outpost ? default : (
                new PerkOffer(outpost.rouge_show_num, outpost.rouge_select_num, outpost.rouge_id_weight_s),
                new PerkOffer(outpost.rouge_show_num_2, outpost.rouge_select_num_2, outpost.rouge_id_weight_s_2),
                new PerkOffer(outpost.event_kt_rouge_show_num, outpost.event_kt_rouge_select_num, outpost.event_kt_rouge_id_weight_s));

        var at = data.playerChapter!;
        return tables.GetSectionTable(at.chapter, at.stage, at.section) is not { } row ? default : (
            new PerkOffer(row.rouge_show_num, row.rouge_select_num, row.rouge_id_weight_s),
            new PerkOffer(row.rouge_show_num_2, row.rouge_select_num_2, row.rouge_id_weight_s_2),
            new PerkOffer(row.event_kt_rouge_show_num, row.event_kt_rouge_select_num, row.event_kt_rouge_id_weight_s));
    }

    public void Open(int step, Action? back_cb, bool isevent = false) =>
        XRouGeUi.Open(ShowNum, SelectNum, WeightedIds, step, back_cb, isevent);
}
