namespace Convoy.Game;

// The page of one troop: talents and equipment.
public sealed partial class XRedPoint
{
    /// <summary>The troop's level allows the talent, it is not learned yet, and the player has enough stones.</summary>
    public bool IsRedCardActiveBingTalent(string id) =>
        Data.talent is { } talent && !talent.unlock_talent_ids.Contains(id) && Tables.GetTalentTable(id) is { } row
        && XTalentController.actionIsUnlockTalent(id) == 0 && talent.GetStones(row.type) >= row.price;

    public bool IsRedCardActiveBingTalents(string bing_id)
    {
        var talents = Tables.talentTable?.Rows ?? [];
        for (int i = 0; i < talents.Count; i++)
            if (talents[i].bz_id == bing_id && IsRedCardActiveBingTalent(talents[i].id)) return true;
        return false;
    }

    public bool IsRedNewBingEquip(string uid) => red_bing_equip.Contains(uid);

    /// <summary>The slot is unlocked and empty, and the player owns a free piece for it.</summary>
    public bool IsBingEquipNullPos(string bing_id, int pos)
    {
        if (Data.equip is not { } record || Data.GetBing(bing_id) is not { } bing || bing.equips.GetValueOrDefault(pos, "") != "") return false;
        if (XEquipController_zj.IsUnlockSlot(pos, bing_id) != 0) return false;
        foreach (var equip in record.equips.Values)
            if (equip.bing_id == "" && equip.GetPos() == pos) return true;
        return false;
    }

    public bool IsRedBingEquipTog(string bing_id)
    {
        if (red_bing_equip.Count > 0) return true;
        for (int pos = 1; pos <= XShuZhi.pos_max_count; pos++)
            if (IsBingEquipNullPos(bing_id, pos)) return true;
        return false;
    }

    /// <summary>The piece is worn, and its next level is affordable.</summary>
    public bool IsOneEuiqpLvup(string uid) =>
        Data.equip is { } record && record.equips.GetValueOrDefault(uid) is { bing_id: not "" } equip
        && Tables.GetEquipPosLvTable(equip.GetPos(), equip.lv) is { } cost && Data.player is { } player
        && player.money >= cost.money && record.equips_pos_token.GetValueOrDefault(equip.GetPos()) >= cost.pos_token;

    public bool IsLvUpBingEquipTog()
    {
        if (Data.equip is not { } record) return false;
        foreach (string uid in record.equips.Keys)
            if (IsOneEuiqpLvup(uid)) return true;
        return false;
    }
}
