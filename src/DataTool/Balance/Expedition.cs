using System.Globalization;

namespace Convoy.DataTool;

/// <summary>What the convoy takes from section to section of a stage.</summary>
sealed class Expedition
{
    /// <summary>Places on the field that a troop needs, by troop id and level.</summary>
    public required (string Id, int Lv)[] LineUp;
    public (string Id, int Lv)? Vehicle;
    public required Dictionary<string, int> ItemLevels;
    public required int Chapter;

    public Fighter? BaseCar, SecondCar;
    public readonly List<Fighter> Soldiers = [];
    public readonly Dictionary<string, int> Items = [];
    public float Energy = XShuZhi.k_game_tili;

    readonly Dictionary<int, int> perks = [];

    static XStaticMgr Tables => XStaticMgr.instance;

    /// <summary>The value of a perk; 0 without it.</summary>
    public float Perk(int id) => perks.TryGetValue(id, out int lv) ? Tables.GetRouGeLvTable(id, lv)!.value : 0;

    public float PerkShare(int id) => Perk(id) / 100;

    /// <summary>Power of what the player can send out in the first minute.</summary>
    public float Power => LineUp.Average(troop => PowerForEnergy(troop.Id, troop.Lv)) * (XShuZhi.k_game_tili + 60 * XShuZhi.k_tili_add_num);

    public static float PowerForEnergy(string troop, int lv)
    {
        var row = Tables.GetSbingzhongTable(troop)!;
        return new Fighter(troop, lv, true, 0, 0).Power * row.num / row.tili;
    }

    /// <summary>The base car grows with the chapters.</summary>
    public Fighter MakeBaseCar()
    {
        float growth = MathF.Pow(XShuZhi.k_car_attr_param_with_pass_stage, Chapter - 1) + MathF.Pow(Chapter, XShuZhi.k_car_attr_param_with_chapter_2) - 1;
        var car = new Fighter(XStaticIdS.k_obj_id_base_car, 1, true, 0, 0) { Strength = growth };
        car.Total *= growth;
        car.Life = car.Total;
        return car;
    }

    /// <summary>Both choices before a section. The player takes any card that he likes; where all are granted, he gets all.</summary>
    public void PickPerks(SSectionTable section, Random dice)
    {
        Pick(section.rouge_show_num, section.rouge_select_num, section.rouge_id_weight_s, section.section, dice);
        Pick(section.rouge_show_num_2, section.rouge_select_num_2, section.rouge_id_weight_s_2, 0, dice);
    }

    void Pick(int shown, int selected, string list, int section, Random dice)
    {
        if (shown == 0 || selected == 0) return;
        var pool = new List<int>();
        foreach (string entry in list.Split('|'))
        {
            int id = int.Parse(entry.Split(',')[0], CultureInfo.InvariantCulture), weight = int.Parse(entry.Split(',')[1], CultureInfo.InvariantCulture);
            var perk = Tables.GetRouGe(id)!;
            bool isOffered = perk.soldier_id == "" || Array.Exists(LineUp, troop => troop.Id == perk.soldier_id);
            if (isOffered && (perk.type == XStaticEnum.k_rouge_type_flash || perks.GetValueOrDefault(id) < perk.max_lv))
                for (; weight > 0; weight--) pool.Add(id);
        }
        bool takesAll = section is 1 or 3 || shown == selected;     // before the first battle and the last one
        for (int card = takesAll ? shown : selected; card > 0 && pool.Count > 0; card--)
        {
            int id = pool[dice.Next(pool.Count)];
            pool.RemoveAll(other => other == id);
            Take(id);
        }
    }

    void Take(int id)
    {
        if (Tables.GetRouGe(id)!.type != XStaticEnum.k_rouge_type_flash)
        {
            float before = Perk(id);
            perks[id] = perks.GetValueOrDefault(id) + 1;
            if (id == XStaticIdS.k_rouge_id_shenshangxiansu) Energy += Perk(id) - before;       // room for more energy comes filled
            return;
        }
        float value = Tables.GetRouGeLvTable(id, 1)!.value;
        switch (id)
        {
            case XStaticIdS.k_rouge_id_jidichexiuli: BaseCar!.Life = Math.Min(BaseCar.Total, BaseCar.Life + BaseCar.Total * value / 100); break;
            case XStaticIdS.k_rouge_id_nenglianghuifu: Energy += value; break;
            case XStaticIdS.k_rouge_id_xunhangdaodan: AddItem(XStaticIdS.k_obj_id_item_daodan); break;
            case XStaticIdS.k_rouge_id_varosaoshe: AddItem(XStaticIdS.k_obj_id_item_plane); break;
            case XStaticIdS.k_rouge_id_yanwudan: AddItem(XStaticIdS.k_obj_id_item_yanwudan); break;
            case XStaticIdS.k_rouge_id_jihuosheji: AddItem(XStaticIdS.k_obj_id_item_jihuo); break;
            case XStaticIdS.k_rouge_id_kongjiangbudui: AddItem(XStaticIdS.k_obj_id_item_army); break;
        }
    }

    public void AddItem(string id) => Items[id] = Items.GetValueOrDefault(id) + 1;
}
