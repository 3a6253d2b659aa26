namespace Convoy.Game;

/// <summary>The player: identity, currencies, counters, daily top-ups, sign-in.</summary>
public sealed class XPlayer : IRecord
{
    public string name = "";
    public int lv = 1;
    public long exp;                                    // total over all levels
    public long money, diamond;
    public long qiyou = XShuZhi.k_qiyou_default;        // petrol

    // Counters that refill by themselves. Ammunition starts above its refill limit.
    public readonly XResumeNumber danyao = Counter(XShuZhi.k_danyao_default, XShuZhi.k_danyao_restore_time, XShuZhi.k_danyao_show_limit);
    public readonly XResumeNumber tili = Counter(XShuZhi.k_tili_default, XShuZhi.k_tili_restore_time, XShuZhi.k_tili_show_limit);

    /// <summary>PvP battles.</summary>
    public readonly XResumeNumber ticket = Counter(XShuZhi.k_ticket_default, XShuZhi.k_ticket_restore_time, XShuZhi.k_ticket_show_limit);

    /// <summary>Free changes of the PvP opponents.</summary>
    public readonly XResumeNumber ticket2 = Counter(XShuZhi.k_ticket_default2, XShuZhi.k_ticket_restore_time, XShuZhi.k_ticket_show_limit2);

    // What is left of today's top-ups: the free ones (add), and those offered when the player can't afford something (bq).
    public int free_res_timestamp;                      // when they were last renewed
    public int add_money_num, add_diamond_num, add_danyao_num, add_qiyou_num, add_ticket_num, add_tili_num;
    public int bq_money_num, bq_danyao_num, bq_danyao_qiyou_num, bq_qiyou_num, bq_tili_num;
    public int use_add_ticket;                          // tickets bought with diamonds today

    public int signin_last_time, signin_open_last_time; // the last sign-in, and when its screen was last shown
    public int signin_next_id = 1;                      // day 1 to 14 of two weeks
    public int signin_finish_oneweek;

    public int online_time;                             // seconds not yet reported
    public int online_dt;                               // counted up to this time; 0 while in the background; not saved
    public readonly List<string> cdkeyids = [];         // redeemed gift codes

    // Kept in the save format, but unused.
    int danyao_restore_starttime, add_ticket_num2, save_new_version_example = 100;

    const string k_pp_key_player_id = "player_id";
    const int k_id_length = 32;

    /// <summary>The player of this install.</summary>
    public static string id = "";

    public void Create() => XDataMgr.instance.player = this;

    public static XPlayer Load() => PlayerRecord.Load<XPlayer>(XGameConsts.k_pp_key_player);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_player, this);

    public void Fields(RecordText text)
    {
        text.Field(ref name);
        text.Amount(ref exp);
        text.Level(ref lv, XStaticMgr.instance.GetLvTable);
        text.Amount(ref money);
        text.Amount(ref diamond);
        Counter(text, danyao);
        text.Amount(ref qiyou);
        text.Field(ref danyao_restore_starttime);
        text.Field(ref free_res_timestamp);
        text.Field(ref add_money_num);
        text.Field(ref add_diamond_num);
        text.Field(ref add_danyao_num);
        text.Field(ref add_qiyou_num);
        text.Field(ref bq_money_num);
        text.Field(ref bq_danyao_num);
        text.Field(ref bq_danyao_qiyou_num);
        text.Field(ref bq_qiyou_num);
        text.Field(ref bq_tili_num);
        Counter(text, ticket);
        text.Field(ref add_ticket_num);
        text.Amount(ref use_add_ticket);
        Counter(text, ticket2);
        text.Field(ref add_ticket_num2);
        text.Field(ref signin_last_time);
        text.Field(ref signin_next_id, 1, XPlayerController.k_last_sign_day + 1);
        text.Field(ref signin_finish_oneweek);
        text.Field(ref signin_open_last_time);
        Counter(text, tili);
        text.Field(ref add_tili_num);
        text.Field(ref online_time);
        if (!text.HasTail) return;
        text.Field(ref save_new_version_example);
        text.Field(cdkeyids);
    }

    static XResumeNumber Counter(int start, int seconds, int max) => new(start, XTime.TimeStamp, seconds, max, start);

    static void Counter(RecordText text, XResumeNumber counter)
    {
        int cur = counter.GetCurSave(), timestamp = counter.GetTimestampSave();
        text.Amount(ref cur);
        text.Field(ref timestamp);
        counter.SetSaved(cur, timestamp);
    }

    /// <summary>Reads the player's id, or makes one for a new install.</summary>
    public static void InitUuid()
    {
        id = Prefs.GetText(k_pp_key_player_id);
        if (id == "")
        {
            id = XTools.CreateRandomCode(k_id_length);
            Prefs.Set(k_pp_key_player_id, id);
            Prefs.Flush();
        }
        Log.Info("player id:" + XTools.MaskId(id));
    }

    // The format in which the records are saved. Fields that it added come at the end of their record.

    public static void SavePpVersion() => XSave.instance.SavePpVersion(XGameConsts.k_pp_version_key, XGameConsts.k_pp_version_value);

    /// <summary>An unknown version counts as the oldest.</summary>
    public static bool IsPpVersionOld(string version, string need_version) => GetSaveVerInt(version, 0) < GetSaveVerInt(need_version, 0);

    public static int GetSaveVerInt(string version, int default_value) => XGameConsts.k_pp_version_map.GetValueOrDefault(version, default_value);
}
