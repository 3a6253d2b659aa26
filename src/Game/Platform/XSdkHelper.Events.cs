/*
 * Builds analytics events: a Log_ method pairs an event name with its own key-value list and
 * passes both to Send. Send lays that list over a fresh set of common parameters and gives the
 * result to XSdk.instance.Log. No state is kept between calls, so the methods need no order among
 * themselves. The name constants and the key strings are what leaves the game: changing one
 * changes the event, while renaming a C# parameter does not. The advert events of this class take
 * the same way out through Send.
 */
namespace Convoy.Game;

// Analytics events: what the player does. Every event also carries the three common parameters.
public static partial class XSdkHelper
{
    public const string k_event_type_init = "init";
    public const string k_event_type_guide = "guide";
    public const string k_event_type_levelup = "levelup";
    public const string k_event_type_otherlevelup = "otherlevelup";
    public const string k_event_type_task = "task";
    public const string k_event_type_unlock = "unlock";
    public const string k_event_type_reachstage = "reachstage";
    public const string k_event_type_startbattle = "startbattle";
    public const string k_event_type_endbattle = "endbattle";
    public const string k_event_type_totalonlinetime = "totalonlinetime";
    public const string k_event_type_fps = "fps";
    public const string k_event_type_sign_fulfill = "sign_fulfill";
    public const string k_event_type_mission_finish = "mission_finish";
    public const string k_event_type_mission_claim = "mission_claim";
    public const string k_event_type_Diamond_change = "Diamond_change";
    /// <summary>
    /// The event name has two underscores, while the key that Log_article_change sends under it,
    /// "article_change", has one; the two strings are not interchangeable.
    /// </summary>
    public const string k_event_type_article__change = "article__change";
    public const string k_event_type_pass_id = "pass_id";
    /// <summary>
    /// Carries the outcome as a text, whereas endbattle carries a star count; they are separate
    /// events with separate methods.
    /// </summary>
    public const string k_event_type_Battle = "Battle";
    public const string k_event_type_Equip_Levelup = "Equip_Levelup";
    public const string k_event_type_Equip_obtain = "Equip_obtain";
    public const string k_event_type_Soldiers_Unlock = "Soldiers_Unlock";
    public const string k_event_type_Soldiers_LevelUP = "Soldiers_LevelUP";
    public const string k_event_type_Soldiers_talent = "Soldiers_talent";
    public const string k_event_type_Soldiers_deploy = "Soldiers_deploy";
    public const string k_event_type_Soldiers_remove = "Soldiers_remove";
    public const string k_event_type_Item_LevelUP = "Item_LevelUP";
    public const string k_event_type_Vehicle_LevelUP = "Vehicle_LevelUP";
    public const string k_event_type_PVP_Match = "PVP_Match";
    public const string k_event_type_Chapter_Gift = "Chapter_Gift";
    public const string k_event_type_Soldiers_box = "Soldiers_box";
    public const string k_event_type_equip_box = "equip_box";

    /// <summary>
    /// Goes into the events as app_id, through GetLogCommonParams.
    /// </summary>
    const string k_log_app_id = "convoy";

    // Game flow.
    public static void Log_init(int initid, string initname, int initresult, string initerror, string network) =>
        Send(k_event_type_init,
            ("initid", initid), ("initname", initname), ("initresult", initresult), ("initerror", initerror), ("network", network));

    public static void Log_guide(int guideid, string guidedesc) => Send(k_event_type_guide, ("guideid", guideid), ("guidedesc", guidedesc));
    public static void Log_pass_id(int pass_id) => Send(k_event_type_pass_id, ("pass_id", pass_id));
    /// <summary>
    /// The new level comes first. Both are ints, so swapped arguments still compile: a rise from 4
    /// to 5 is Log_levelup(5, 4).
    /// </summary>
    public static void Log_levelup(int aflevel, int beflevel) => Send(k_event_type_levelup, ("aflevel", aflevel), ("beflevel", beflevel));

    /// <summary>
    /// Here the old value comes before the new one, the reverse of Log_levelup: a rise from 4 to 5
    /// ends with the arguments 4, 5.
    /// </summary>
    public static void Log_otherlevelup(string othertype, int otherid, string othername, int bef, int af) =>
        Send(k_event_type_otherlevelup, ("othertype", othertype), ("otherid", otherid), ("othername", othername), ("bef", bef), ("af", af));

    public static void Log_unlock(string unlocktype, string unlockid, string unlockname) =>
        Send(k_event_type_unlock, ("unlocktype", unlocktype), ("unlockid", unlockid), ("unlockname", unlockname));

    /// <param name="onlinetime">Seconds.</param>
    public static void Log_total_online_time(int onlinetime)
    {
        // Written to the local log only; the event below carries the bare number. For 90 the log
        // reads "在线时长：90秒" and the event has onlinetime 90.
        Log.Info($"在线时长：{onlinetime}秒");
        Send(k_event_type_totalonlinetime, ("onlinetime", onlinetime));
    }

    /// <summary>
    /// Many neighbouring parameters share a type, so the compiler does not notice swapped
    /// arguments. Named arguments at the call are the surest way to keep, for example, cpu_usage
    /// and ram_usage apart.
    /// </summary>
    public static void Log_fps(
        int play_id, int play_lev, string scene_id, string coordinate, int fps, string game_set, string cpu, string gpu, string resolution,
        int ram, float cpu_usage, float ram_usage, float cpu_temp) =>
        Send(k_event_type_fps, ("play_id", play_id), ("play_lev", play_lev), ("scene_id", scene_id), ("coordinate", coordinate), ("fps", fps),
            ("game_set", game_set), ("cpu", cpu), ("gpu", gpu), ("resolution", resolution), ("ram", ram), ("cpu_usage", cpu_usage),
            ("ram_usage", ram_usage), ("cpu_temp", cpu_temp));

    // Battles.
    public static void Log_reachstage(int chapter, int stage) => Send(k_event_type_reachstage, ("chapter", chapter), ("stage", stage));
    /// <summary>
    /// Uses the same chapter and stage keys as the reachstage, endbattle and Battle events, so that
    /// the steps of one stage can be matched.
    /// </summary>
    public static void Log_startbattle(int chapter, int stage) => Send(k_event_type_startbattle, ("chapter", chapter), ("stage", stage));
    public static void Log_endbattle(int chapter, int stage, int star) =>
        Send(k_event_type_endbattle, ("chapter", chapter), ("stage", stage), ("star", star));

    /// <param name="Battle_result">"win" or "fail".</param>
    public static void Log_Battle(int chapter, int stage, string Battle_result) =>
        Send(k_event_type_Battle, ("chapter", chapter), ("stage", stage), ("Battle_result", Battle_result));

    /// <param name="result">"胜利" or "失败".</param>
    public static void Log_PVP_Match(string ID, int point_before, int point_after, string result) =>
        Send(k_event_type_PVP_Match, ("ID", ID), ("point_before", point_before), ("point_after", point_after), ("result", result));

    // Tasks and sign-in.
    public static void Log_task(string tasktype, string taskid, string taskname, string taskdesc, int taskresult) =>
        Send(k_event_type_task,
            ("tasktype", tasktype), ("taskid", taskid), ("taskname", taskname), ("taskdesc", taskdesc), ("taskresult", taskresult));

    /// <summary>
    /// Check_in is the constant 1: the event itself says that the sign-in took place, and only the
    /// day varies.
    /// </summary>
    public static void Log_sign_fulfill(int day) => Send(k_event_type_sign_fulfill, ("day", day), ("Check_in", 1));
    public static void Log_mission_finish(string mission_id) => Send(k_event_type_mission_finish, ("mission_id", mission_id));

    public static void Log_mission_claim(string mission_id)
    {
        // The id is used only to find the task; what goes out under mission_id is the task's
        // index. When GetTask gives null the pattern does not match, and no event is sent.
        if (XStaticMgr.instance.GetTask(mission_id) is { } task) Send(k_event_type_mission_claim, ("mission_id", task.index));
    }

    // What is gained and spent.
    /// <param name="Diamond_id">Not sent: it is always the same.</param>
    public static void Log_Diamond_change(string Diamond_id, float Diamond_change, string Diamond_Type, string Diamond_time) =>
        Send(k_event_type_Diamond_change,
            ("Diamond_id", XStaticTypeS.k_t_diamond), ("Diamond_change", Diamond_change),
            ("Diamond_Type", Diamond_Type), ("Diamond_time", Diamond_time));

    /// <summary>
    /// The amount is a long and stays one inside the dictionary, while Log_Diamond_change puts in a
    /// float, so code that reads these values back must not expect one numeric type for both.
    /// </summary>
    public static void Log_article_change(string article_id, long article_change, string article_type, string article_time) =>
        Send(k_event_type_article__change,
            ("article_id", article_id), ("article_change", article_change), ("article_type", article_type), ("article_time", article_time));

    public static void Log_Chapter_Gift(int chapter) => Send(k_event_type_Chapter_Gift, ("chapter", chapter));

    /// <summary>
    /// Sends the box level as well; Log_equip_box has the same ID and Opening_type keys but no
    /// level.
    /// </summary>
    public static void Log_Soldiers_box(string ID, string Opening_type, int Box_Lv) =>
        Send(k_event_type_Soldiers_box, ("ID", ID), ("Opening_type", Opening_type), ("Box_Lv", Box_Lv));

    public static void Log_equip_box(string ID, string Opening_type) => Send(k_event_type_equip_box, ("ID", ID), ("Opening_type", Opening_type));

    // Troops, equipment, items, vehicles.
    public static void Log_Equip_Levelup(string Equip_ID, int Equip_level, string Equip_Soldiers) =>
        Send(k_event_type_Equip_Levelup, ("Equip_ID", Equip_ID), ("Equip_level", Equip_level), ("Equip_Soldiers", Equip_Soldiers));

    public static void Log_Equip_obtain(string Equip_ID) => Send(k_event_type_Equip_obtain, ("Equip_ID", Equip_ID));
    public static void Log_Soldiers_Unlock(string ID) => Send(k_event_type_Soldiers_Unlock, ("ID", ID));

    /// <summary>
    /// Old level first, then the new one, as for items and vehicles: a rise from 5 to 6 sends
    /// levelup_before 5 and levelup_after 6.
    /// </summary>
    public static void Log_Soldiers_LevelUP(string ID, int levelup_before, int levelup_after) =>
        SendLevelUp(k_event_type_Soldiers_LevelUP, ID, levelup_before, levelup_after);

    public static void Log_Soldiers_talent(string ID, int Index) => Send(k_event_type_Soldiers_talent, ("ID", ID), ("Index", Index));
    public static void Log_Soldiers_deploy(string ID) => Send(k_event_type_Soldiers_deploy, ("ID", ID));
    public static void Log_Soldiers_remove(string ID) => Send(k_event_type_Soldiers_remove, ("ID", ID));
    public static void Log_Item_LevelUP(string ID, int levelup_before, int levelup_after) =>
        SendLevelUp(k_event_type_Item_LevelUP, ID, levelup_before, levelup_after);

    public static void Log_Vehicle_LevelUP(string ID, int levelup_before, int levelup_after) =>
        SendLevelUp(k_event_type_Vehicle_LevelUP, ID, levelup_before, levelup_after);

    /// <summary>
    /// Keeps the keys alike for soldiers, items and vehicles, so an edit here changes all three
    /// events. Log_Equip_Levelup does not pass through it, because it sends a single level and the
    /// soldiers.
    /// </summary>
    static void SendLevelUp(string name, string id, int before, int after) =>
        Send(name, ("ID", id), ("levelup_before", before), ("levelup_after", after));

    /// <summary>
    /// Makes a new dictionary on each call because Send writes into it. With a shared one, the keys
    /// of one event would turn up in the next.
    /// </summary>
    static Dictionary<string, object> GetLogCommonParams() => new() { ["app_id"] = k_log_app_id, ["os"] = "android", ["channel"] = "direct" };

    /// <summary>
    /// The way out for the events of this class. Values are typed as object, so numbers are boxed
    /// with their own type and not turned into text. An empty list is allowed and would send the
    /// common parameters alone.
    /// </summary>
    static void Send(string name, params ReadOnlySpan<(string key, object value)> own)
    {
        var parameters = GetLogCommonParams();
        // Assigning through the indexer, unlike Add, does not throw on a key that is there
        // already: the later value wins. An event with its own "os" key would thus replace
        // "android", so new keys must differ from the three common ones. Log_pass_id(12) ends up
        // with four entries: app_id, os, channel and pass_id = 12.
        foreach (var (key, value) in own) parameters[key] = value;
        // The dictionary is not touched here after this call, so the receiver does not see it
        // change through this method.
        XSdk.instance.Log(name, parameters);
    }
}
