using System.Collections;

namespace Convoy.Game;

/// <summary>Progress through chapters and stages, and the interrupted battle.</summary>
public sealed class XPlayerChapter : IRecord
{
    /// <summary>Of a stage or a chapter.</summary>
    public enum STATE
    {
        STAY,                                           // being played
        PASS,                                           // won, but not yet advanced
        OVER,                                           // finished; this state persists only after the last chapter
    }

    public int chapter = 1, stage = 1, section = 1;
    public int chapter_state, stage_state;              // STATE
    public int stage_attacking;                         // 1 from the first battle of a stage until the stage is won or given up
    public FightSaveData fightSaveData = new();
    public int rogue_selected;                          // 1 once the perk of this section was picked
    public int chapter_show_reward = 1;                 // the next chapter whose reward is still to be granted
    public int cur_stage_lose_count;

    /// <summary>The convoy's state after the last won section. An interrupted battle resumes from it.</summary>
    public sealed class FightSaveData : IRecordPart
    {
        public int tili;                                // battle energy
        public int save_car_life;                       // the base car
        public string save_car_id_2 = "";               // the second car, "" when there is none
        public int save_car_lv_2, save_car_life_2;

        // The soldiers: one entry each in all five lists.
        public readonly List<string> save_ids = [];
        public readonly List<int> save_lvs = [], save_lifes = [], save_shields = [];
        public readonly List<bool> save_count_bing_nums = [];      // whether it counts towards the troop cap

        public readonly OrderedMap<string, int> items = [];     // stock by item id
        public readonly OrderedMap<int, int> rouges = [];       // perk levels by perk id

        public int rouge_refrsh_num, rouge_allin_num;   // rerolls and take-alls left; each owning record saves these itself

        /// <summary>Copies all lists: the battle keeps changing its own.</summary>
        public static FightSaveData Copy(int tili, int car_life, string car_id_2, int car_lv_2, int car_life_2,
            IEnumerable<string> ids, IEnumerable<int> lvs, IEnumerable<int> lifes, IEnumerable<int> shields, IEnumerable<bool> count_bing_nums,
            IEnumerable<KeyValuePair<string, int>> items, IEnumerable<KeyValuePair<int, int>> rouges)
        {
            var data = new FightSaveData
            {
                tili = tili, save_car_life = car_life, save_car_id_2 = car_id_2, save_car_lv_2 = car_lv_2, save_car_life_2 = car_life_2,
            };
            data.save_ids.AddRange(ids);
            data.save_lvs.AddRange(lvs);
            data.save_lifes.AddRange(lifes);
            data.save_shields.AddRange(shields);
            data.save_count_bing_nums.AddRange(count_bing_nums);
            foreach (var (id, count) in items) data.items[id] = count;
            foreach (var (id, lv) in rouges) data.rouges[id] = lv;
            return data;
        }

        public void Fields(RecordText text)
        {
            text.Amount(ref tili);
            text.Field(ref save_car_life);
            text.Field(ref save_car_id_2);
            text.Field(ref save_car_lv_2);
            text.Field(ref save_car_life_2);
            text.Field(save_ids);
            text.Field(save_lvs);
            text.Field(save_lifes);
            text.Field(save_shields);
            text.Field(save_count_bing_nums);
            text.Field(items);
            text.Field(rouges);
            if (text.IsReading) Repair();
        }

        /// <summary>Drops what the tables don't know, and the soldiers that one of the lists has lost.</summary>
        void Repair()
        {
            var tables = XStaticMgr.instance;
            if (tables.GetZaiJuLv(save_car_id_2, save_car_lv_2) is null) save_car_id_2 = "";
            items.RemoveAll((id, stock) => stock < 0 || tables.GetSitemTable(id) is null);
            rouges.RemoveAll((id, lv) => tables.GetRouGeLvTable(id, lv) is null);

            IList[] lists = [save_ids, save_lvs, save_lifes, save_shields, save_count_bing_nums];
            for (int i = lists.Max(list => list.Count) - 1; i >= 0; i--)
            {
                if (lists.All(list => i < list.Count) && tables.GetSbingzhongTable(save_ids[i]) is { type: not XStaticTypeS.k_bing_type_zombie }
                    && tables.GetSBingZhonglvTable(save_ids[i], save_lvs[i]) is not null) continue;
                foreach (var list in lists)
                    if (i < list.Count) list.RemoveAt(i);
            }
        }
    }

    /// <summary>The player stays in the last chapter when it is won.</summary>
    public int PassedChapters => chapter_state == (int)STATE.OVER ? chapter : chapter - 1;

    public void Create() => XDataMgr.instance.playerChapter = this;

    public static XPlayerChapter Load() => PlayerRecord.Load<XPlayerChapter>(XGameConsts.k_pp_key_playerchapter);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_playerchapter, this);

    public void Fields(RecordText text)
    {
        text.Level(ref chapter, XStaticMgr.instance.GetChapterTable);
        text.Level(ref stage, number => XStaticMgr.instance.GetStageTable(chapter, number));
        text.Level(ref section, number => XStaticMgr.instance.GetSectionTable(chapter, stage, number));
        text.Field(ref chapter_state);
        text.Field(ref stage_state);
        text.Field(ref stage_attacking);
        fightSaveData.Fields(text);
        text.Field(ref rogue_selected);
        text.Field(ref chapter_show_reward);
        if (chapter_show_reward < 1) chapter_show_reward = chapter;         // else no chapter would bring its reward again
        text.Amount(ref fightSaveData.rouge_refrsh_num);
        text.Amount(ref fightSaveData.rouge_allin_num);
        if (text.HasTail) text.Field(ref cur_stage_lose_count);
    }
}
