/*
 * Turns the stages of a rewarded advert into named key-value events and hands them to Send, which
 * adds the common parameters. The request and send events come from the platform adapter, which
 * loads in advance and knows no screen yet, so they carry no position. The click, show and end
 * events come from Reward, with the labels that the screen passed in.
 */
namespace Convoy.Game;

// Analytics events of rewarded adverts: requested, offered, shown, ended.
public static partial class XSdkHelper
{
    public const string k_event_type_ad_request = "request";
    public const string k_event_type_ad_send = "send";
    public const string k_event_type_ad_button_show = "button_show";
    public const string k_event_type_ad_button_click = "button_click";
    public const string k_event_type_ad_show = "show";
    public const string k_event_type_ad_show_end = "show_end";

    /// <summary>
    /// Serves twice: as the ad_type value of the events and as the argument with which RitId looks
    /// up its id, so a changed text affects both.
    /// </summary>
    const string k_ad_type = "激励视频";
    /// <summary>
    /// Internal because XSdkPlatformAndroid passes it in when a load succeeds, and Log_send
    /// compares against the same constant.
    /// </summary>
    internal const string k_ad_code_loaded = "2000";

    public static void Log_request()
    {
        Log.Info("Log_request");
        Send(k_event_type_ad_request, ("ad_type", k_ad_type), ("rit_id", RitId));
    }

    /// <param name="ad_code">"2000" when the advert was loaded, else the error's name.</param>
    public static void Log_send(string ad_code)
    {
        Log.Info($"Log_send : {ad_code}");
        // The result follows from the code alone: "2000" gives "成功", and any other text, such as a
        // fault's name, gives "失败".
        Send(k_event_type_ad_send,
            ("ad_type", k_ad_type), ("rit_id", RitId), ("ad_code", ad_code), ("result", ad_code == k_ad_code_loaded ? "成功" : "失败"));
    }

    public static void Log_button_show(string ad_position, string ad_position_type, string rit_scene_describe)
    {
        Log.Info($"Log_button_show : {ad_position}");
        Send(k_event_type_ad_button_show,
            ("ad_type", k_ad_type), ("ad_position", ad_position), ("ad_position_type", ad_position_type), ("rit_id", RitId));
    }

    public static void Log_button_click(string ad_position, string ad_position_type, string rit_scene_describe) =>
        Send(k_event_type_ad_button_click,
            ("ad_type", k_ad_type), ("ad_position", ad_position), ("ad_position_type", ad_position_type), ("rit_id", RitId));

    /// <summary>
    /// Reward calls this before it asks the platform, so an advert that then fails to load has a
    /// show event too, followed by an end event with "加载失败".
    /// </summary>
    public static void Log_show(string ad_position, string ad_position_type, string rit_scene_describe)
    {
        Log.Info($"Log_show : {ad_position}");
        Send(k_event_type_ad_show,
            ("ad_type", k_ad_type), ("ad_position", ad_position), ("ad_position_type", ad_position_type), ("rit_id", RitId),
            ("rit_scene", "0"), ("rit_scene_describe", rit_scene_describe));
    }

    /// <param name="result">"成功", "无奖励关闭" or "加载失败".</param>
    public static void Log_show_end(string ad_position, string ad_position_type, string rit_scene_describe, string result)
    {
        Log.Info($"Log_show_end : {ad_position}, {result}");
        Send(k_event_type_ad_show_end,
            ("ad_type", k_ad_type), ("ad_position", ad_position), ("ad_position_type", ad_position_type), ("rit_id", RitId), ("result", result));
    }

    /// <summary>
    /// Asked for anew at each event and not cached, so XSdk.instance has to exist by then.
    /// </summary>
    static string RitId => XSdk.instance.GetADRitId(k_ad_type);
}
