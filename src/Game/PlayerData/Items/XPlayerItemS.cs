namespace Convoy.Game;

/// <summary>The list of all battle items, and the blueprints that raise any of them.</summary>
public sealed class XPlayerItemS : IRecord
{
    /// <summary>Sorted as text.</summary>
    public readonly List<string> playeritem_s =
        [.. XStaticMgr.instance.GetAllItemTable().Select(row => row.id).Order(StringComparer.Ordinal)];

    public int suipian;                                 // blueprints

    public void Create() => XDataMgr.instance.playerItemS = this;

    public static XPlayerItemS Load() => PlayerRecord.Load<XPlayerItemS>(XGameConsts.k_pp_key_playeritems);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_playeritems, this);

    public void Fields(RecordText text)
    {
        List<string> saved = [.. playeritem_s];         // only written: which items there are is the table's to say
        text.Field(saved);
        text.Field(ref suipian);
    }
}
