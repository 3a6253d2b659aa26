namespace Convoy.Game;

/// <summary>The vehicles that the player owns, and the size of their line-up.</summary>
public sealed class XPlayerZaijuS : IRecord
{
    public readonly List<string> playerzaiju_s = [];    // in order of acquisition
    public int shangzhen_zaiju_count = XShuZhi.k_zaiju_shagnzhen_num_min;          // slots of the vehicle line-up

    public void Create() => XDataMgr.instance.playerZaijuS = this;

    public static XPlayerZaijuS Load() => PlayerRecord.Load<XPlayerZaijuS>(XGameConsts.k_pp_key_playerzaijus);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_playerzaijus, this);

    public void Fields(RecordText text)
    {
        text.Field(playerzaiju_s);
        if (text.IsReading) playerzaiju_s.RemoveAll(id => XStaticMgr.instance.GetZaiJuTable(id) is null);
        text.Field(ref shangzhen_zaiju_count, XShuZhi.k_zaiju_shagnzhen_num_min, XShuZhi.k_zaiju_shagnzhen_num_max);
    }
}
