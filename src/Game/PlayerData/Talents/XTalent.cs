namespace Convoy.Game;

/// <summary>Learned talents, and the stones that pay for them.</summary>
public sealed class XTalent : IRecord
{
    const int k_first_stones = 10;

    public readonly List<string> unlock_talent_ids = [];            // in the order learned
    public long talent_stone = k_first_stones, talent_stone2 = k_first_stones, talent_stone3 = k_first_stones;

    public void Create() => XDataMgr.instance.talent = this;

    public static XTalent Load() => PlayerRecord.Load<XTalent>(XGameConsts.k_pp_key_talent);

    /// <summary>Stones of the kind that a talent costs.</summary>
    /// <param name="type">STalentTable.type</param>
    public long GetStones(int type) => type switch { 1 => talent_stone, 2 => talent_stone2, 3 => talent_stone3, _ => 0 };

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_talent, this);

    public void Fields(RecordText text)
    {
        text.Field(unlock_talent_ids);
        text.Amount(ref talent_stone);
        text.Amount(ref talent_stone2);
        text.Amount(ref talent_stone3);
    }
}
