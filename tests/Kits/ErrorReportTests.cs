using Convoy.Game.UPLoadFTP;

namespace Convoy.Tests;

public sealed class ErrorReportTests : IDisposable
{
    readonly TestGame game = TestGame.Start();
    readonly TestBackend backend = new();
    readonly string file = Path.GetTempFileName();

    public void Dispose()
    {
        File.Delete(file);
        backend.Dispose();
        game.Dispose();
    }

    static XEngineLogEvent Listen(bool onlyOnce)
    {
        var reports = new Node("reports").Add<XEngineLogEvent>();
        reports.OnlyOnce = onlyOnce;
        reports.Init("game", "1.0.2", "ABCDEFGHIJ", "ABCDEFGHIJ");
        return reports;
    }

    [Fact]
    public void Only_the_first_error_is_reported_and_without_the_player_s_id()
    {
        ZezEru39.i_url_err = backend.Address + "log?text=";
        Listen(onlyOnce: true);
        game.Run(1.9f);
        Log.Warning("harmless");
        Log.Error("broken");
        Log.Error("broken again");
        Assert.Equal("log?text=[game] onlinetime = 1 \n condition = broken \n stackTrace =  \n type = Error \n version = 1.0.2 \n"
            + " pid = ABCD... \n did = ABCD... \n platform = android", Assert.Single(backend.Requests));
        game.ExpectErrors("broken", "broken again");
    }

    [Fact]
    public void A_failed_transfer_is_not_reported_in_turn_and_the_shipped_game_sends_nothing()
    {
        ZezEru39.SetGame("game");
        Listen(onlyOnce: false);
        Log.Error("unsent");
        Assert.Empty(backend.Requests);

        ZezEru39.i_url_err = backend.Address + "log?text=";
        backend.Answer = (_, _) => (500, "");
        Log.Error("broken");
        game.Run(.2f);
        Assert.Single(backend.Requests);
        Assert.Contains("HTTP 500", game.TakeErrors());
    }

    [Fact]
    public void Files_and_directories_reach_the_server()
    {
        using var server = new ScriptedFtpServer();
        UpLoadFiles.Init(server.Address, "player", "secret");
        string content = new('x', 5000);
        File.WriteAllText(file, content);
        bool? uploaded = null;
        XMainGameWeb.FTP_Upload(file, () => uploaded = true, () => uploaded = false);
        Assert.Equal((true, content), (uploaded, server.Files["bakSave.json"]));
        Assert.Equal(["bakSave.json", ""], UpLoadFiles.GetFileList(server.Address)!);
        Assert.Equal((true, false), (UpLoadFiles.checkFileExist("", "bakSave.json"), UpLoadFiles.checkFileExist("", "other")));

        Assert.True(UpLoadFiles.MakeDir("saves") && UpLoadFiles.MakeDir("saves"));
        Assert.Equal(["saves"], server.Directories);
    }

    [Theory]
    [InlineData("save", "wrong", false)]
    [InlineData("save", "secret", true)]
    [InlineData("../save", "secret", false)]
    [InlineData("save\r\nDELE other", "secret", false)]
    public void An_upload_that_is_refused_or_unsafe_fails(string name, string password, bool isFull)
    {
        using var server = new ScriptedFtpServer { IsFull = isFull };
        UpLoadFiles.Init(server.Address, "player", password);
        File.WriteAllText(file, "content");
        Assert.False(UpLoadFiles.UploadFiles(file, name));
        Assert.Empty(server.Files);
    }
}
