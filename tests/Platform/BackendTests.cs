/*
 * Tests the web requests and the backend copy of the player's save against a small server that
 * runs inside the test. Answer decides the status and text of each reply, and Requests records
 * what arrived. The constructor points XWTools at that server, and a reply reaches its callback
 * only when the game steps. The save tests call Init before Load, and change Answer in between to
 * play a refusal or a later start. Local values lie in Prefs under the player's id, each with its
 * own time of writing.
 */
using System.Text.Json.Nodes;

namespace Convoy.Tests;

public sealed class BackendTests : IDisposable
{
    const string keys = "xsave_dt,money,level";

    readonly TestGame game = TestGame.Start();
    readonly TestBackend backend = new();

    public BackendTests() => XWTools.setAjaxServerUrl(backend.Address);

    public void Dispose()
    {
        backend.Dispose();
        game.Dispose();
    }

    /// <summary>
    /// Gives 0 for success, the code for a failure, and null if no callback came. The failure
    /// callback also asserts that nothing was reported before it. An address given through other
    /// stays set for later calls.
    /// </summary>
    int? Ask(TestBackend? other = null)
    {
        if (other is not null) XWTools.setAjaxServerUrl(other.Address);
        int? result = null;
        XWTools.myAjax("path", null, (_, _) => result = 0, (ret, _) => { Assert.Null(result); result = ret; });
        game.Step();
        return result;
    }

    static void Init()
    {
        // The id has to be set before Init, as it is part of the names under which local values
        // are stored.
        XPlayer.id = "ABCDEFGH";
        XSave.instance.Init(XSdkHelper.GetUserUniqueID, "xsave_dt", true, keys);
    }

    /// <summary>
    /// Returns only what is known at once: null while a reply is outstanding, since that needs a
    /// game step after this method has returned.
    /// </summary>
    static bool? Load(bool wipe = false)
    {
        bool? result = null;
        XSave.instance.LoadAndCreate(wipe, "version", "0.0.2", keys, () => 0, () => { }, done => XSave.instance.DeleteAll(done), ok => result = ok);
        return result;
    }

    /// <summary>
    /// The server puts the request's own number in place of {id}. A wrong number, a missing ret, a
    /// doubled key, a broken character, text that is no object and a 404 all end as -1 with one
    /// logged error. A code such as 7 is a proper answer and is passed on without an error.
    /// </summary>
    [Theory]
    [InlineData(200, """{"msg_id":{id},"ret":0}""", 0)]
    [InlineData(200, """{"msg_id":{id},"ret":7}""", 7)]
    [InlineData(200, """{"msg_id":0,"ret":0}""", -1)]
    [InlineData(200, """{"msg_id":{id}}""", -1)]
    [InlineData(200, """{"msg_id":{id},"ret":0,"save_data_s":{"money":{},"money":{}}}""", -1)]
    [InlineData(200, """{"msg_id":{id},"ret":0,"save_data_s":{"money":{"value":"\ud800"}}}""", -1)]
    [InlineData(200, "null", -1)]
    [InlineData(200, "<html>", -1)]
    [InlineData(200, "", -1)]
    [InlineData(404, """{"msg_id":{id},"ret":0}""", -1)]
    public void Each_reply_ends_in_one_callback(int status, string reply, int result)
    {
        backend.Answer = (_, _) => (status, reply);
        Assert.Equal(result, Ask());
        Assert.Equal(result == -1 ? 1 : 0, game.TakeErrors().Count);
    }

    [Fact]
    public void A_backend_that_is_silent_or_gone_is_a_failure()
    {
        using var silent = new TestBackend(timeoutSeconds: .1f) { Answer = (_, _) => (200, null) };
        Assert.Equal(-1, Ask(silent));
        silent.Stop();
        // Goes to the stopped server, whose address is still set from the call before. The first
        // failure was a timeout, this one a refused connection.
        Assert.Equal(-1, Ask());
        game.ExpectErrors("onPostIOError", "onPostIOError");
    }

    [Fact]
    public void A_huge_reply_fails_and_only_its_beginning_is_logged()
    {
        backend.Answer = (_, _) => (200, new string('x', 100_000));
        Assert.Equal(-1, Ask());
        Assert.InRange(game.TakeErrors().Single().Length, 100, 1000);
    }

    /// <summary>
    /// A bad address or content type has to come back as an error in the reply, not as an exception
    /// from Post. The limit of ten seconds turns a callback that never comes into a failed test
    /// instead of a hang.
    /// </summary>
    [Theory]
    [InlineData("no-scheme/path", "text/plain")]
    [InlineData("gopher://127.0.0.1/", "text/plain")]
    [InlineData("http://127.0.0.1/", "no type")]
    public async Task A_request_that_cannot_be_sent_fails(string address, string contentType)
    {
        var reply = new TaskCompletionSource<WebReply>();
        new HttpWebClient().Post(address, [], contentType, reply.SetResult);
        Assert.NotNull((await reply.Task.WaitAsync(TimeSpan.FromSeconds(10))).Error);
    }

    /// <summary>
    /// Only the broken entry is dropped; the level beside it still arrives, and the load as a whole
    /// succeeds.
    /// </summary>
    [Fact]
    public void A_saved_value_that_is_no_string_counts_as_absent()
    {
        backend.Answer = (_, _) => (200, """{"msg_id":{id},"ret":0,"save_data_s":{"money":{"value":false},"level":{"value":"7"}}}""");
        Dictionary<string, string>? loaded = null;
        XWMgr.loadDataS("id", keys, (_, values, _) => loaded = values);
        game.Step();
        Assert.Equal(new() { ["level"] = "7" }, loaded);
    }

    [Fact]
    public void The_backend_can_turn_features_on_for_one_run()
    {
        backend.Answer = (path, fields) => (200, path == "turnOn/getTurnOnS" && fields["game"] == "varo"
            ? """{"msg_id":{id},"ret":0,"key_s":["商城","任务"]}""" : "");
        XMainGameWeb.Server_CheckTurnOn();
        game.Step();
        Assert.True(XTurnOn.instance.IsOn("商城") && XTurnOn.instance.IsOn("任务") && !XTurnOn.instance.IsOn("巡逻"));
        // Loading the switches again, as a start does, must drop what the backend had turned on,
        // even for a key named in the list.
        XTurnOn.instance.Load(["商城"]);
        Assert.False(XTurnOn.instance.IsOn("商城"));
    }

    [Fact]
    public void Each_request_has_its_own_path_and_fields_and_the_log_sends_nothing()
    {
        List<int> results = [];
        XWeb.save.saveData("me", "money", "10", results.Add);
        // Read after the request was made, so the comparison needs XTime to stand still between
        // game steps.
        string now = $"{XTime.TimeStampMs}";
        XWeb.save.loadDataS("me", "a,b", (ret, _, _) => results.Add(ret));
        XWeb.save.delDataS("me", "a,b", results.Add);
        // Sends nothing: there are four results, and the message numbers run from 1 to 4 without a
        // gap.
        XWeb.sdklog.log("event", "details");
        XWMgr.sdk_log("event", "A", "linux", "me", "details", "varo", "1", results.Add);
        game.Step();
        Assert.Equal([0, 0, 0, 0], results);
        Assert.Equal([
            $"save/updateUserSave?id=me&savekey=money&gameData=10&timestamp={now}&msg_id=1",
            "save/getUserSaves?id=me&keys=a,b&msg_id=2",
            "save/deleteUserSaves?id=me&keys=a,b&msg_id=3",
            "sdkLog/log?game=varo&version=1&platform=linux&ab=A&uid=me&name=event&params=details&msg_id=4"], backend.Requests);
    }

    [Fact]
    public void A_request_ends_with_its_scene()
    {
        bool called = false;
        XWTools.myAjax("path", new JsonObject(), (_, _) => called = true, (_, _) => called = true);
        // Destroying a root changes the collection, so the loop goes over a copy.
        foreach (var node in Scenes.Roots.ToArray()) node.DestroyNow();
        game.Step();
        Assert.False(called);
    }

    /// <summary>
    /// The first save is refused with 5, so money goes out again with the second, which is
    /// accepted, and not with the third. That makes two requests for money, while xsave_dt goes
    /// with each of the three saves.
    /// </summary>
    [Fact]
    public void The_copy_sends_what_changed_until_it_is_acknowledged()
    {
        Init();
        backend.Answer = (_, _) => (200, """{"msg_id":{id},"ret":0,"save_data_s":{}}""");
        Assert.Null(Load());
        game.Step();
        XSave.instance.SetString("money", "10&=|,军营");
        backend.Answer = (_, _) => (200, """{"msg_id":{id},"ret":5}""");
        backend.Requests.Clear();
        long now = XTime.TimeStampMs;
        XSave.instance.Save();
        game.Step();
        Assert.Matches($@"^save/updateUserSave\?id=ABCDEFGH&savekey=money&gameData=10&=\|,军营&timestamp={now}&msg_id=\d+$", backend.Requests[0]);

        backend.Answer = (_, _) => (200, """{"msg_id":{id},"ret":0}""");
        for (int times = 0; times < 2; times++)
        {
            XSave.instance.Save();
            game.Step();
        }
        Assert.Equal(2, backend.Requests.Count(request => request.Contains("savekey=money")));
        Assert.Equal(3, backend.Requests.Count(request => request.Contains("savekey=xsave_dt")));
    }

    /// <summary>
    /// Money is newer on the backend by one millisecond and wins; level has the same time on both
    /// sides, and a tie keeps the local value. The xsave_dt entry is a bare text instead of an
    /// object and must not spoil the rest.
    /// </summary>
    [Fact]
    public void At_a_start_the_value_written_last_counts_and_nothing_of_the_player_is_lost()
    {
        long now = XTime.TimeStampMs;
        foreach (var (key, value) in new[] { ("money", "local"), ("level", "local"), ("talent", "local") })
        {
            Prefs.Set("ABCDEFGH_" + key, value);
            Prefs.Set($"ABCDEFGH_{key}_xsave_dt", now.ToString());
        }
        var lines = new List<string>();
        Log.Written += (_, line, _) => lines.Add(line);
        backend.Answer = (_, _) => (200, """
            {"msg_id":{id},"ret":0,"save_data_s":{"xsave_dt":"","money":{"value":"backend","ts":"later"},"level":{"value":"backend","ts":"now"}}}
            """.Replace("later", $"{now + 1}").Replace("now", $"{now}"));
        Init();
        Load();
        game.Step();
        Assert.Equal("backend", XSave.instance.GetString("money", ""));
        Assert.Equal("local", XSave.instance.GetString("level", ""));
        Assert.Equal("local", XSave.instance.GetString("talent", ""));      // the backend has never heard of it
        // The log may show only the first four characters of the player's id.
        Assert.DoesNotContain(lines, line => line.Contains("ABCDEFGH"));
        Assert.Contains(lines, line => line.Contains("uid: ABCD..."));
    }

    /// <summary>
    /// All local values are newer than the backend's, but only money differs, so level need not be
    /// sent. The first save sends money and xsave_dt, the second only xsave_dt.
    /// </summary>
    [Fact]
    public void What_was_cut_off_at_closing_is_sent_once_after_the_next_start()
    {
        long closed = XTime.TimeStampMs;
        foreach (var (key, value) in new[] { ("xsave_dt", $"{closed}"), ("money", "20"), ("level", "3") })
        {
            Prefs.Set("ABCDEFGH_" + key, value);
            Prefs.Set($"ABCDEFGH_{key}_xsave_dt", $"{closed}");
        }
        backend.Answer = (path, _) => (200, path != "save/getUserSaves" ? """{"msg_id":{id},"ret":0}""" : """
            {"msg_id":{id},"ret":0,"save_data_s":{"xsave_dt":{"value":"1","ts":"1"},"money":{"value":"10","ts":"1"},"level":{"value":"3","ts":"1"}}}
            """);
        Init();
        Load();
        game.Step();
        backend.Requests.Clear();
        for (int times = 0; times < 2; times++)
        {
            XSave.instance.Save();
            game.Step(1);
        }
        // Cut at "&" and "=", a request gives the path with "?id", the id, "savekey" and then the
        // key, which is piece 3.
        Assert.Equal(["money", "xsave_dt", "xsave_dt"], backend.Requests.Select(request => request.Split('&', '=')[3]));
        Assert.Contains("&gameData=20&", backend.Requests[0]);
    }

    /// <summary>
    /// Load and wipe use different requests, and a failure of either has to end the start with
    /// false. The errors are expected in the order of the loop, load first.
    /// </summary>
    [Fact]
    public void A_failed_load_or_wipe_is_a_failed_start_and_without_an_address_there_is_no_copy()
    {
        backend.Answer = (_, _) => (500, "");
        foreach (bool wipe in new[] { false, true })
        {
            bool? result = null;
            Init();
            XSave.instance.LoadAndCreate(wipe, "version", "0.0.2", keys, () => 0, () => { }, done => XSave.instance.DeleteAll(done), ok => result = ok);
            game.Step();
            Assert.False(result);
        }
        game.ExpectErrors("save/getUserSaves", "save/deleteUserSaves");
        XWTools.ajax_server_url = "";
        Init();
        // With no address there is nothing to wait for, so the result is there without a game
        // step.
        Assert.True(Load());
    }
}
