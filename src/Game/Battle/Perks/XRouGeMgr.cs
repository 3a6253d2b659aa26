using static Convoy.Game.XStaticIdS;

namespace Convoy.Game;

/// <summary>
/// The perks that each side of a battle holds, as levels by perk id, and what picking one does. A PvP match has its own pair of
/// maps. A perk that a side lacks has the value 0.
/// </summary>
public sealed class XRouGeMgr
{
    OrderedMap<int, int> good = [], pvpRouGeS = [], bad = [], pvpRouGeSBad = [];

    public OrderedMap<int, int> rouGeS
    {
        get => BattleController.IsOnPvp ? pvpRouGeS : good;
        set
        {
            if (BattleController.IsOnPvp) pvpRouGeS = value;
            else good = value;
        }
    }

    public OrderedMap<int, int> rouGeSBad
    {
        get => BattleController.IsOnPvp ? pvpRouGeSBad : bad;
        set
        {
            if (BattleController.IsOnPvp) pvpRouGeSBad = value;
            else bad = value;
        }
    }

    static XFightBaseUi? Hud => BattleController.Current.Alive()?.Hud.Alive();

    public void ClearRouge(bool isGood = true) => Held(isGood).Clear();

    /// <summary>Applies a pick. An unknown perk, and one that is at its top level, change nothing.</summary>
    public void AddRouGe(int id, bool isGood = true)
    {
        if (XStaticMgr.instance.GetRouGe(id) is not { } row) return;
        if (row.type == XStaticEnum.k_rouge_type_flash) ApplyInstant(id);
        else if (row.type == XStaticEnum.k_rouge_type_lv && GetRouGeLv(id, isGood) < Math.Max(1, row.max_lv)) RaiseLevel(id, isGood);
    }

    /// <summary>Hands the item of an item perk to the HUD. False for any other perk.</summary>
    public bool AddItem(int id)
    {
        string? item = id switch
        {
            k_rouge_id_xunhangdaodan => k_obj_id_item_daodan,
            k_rouge_id_varosaoshe => k_obj_id_item_plane,
            k_rouge_id_yanwudan => k_obj_id_item_yanwudan,
            k_rouge_id_jihuosheji => k_obj_id_item_jihuo,
            k_rouge_id_kongjiangbudui => k_obj_id_item_army,
            _ => null,
        };
        if (item is null) return false;
        Hud.Alive()?.ActionAddItem(item, 1);
        return true;
    }

    public int GetRouGeLv(int id, bool isGood = true) => Held(isGood).Get(id, 0);

    public float GetRouGeValue(int id, bool isGood = true, float defaultValue = 0) => LevelRow(id, isGood)?.value ?? defaultValue;

    /// <summary>Both values in a new array.</summary>
    public float[] GetRouGeValueS(int id, bool isGood = true, float[]? defaultValue = null) =>
        LevelRow(id, isGood) is { } row ? [row.value, row.value2] : defaultValue ?? new float[2];

    public float GetRouGePer(int id, bool isGood = true, float defaultPer = 0) => GetRouGeValue(id, isGood, defaultPer * 100) / 100;
    public bool GetRouGeProb100(int id, bool isGood = true) => XShaiZi.isProb100(GetRouGeValue(id, isGood));

    public int GetRouGeAdd(int value, int id, bool isGood = true) => value + (int)GetRouGeValue(id, isGood);
    public float GetRouGeAdd(float value, int id, bool isGood = true) => value + GetRouGeValue(id, isGood);
    public int GetRouGeDec(int value, int id, bool isGood = true, int min = 0) => Math.Max(min, value - (int)GetRouGeValue(id, isGood));
    public float GetRouGeDec(float value, int id, bool isGood = true, float min = 0) => Math.Max(min, value - GetRouGeValue(id, isGood));
    public int GetRouGeAddPer(int value, int id, bool isGood = true) => value + Round.Up(GetRouGePer(id, isGood) * value);
    public float GetRouGeAddPer(float value, int id, bool isGood = true) => value + GetRouGePer(id, isGood) * value;

    public int GetRouGeDecPer(int value, int id, bool isGood, int min = 0) =>
        Math.Max(min, value - Round.Down(GetRouGePer(id, isGood) * value));

    public float GetRouGeDecPer(float value, int id, bool isGood = true, float min = 0) =>
        Math.Max(min, value - GetRouGePer(id, isGood) * value);

    OrderedMap<int, int> Held(bool isGood) => isGood ? rouGeS : rouGeSBad;

    SRouGeLvTable? LevelRow(int id, bool isGood) =>
        Held(isGood).TryGetValue(id, out int lv) ? XStaticMgr.instance.GetRouGeLvTable(id, lv) : null;

    void ApplyInstant(int id)
    {
        if (XStaticMgr.instance.GetRouGeLvTable(id, 1) is not { } row || AddItem(id)) return;
        if (id == k_rouge_id_jidichexiuli) XGame.instance.Alive()?.baseCar.Alive()?.AddHpPer(row.value / 100, isshow_life: false);
        else if (id == k_rouge_id_nenglianghuifu) Hud.Alive()?.AddTiLi((int)row.value);
    }

    void RaiseLevel(int id, bool isGood)
    {
        var own = LivingSoldiers(isGood);
        var totalsBefore = own.ConvertAll(unit => unit.TotalHp);
        int energyCapBefore = Hud.Alive()?.game_max_tili ?? 0;

        Held(isGood)[id] = GetRouGeLv(id, isGood) + 1;

        switch (id)
        {
            case k_rouge_id_bingqiangjiangyong:                     // more total hit points: the new ones are there at once
                foreach (var (unit, before) in own.Zip(totalsBefore))
                    if (unit.TotalHp > before) unit.AddHp(unit.TotalHp - before, isshow_life: false);
                break;
            case k_rouge_id_zhanchangweishe:                        // enemies start wounded: so do those on the field
                foreach (var enemy in LivingSoldiers(!isGood)) enemy.Hp = GetRouGeDecPer(enemy.TotalHp, id, isGood, 1);
                break;
            case k_rouge_id_shenshangxiansu:                        // a higher energy cap comes filled
                if (Hud.Alive() is { } hud && hud.game_max_tili > energyCapBefore) hud.AddTiLi(hud.game_max_tili - energyCapBefore);
                break;
            case k_rouge_id_beiyongdanjia:
                foreach (var unit in own) unit.zidanNum = unit.sdata_bullet_num;
                break;
            case k_rouge_id_item_zhiyuan_soeed:
                if (XStaticMgr.instance.GetRouGeLvTable(id, 1) is { } first) Hud.Alive()?.SetItemAwardTime(first.value);
                break;
        }
    }

    /// <summary>The soldiers that a pick affects immediately. Empty in the zombie mode.</summary>
    static List<PersonUnit> LivingSoldiers(bool isGood) =>
        XGame.instance.Alive()?.Soldiers(isGood).FindAll(unit => !unit.IsDead()) ?? [];
}
