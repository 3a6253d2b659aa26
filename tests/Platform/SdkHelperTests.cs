/*
 * Checks the static XSdkHelper calls from the outside: which analytics events reach a registered
 * adapter, which ones are passed on as attribution events, how the A/B pack is chosen and where
 * the install id comes from. Each test starts a TestGame, registers an adapter with XSdk.instance
 * and calls the helper. It then reads the result from the adapter, the log or Prefs.
 * XSdk.instance, XStaticMgr.instance and XPlayer.id are static, so the order of registration and
 * table loading within a test matters.
 */
namespace Convoy.Tests;

public sealed class SdkHelperTests : IDisposable
{
    sealed class Recorder : XSdkPlatformBase
    {
        public readonly List<string> Events = [];
        public string Id = "";
        /// <summary>
        /// Flattens an event to one line, name first and then key=value pairs in the order they are
        /// enumerated, so the expected strings also pin the parameter order.
        /// </summary>
        public override void Log(string name, Dictionary<string, object> parameters) =>
            Events.Add($"{name} {string.Join(' ', parameters.Select(pair => $"{pair.Key}={pair.Value}"))}");
        public override string GetUserUniqueID() => Id;
    }

    const string Common = "app_id=convoy os=android channel=direct";

    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    /// <summary>Leaves all other tables out.</summary>
    static void LoadTables<T>(params T[] rows) where T : class, ITableLoad, new()
    {
        // A fresh manager drops the tables of earlier calls, so a second LoadTables in one test
        // would discard the first.
        XStaticMgr.instance = new();
        PlayerTest.Lay(rows);
    }

    [Fact]
    public void Events_reach_the_adapter_with_the_common_parameters_first()
    {
        XSdkHelper.Log_guide(1, "no adapter, no event");
        XSdk.instance.Reg<Recorder>();
        // Registering the same adapter type twice must not double the events; each call below is
        // expected once.
        XSdk.instance.Reg<Recorder>();
        var adapter = XSdk.instance.Node.Get<Recorder>()!;
        LoadTables(new STaskTable { id = "7_2", index = 2 });

        XSdkHelper.Log_Diamond_change("x", 2.5f, "商城", "now");
        XSdkHelper.Log_send("2000");
        XSdkHelper.Log_send("");
        XSdkHelper.Log_mission_claim("7_2");
        // An id without a row sends nothing, while "7_2" sends the row's index, 2.
        XSdkHelper.Log_mission_claim("no such task");
        Assert.Equal(
            [$"Diamond_change {Common} Diamond_id=钻石 Diamond_change=2.5 Diamond_Type=商城 Diamond_time=now",
             $"send {Common} ad_type=激励视频 rit_id= ad_code=2000 result=成功",
             $"send {Common} ad_type=激励视频 rit_id= ad_code= result=失败",
             $"mission_claim {Common} mission_id=2"],
            adapter.Events);
    }

    [Fact]
    public void Events_with_a_token_are_tracked()
    {
        // The row id is the event name plus its arguments, and a defeat appends _0: stage 3-5
        // gives 完成关卡_3_5 when won and 完成关卡_3_5_0 when lost.
        LoadTables<SEventAndroidTable>(
            new() { id = "完成关卡_3_5", token = "won" }, new() { id = "完成关卡_3_5_0", token = "lost" }, new() { id = "开启装备宝箱_box_equip_1_T_1", token = "box" },
            new() { id = "Soldiers_LevelUP", token = "troop" }, new() { id = "载具升级_24_3", token = "vehicle" }, new() { id = "任务完成_1" });
        XSdk.instance.Reg<XSdkPlatformAndroid>();
        List<string> tracked = [];
        Log.Written += (_, line, _) => { if (line.StartsWith("attribution event ")) tracked.Add(line["attribution event ".Length..]); };

        XSdkHelper.Log_Battle(3, 5, "win");
        XSdkHelper.Log_Battle(3, 5, "fail");
        XSdkHelper.Log_equip_box("box_equip_1", "T");
        XSdkHelper.Log_Soldiers_LevelUP("21", 1, 2);
        XSdkHelper.Log_Vehicle_LevelUP("24", 2, 3);
        // Level 4 has no row, so nothing is tracked; the call before it matched 载具升级_24_3 by its
        // last argument.
        XSdkHelper.Log_Vehicle_LevelUP("24", 3, 4);
        XSdkHelper.Log_levelup(2, 1);
        Assert.Equal(["won", "lost", "box", "troop", "vehicle"], tracked);
    }

    [Fact]
    public void The_first_pack_that_is_stored_stays()
    {
        // sdk_config leaves both pack flags off and stores nothing, so a later choice can still be
        // made.
        XSdkHelper.SetABTestDefault(XSdkHelper.ABChoose.sdk_config);
        Assert.Equal(("use_config", false, false), (XSdkHelper.ABtest_config, XSdkHelper.UseAPack, XSdkHelper.UseBPack));
        Assert.False(Prefs.Has("abconfig"));

        XSdkHelper.SetABTestDefault(XSdkHelper.ABChoose.b);
        XSdkHelper.SetABTestDefault(XSdkHelper.ABChoose.a);
        // Once b is stored, neither a new default nor this direct assignment may replace it.
        XSdkHelper.SDK_Set_ABtest_config = XSdkHelper.ABtest_Astr;
        Assert.True(XSdkHelper.UseBPack);
        Assert.Equal("Bfast", Prefs.GetText("abconfig"));
    }

    [Fact]
    public void The_install_has_an_id_of_its_own_where_the_platform_gives_none()
    {
        XPlayer.id = "local";
        Assert.Equal(("local", "local"), (XSdkHelper.GetUserUniqueID(), XSdkHelper.GetDeviceID()));
        XSdk.instance.Reg<Recorder>();
        XSdk.instance.Node.Get<Recorder>()!.Id = "platform";
        Assert.Equal(("platform", "platform"), (XSdkHelper.GetUserUniqueID(), XSdkHelper.GetDeviceID()));
        // The id is static and would otherwise carry over into later tests.
        XPlayer.id = "";
    }
}
