/*
 * Checks the loading of resource packs, web sounds, downloads, WAV files and table files. The
 * constructor makes a new temp folder the persistent data path and turns hot update on, so the
 * loaders look there. Pack writes zip archives into the platform folder below it, and the tests
 * then load them by name through ResourcePackLoadTool. Failures are read back from the game's
 * error log or from the callbacks.
 */
using System.IO.Compression;

namespace Convoy.Tests;

public sealed class FileKitTests : IDisposable
{
    /// <summary>
    /// Answers any address with the same reply, and does so before Get returns.
    /// </summary>
    sealed class OneReply(WebReply reply) : IWebClient
    {
        public void Post(string address, byte[] body, string contentType, Action<WebReply> done) => throw new NotSupportedException();

        public void Get(string address, Action<WebReply> done, string? contentType = null) => done(reply);
    }

    readonly TestGame game = TestGame.Start();
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>
    /// Field initialisers run before this body, so the game is started and the folder exists when
    /// the paths are set.
    /// </summary>
    public FileKitTests() => (IOPath.Instance.IsHotUpdate, IOPath.Instance.PersistentDataPath) = (true, folder);

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The name is appended directly to the root path, which therefore has to end in a separator.
    /// Create mode throws if the archive exists, so a test can pack a name only once.
    /// </summary>
    static void Pack(string name, params (string Path, string Text)[] files)
    {
        Directory.CreateDirectory(IOPath.Instance.NowPlatformRootPath);
        using var zip = ZipFile.Open(IOPath.Instance.NowPlatformRootPath + name, ZipArchiveMode.Create);
        foreach (var (path, text) in files)
        {
            // A zip in Create mode allows one open entry at a time, so the writer must be disposed
            // before the next turn of the loop.
            using var writer = new StreamWriter(zip.CreateEntry(path).Open());
            writer.Write(text);
        }
    }

    [Fact]
    public void A_pack_brings_those_that_it_needs_and_what_was_loaded_outlives_them()
    {
        // The archive named Android holds the manifest, which maps a pack to those it needs. Tank
        // reaches wheel only through hull, and hull points back to tank, so loading must follow
        // indirect needs and still end on a cycle.
        Pack("Android", ("manifest.json", """{ "tank.zip": ["hull.zip"], "hull.zip": ["wheel.zip", "tank.zip"] }"""));
        Pack("tank.zip", ("packs/tank.tree", "tank\n  wheel : packs/wheel"));
        Pack("hull.zip", ("packs/hull.txt", "steel"));
        Pack("wheel.zip", ("packs/wheel.tree", "wheel\n  hub"));
        Assert.Null(Resources.Template("packs/wheel"));

        var tool = new Node("packs").Add<ResourcePackLoadTool>();
        Node? tank = null;
        tool.LoadObj<Node>("tank.zip", callback: found => tank = found);
        Assert.Equal("steel", Resources.Text("packs/hull"));
        // Releasing removes the texts of the needed packs, but the tank must stay clonable,
        // including the wheel that came from one of them.
        tool.ReleaseDependAssets();
        Assert.NotNull(XTools.Clone(tank!).Find("wheel/hub"));
        Assert.Null(Resources.Text("packs/hull"));
    }

    /// <summary>
    /// Covers an absent pack, a file that is no zip and a name with a parent step. good.zip itself
    /// is valid, so the third case has to fail because of its path.
    /// </summary>
    [Theory]
    [InlineData("missing.zip")]
    [InlineData("damaged.zip")]
    [InlineData("../Android/good.zip")]
    public void A_pack_that_cannot_be_loaded_is_logged(string name)
    {
        Pack("good.zip", ("good.txt", "text"));
        IOTool.CreateFileString(IOPath.Instance.NowPlatformRootPath + "damaged.zip", "no zip file");
        Assert.Null(new Node("packs").Add<ResourcePackLoadTool>().LoadAsset(name));
        Assert.Equal(["加载此包失败！ " + name], game.TakeErrors());
    }

    [Fact]
    public void A_scene_is_loaded_from_its_pack()
    {
        Pack("desert.zip", ("scenes/desert.tree", "desert\n  dune"));
        string? entered = null;
        new Node("packs").Add<ResourcePackLoadTool>().LoadScene("desert.zip", () => entered = Scenes.Current);
        game.Run(1);
        Assert.Equal("desert", entered);
    }

    /// <summary>
    /// The third case carries playable bytes, so the error alone must make it fail; the second has
    /// no error but no frames either.
    /// </summary>
    [Theory]
    [InlineData(50, null, "True")]
    [InlineData(0, null, "False")]
    [InlineData(50, "HTTP 404", "False")]
    public void A_sound_from_the_web_reports_its_end_or_its_failure(int frames, string? error, string outcome)
    {
        Web.Client = new OneReply(new WebReply("", error) { Bytes = SoundFiles.Mpeg(frames) });
        // Results are appended, so a second callback would show up as "TrueTrue".
        string heard = "";
        XSoundWeb.Play("sound", ended => heard += ended);
        game.Run(1.1f);
        // By now a failure must have been reported, while the 50-frame sound is still playing.
        Assert.Equal(outcome == "True" ? "" : outcome, heard);
        // Running through the whole time limit shows that it adds no late second result and that
        // the player is gone afterwards.
        game.Run(XSoundWeb.k_time_out_second);
        Assert.Equal(outcome, heard);
        Assert.Null(Scenes.Find<XSoundWeb>());
    }

    [Fact]
    public void A_download_is_stored_only_when_it_succeeds_and_stays_in_its_folder()
    {
        using var backend = new TestBackend();
        backend.Answer = (path, _) => path switch { "good" => (200, path), "empty" => (204, ""), _ => (404, path) };
        Directory.CreateDirectory($"{folder}/inner");
        // The first download writes the file. The 404 and the empty 204 aim at the same path and
        // must leave it alone, and the last steps out of "inner", so "escaped" must not appear.
        XSoundWeb.DownFile(backend.Address + "good", $"{folder}/sound");
        XSoundWeb.DownFile(backend.Address + "bad", $"{folder}/sound");
        XSoundWeb.DownFile(backend.Address + "empty", $"{folder}/sound");
        XSoundWeb.DownFile(backend.Address + "good", $"{folder}/inner/../escaped");
        game.Step();
        Assert.Equal("good", IOTool.LoadFileString(Assert.Single(Directory.GetFiles(folder))));
    }

    [Fact]
    public void A_local_wav_file_becomes_a_clip()
    {
        IOTool.CreateFileBytes($"{folder}/good", SoundFiles.Wav(4000, 0));
        // Thirty bytes are fewer than the 44 of a plain WAV header, so this file has to take the
        // failure path, recorded as -1.
        IOTool.CreateFileBytes($"{folder}/cut", SoundFiles.Wav(4000, 0)[..30]);
        List<float> lengths = [];
        foreach (string name in new[] { "good", "cut", "missing" })
            XSoundWeb.LoadWav_($"{folder}/{name}", (_, clip) => lengths.Add(clip.Length), _ => lengths.Add(-1));
        game.Step();
        Assert.Equal([.5f, -1, -1], lengths);
    }

    [Fact]
    public void A_loose_table_file_can_be_registered_and_an_unregistered_type_is_logged()
    {
        var tool = ConfigTableTool.Instance;
        Directory.CreateDirectory(tool.TablePath);
        byte[] oneRow = new byte[512];
        (oneRow[0], oneRow[4]) = (1, 7);                            // the row count and the row's id; all else is zero
        // This is the folder that TablePath named above; GetTableData finds the file there by its
        // bare name.
        IOTool.CreateFileBytes($"{folder}/Android/Table/example", oneRow);
        var table = new ConfigTableBase<ExampleTable>();
        table.Load(tool.GetTableData("example"));
        tool._Tables[typeof(ExampleTable)] = table;
        Assert.Equal((1, 7u), (tool.GetTableCount<ExampleTable>(), tool.GetRecord<ExampleTable>((ushort)7)?.Id));
        Assert.Empty(game.Errors);

        // Init drops the table registered by hand, so the same lookup now gives null and logs one
        // error.
        tool.Init();
        Assert.Null(tool.GetRecord<ExampleTable>(7u));
        Assert.Equal(["查找表数据，未找到表： ExampleTable"], game.TakeErrors());
    }
}
