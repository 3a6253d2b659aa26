namespace Convoy.Game;

/// <summary>The list of all troop kinds, and the size of the line-up.</summary>
public sealed class XPlayerBingS : IRecord
{
    /// <summary>Sorted as strings: "10" comes before "8".</summary>
    public readonly List<string> playerbing_s =
        [.. XStaticMgr.instance.GetAllBingZhong().Select(row => row.id).Order(StringComparer.Ordinal)];

    public int shangzhen_bing_count = XShuZhi.k_bingzhong_shagnzhen_num_min;       // slots of the main line-up

    public void Create() => XDataMgr.instance.playerBingS = this;

    public static XPlayerBingS Load() => PlayerRecord.Load<XPlayerBingS>(XGameConsts.k_pp_key_playerbings);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_playerbings, this);

    public void Fields(RecordText text)
    {
        List<string> saved = [.. playerbing_s];         // written but never read: the table defines which troops exist
        text.Field(saved);
        text.Field(ref shangzhen_bing_count, XShuZhi.k_bingzhong_shagnzhen_num_min, XShuZhi.k_bingzhong_shagnzhen_num_max);
    }
}
