/*
 * Checks that logged errors are posted to a web address and that files reach an FTP server, both
 * against loopback servers. xUnit makes a new instance for each test case, so the field
 * initialisers give it a fresh game, backend and temp file, and Dispose removes them. The report
 * tests set the static address in ZezEru39 and then raise errors through Log. The FTP tests start
 * their own ScriptedFtpServer and must call UpLoadFiles.Init with its address before any transfer,
 * since UpLoadFiles is static as well.
 */
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Convoy.Game.UPLoadFTP;

namespace Convoy.Tests;

public sealed class ErrorReportTests : IDisposable
{
    readonly TestGame game = TestGame.Start();
    readonly TestBackend backend = new();
    /// <summary>
    /// GetTempFileName creates an empty file on disk, so it has to be deleted even if a test never
    /// writes to it.
    /// </summary>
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
        // 1.9 seconds must show as onlinetime = 1: whole seconds, cut rather than rounded.
        game.Run(1.9f);
        // A warning must not use up the single report that OnlyOnce allows.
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
        // With onlyOnce set, the limit would hide a report about a failed report, so this test
        // turns it off.
        Listen(onlyOnce: false);
        Log.Error("unsent");
        Assert.Empty(backend.Requests);

        ZezEru39.i_url_err = backend.Address + "log?text=";
        // The 500 makes the transfer itself log an error. If that were reported too, each failure
        // would cause the next request; a single request after .2 seconds rules this out.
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
        // Null means that neither callback ran. The value is checked straight after the call, so
        // the callback has to run before FTP_Upload returns.
        bool? uploaded = null;
        XMainGameWeb.FTP_Upload(file, () => uploaded = true, () => uploaded = false);
        Assert.Equal((true, content), (uploaded, server.Files["bakSave.json"]));
        // The server ends each name with a line break, which leaves an empty last entry in the
        // list.
        Assert.Equal(["bakSave.json", ""], UpLoadFiles.GetFileList(server.Address)!);
        Assert.Equal((true, false), (UpLoadFiles.checkFileExist("", "bakSave.json"), UpLoadFiles.checkFileExist("", "other")));

        // The second call must succeed without another MKD, because the server's list would record
        // a duplicate.
        Assert.True(UpLoadFiles.MakeDir("saves") && UpLoadFiles.MakeDir("saves"));
        Assert.Equal(["saves"], server.Directories);
        Assert.False(UpLoadFiles.DirectoryIsExist(server.Address + "other"));
        // %0D%0A is an escaped line break, which would end the FTP command and begin another, so
        // the result must be null.
        Assert.Null(UpLoadFiles.GetFileList(server.Address + "saves%0D%0AMKD%20other/"));

        Assert.True(UpLoadFiles.UploadFiles(file, "存档 100%25.json"));
        Assert.True(UpLoadFiles.checkFileExist("", "存档 100%25.json"));
    }

    /// <summary>
    /// Loopback gets a plain login in the test above, but another host must offer TLS first. With
    /// "plain data" the login is encrypted and PROT is refused, so the password goes out and the
    /// file does not. In the last two cases the session must end before PASS.
    /// </summary>
    [Theory]
    [InlineData("sound", true, true)]
    [InlineData("plain data", true, false)]
    [InlineData("untrusted", false, false)]
    [InlineData("no TLS", false, false)]
    public void Another_host_gets_the_login_and_the_file_only_over_TLS(string kind, bool getsPassword, bool getsFile)
    {
        using var certificate = SelfSigned("ftp.test");
        using var server = new ScriptedFtpServer
        {
            Certificate = kind == "no TLS" ? null : certificate,
            HasPlainData = kind == "plain data",
        };
        // The address names ftp.test, so the upload code treats it as a foreign host; only the
        // connection itself is sent to loopback.
        UpLoadFiles.BeforeConnect = client =>
        {
            client.Host = "127.0.0.1";
            if (kind != "untrusted") client.ValidateCertificate += (_, check) => check.Accept = certificate.Equals(check.Certificate);
        };
        UpLoadFiles.Init(server.Address.Replace("127.0.0.1", "ftp.test"), "player", "secret");
        File.WriteAllText(file, "content");
        // The tuple is evaluated from left to right, so the upload has finished before GotPassword
        // is read.
        Assert.Equal((getsFile, getsPassword), (UpLoadFiles.UploadFiles(file, "save"), server.GotPassword));
        Assert.Equal(getsFile ? ["content"] : [], server.Files.Values);
    }

    static X509Certificate2 SelfSigned(string host)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        using var made = new CertificateRequest($"CN={host}", key, HashAlgorithmName.SHA256)
            .CreateSelfSigned(DateTimeOffset.UnixEpoch, DateTimeOffset.UnixEpoch.AddYears(200));
        return X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pfx), null);       // Windows can't serve with a key in memory
    }

    /// <summary>
    /// Covers a wrong password, a full server and two unacceptable names. The full server refuses
    /// only after it has read the data, so the client must heed the final reply and not just a
    /// completed write.
    /// </summary>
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
