namespace Convoy.Game;

/// <summary>All equipment of the player, and the tokens that upgrade it.</summary>
public sealed class XPlayerEquip_zj : IRecord
{
    public readonly OrderedMap<string, XEquip> equips = [];         // by the uid
    public readonly OrderedMap<int, long> equips_pos_token = [];    // by the slot, 1 to 4

    public void Create()
    {
        for (int pos = 1; pos <= XShuZhi.pos_max_count; pos++) equips_pos_token.TryAdd(pos, 0);
        XDataMgr.instance.equip = this;
    }

    public static XPlayerEquip_zj Load() => PlayerRecord.Load<XPlayerEquip_zj>(XGameConsts.k_pp_key_equip);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_equip, this);

    public void Fields(RecordText text)
    {
        text.Parts(equips, equip => equip.id);
        text.Amounts(equips_pos_token);
    }
}
