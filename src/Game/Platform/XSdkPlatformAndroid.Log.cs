/*
 * Maps an analytics event to a tracker token and writes that token to the log. Log is the entry:
 * KeyOf turns the name and some of the parameters into one string, XStaticMgr looks up the token
 * for it, and attribution_log_event gets the token unless it is empty. No state is kept between
 * events.
 */
using System.Globalization;

namespace Convoy.Game;

// Analytics: an event becomes a key, and a key with a token in SEventAndroidTable is tracked. Its parameters stay here.
public sealed partial class XSdkPlatformAndroid : XSdkPlatformBase
{
    public override void Log(string name, Dictionary<string, object> parameters)
    {
        if (name == "") return;
        string token = XStaticMgr.instance.GetEventToken_Android(KeyOf(name, parameters));
        if (token != "") attribution_log_event(token);
    }

    /// <summary>No tracker hears of it on a desktop: the log line is all.</summary>
    static void attribution_log_event(string token) => Engine.Log.Info($"attribution event {token}");

    /// <summary>
    /// Only the arm that matches the name reads parameters, so one that it needs and does not find
    /// throws, while surplus ones are ignored. Chapter 3, stage 5 with Battle_result "win" gives
    /// 完成关卡_3_5, and any other result 完成关卡_3_5_0. Rewording an arm changes the key that is looked
    /// up.
    /// </summary>
    internal static string KeyOf(string name, Dictionary<string, object> parameters)
    {
        return name switch
        {
            XSdkHelper.k_event_type_Battle => $"完成关卡_{P("chapter")}_{P("stage")}{(P("Battle_result") == "win" ? "" : "_0")}",
            XSdkHelper.k_event_type_Chapter_Gift => $"购买章节礼包_{P("chapter")}",
            XSdkHelper.k_event_type_equip_box => $"开启装备宝箱_{P("ID")}_{P("Opening_type")}_1",
            XSdkHelper.k_event_type_Equip_obtain => $"装备获得_{P("Equip_ID")}",
            XSdkHelper.k_event_type_Item_LevelUP => $"道具升级_{P("ID")}_{P("levelup_after")}",
            XSdkHelper.k_event_type_mission_claim => $"任务完成_{P("mission_id")}",
            XSdkHelper.k_event_type_pass_id => $"新手步骤_{P("pass_id")}",
            XSdkHelper.k_event_type_sign_fulfill => $"每日签到_{P("day")}",
            XSdkHelper.k_event_type_Soldiers_box => $"开启兵种宝箱_{P("ID")}_{P("Opening_type")}_{P("Box_Lv")}",
            XSdkHelper.k_event_type_Soldiers_talent => $"学习天赋_{P("ID")}_{P("Index")}",
            XSdkHelper.k_event_type_Soldiers_Unlock => $"兵种激活_{P("ID")}",
            XSdkHelper.k_event_type_Vehicle_LevelUP => $"载具升级_{P("ID")}_{P("levelup_after")}",

            // One key for the whole kind.
            XSdkHelper.k_event_type_Equip_Levelup or XSdkHelper.k_event_type_PVP_Match or XSdkHelper.k_event_type_Soldiers_deploy
                or XSdkHelper.k_event_type_Soldiers_LevelUP or XSdkHelper.k_event_type_Soldiers_remove => name,
            _ => "",
        };

        // The invariant culture keeps keys independent of the device's language: 1.5 never turns
        // into 1,5. A null value becomes empty text.
        string P(string key) => Convert.ToString(parameters[key], CultureInfo.InvariantCulture)!;
    }
}
