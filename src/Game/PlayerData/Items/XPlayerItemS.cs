namespace Convoy.Game;

/// <summary>The list of all battle items, and the blueprints that upgrade any of them.</summary>
public sealed class XPlayerItemS : IRecord
{
    /// <summary>Sorted as strings.</summary>
    public readonly List<string> playeritem_s =
        [.. XStaticMgr.instance.GetAllItemTable().Select(row => row.id).Order(StringComparer.Ordinal)];

    public int suipian;                                 // blueprints

    public void Create() => XDataMgr.instance.playerItemS = this;

    public static XPlayerItemS Load() => PlayerRecord.Load<XPlayerItemS>(XGameConsts.k_pp_key_playeritems);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_playeritems, this);

    public void Fields(RecordText text)
    {
        List<string> saved = [.. playeritem_s];         // written but never read: the table defines which items exist
        text.Field(saved);
        text.Amount(ref suipian);
    }
}
