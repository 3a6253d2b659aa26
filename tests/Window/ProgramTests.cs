/*
 * Runs the built program as a separate process and judges it from outside, by its exit code, its
 * two output streams and the files it leaves. Run builds the command line, lets a test alter the
 * start information through a callback, gathers both streams and returns a tuple for the test to
 * compare. Tests that depend on Linux variables or devices return at once on other systems and so
 * pass there without checking anything. A test that expects a save or a picture gives the program
 * a place of its own for it and deletes that afterwards.
 */
using System.Diagnostics;
using SkiaSharp;

namespace Convoy.Tests;

/// <summary>The program as a player or a developer starts it.</summary>
public sealed class ProgramTests
{
    [Fact]
    public void Without_a_display_it_ends_with_one_sentence()
    {
        if (!OperatingSystem.IsLinux()) return;                     // the others always have one
        // The child inherits the environment of the tests, so an empty DISPLAY has to replace the
        // real one; otherwise the program would find a screen on a developer's machine.
        var (code, _, errors) = Run(start => start.Environment["DISPLAY"] = "");
        Assert.Equal(3, code);
        Assert.Equal("Convoy needs a display to open its window, and this machine offers none.", errors.Trim());
    }

    [Fact]
    public void With_an_old_graphics_driver_it_ends_with_one_sentence()
    {
        if (!OperatingSystem.IsLinux()) return;
        // Mesa reads this variable and reports OpenGL 2.1, which is below the 3.3 that the window
        // needs. The pattern leaves the text after "GLX:" open, because its wording isn't the
        // program's own.
        var (code, _, errors) = Run(start => start.Environment["MESA_GL_VERSION_OVERRIDE"] = "2.1", "--measure", "1");
        Assert.Equal(3, code);
        Assert.Matches(@"^Convoy can't open its window, which needs a graphics driver with OpenGL 3\.3 \(GLX: .*\)\.$", errors.Trim());
    }

    /// <summary>Without any native library, several threads fail at the same time.</summary>
    [Fact]
    public void Without_its_native_libraries_it_writes_a_report_and_ends_with_one_sentence()
    {
        if (!OperatingSystem.IsLinux()) return;                     // elsewhere it would use the real saved game
        string folder = Path.Combine(AppContext.BaseDirectory, "bare"), home = Path.Combine(folder, "home");
        Directory.CreateDirectory(home);
        try
        {
            // The enumeration doesn't descend into subdirectories, so native libraries that lie in
            // those are missing from the copy, while the managed ones beside Convoy.dll are there.
            foreach (string file in Directory.EnumerateFiles(AppContext.BaseDirectory, "*.*"))
                File.Copy(file, Path.Combine(folder, Path.GetFileName(file)), overwrite: true);
            var (code, _, errors) = Run(start =>
            {
                // Run puts the path of the program first, so replacing item 0 starts the copy
                // instead of the complete program.
                start.ArgumentList[0] = Path.Combine(folder, "Convoy.dll");
                start.Environment["XDG_DATA_HOME"] = home;
            });
            string report = $"{home}/convoy/crash.txt";
            // Code and sentence are compared as one tuple, so a failure shows both, and the
            // sentence tells what went wrong when the code differs.
            Assert.Equal((6, $"Convoy has stopped because of an error; please send this file to whoever gave you the game: {report}"),
                (code, errors.Trim()));
            Assert.Contains(nameof(DllNotFoundException), File.ReadAllText(report));
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    [Fact]
    public void A_full_disk_behind_the_output_does_not_change_how_it_ends()
    {
        if (!OperatingSystem.IsLinux()) return;
        var (code, _, _) = Run(start =>
        {
            // The words have to be copied before the list is cleared, since they are added again
            // behind the shell's own arguments.
            string[] words = [.. start.ArgumentList];
            start.FileName = "sh";
            start.ArgumentList.Clear();
            // The shell takes the word after the script as $0 and the rest as "$@", so the extra
            // "sh" keeps the path of the program from being swallowed. Writing to /dev/full fails
            // as on a full disk, and exec makes the exit code that of dotnet itself.
            foreach (string word in (string[])["-c", "exec dotnet \"$@\" 2>/dev/full", "sh", .. words]) start.ArgumentList.Add(word);
            start.Environment["XDG_DATA_HOME"] = "/dev/null";       // where no save can be opened
        });
        Assert.Equal(4, code);
    }

    /// <summary>
    /// The words are split at spaces, so no argument in a row can contain one. "Infinity" is there
    /// because it parses as a float and has to be refused by its value; "Convoy.dll/a.png" can't be
    /// written because Convoy.dll is a file, not a directory.
    /// </summary>
    [Theory]
    [InlineData("--picture nowhere", "neither a scene nor a template 'nowhere'")]
    [InlineData("--picture XUIs/kit/showcase --tap nobody", "'nobody' is not on the screen")]
    [InlineData("--size big", "--size big")]
    [InlineData("--tap star_btn", "need --picture")]
    [InlineData("--picture game --after Infinity", "--after Infinity")]
    [InlineData("--picture XUIs/kit/row --to Convoy.dll/a.png", "could not be written")]
    public void An_invalid_command_line_is_an_error(string words, string reason)
    {
        var (code, output, errors) = Run(null, words.Split(' '));
        Assert.NotEqual(0, code);
        Assert.Contains(reason, output + errors);
        Assert.DoesNotContain("saved", output);
    }

    [Theory]
    [InlineData("9-9")]
    [InlineData("1-4")]
    public void A_player_at_a_stage_that_does_not_exist_is_an_invalid_command_line(string stage)
    {
        // The trimmed text must equal the sentence, so one more line in either stream fails the
        // test.
        var (code, output, errors) = Run(null, "--picture", "game", "--player", stage);
        Assert.Equal((2, $"--player {stage}: no such stage"), (code, (output + errors).Trim()));
    }

    [Fact]
    public void Draws_a_picture_of_the_wanted_size_that_is_not_blank()
    {
        string file = Path.Combine(Path.GetTempPath(), $"convoy-{Guid.NewGuid():n}.png");
        var (code, output, errors) = Run(null, "--picture", "game", "--size", "270x480", "--after", "4", "--to", file);
        Assert.True(code == 0, output + errors);
        // The picture is decoded into memory here, so the file can go before the assertions that
        // may fail.
        using var picture = SKBitmap.Decode(file);
        File.Delete(file);
        Assert.Equal((270, 480), (picture.Width, picture.Height));
        foreach (int top in new[] { 0, 240, 400 })                  // sky, camp and ground
            Assert.True(Colours(picture, top, 60) > 50, $"{Colours(picture, top, 60)} colours from line {top} on");
    }

    [Fact]
    public void The_game_starts_while_its_window_opens_and_ends_with_a_save()
    {
        if (!OperatingSystem.IsLinux()) return;                     // elsewhere it would use the real saved game
        string home = Directory.CreateTempSubdirectory("convoy").FullName;
        try
        {
            // The save must land below this directory: prefs.json is looked for there once the
            // program has ended.
            var (code, output, errors) = Run(start => start.Environment["XDG_DATA_HOME"] = home,
                "--tutorial", "off", "--size", "270x480", "--screenshot", $"{home}/a.png");
            Assert.Equal((0, $"saved {home}/a.png"), (code, (output + errors).Trim()));
            Assert.True(File.Exists($"{home}/convoy/prefs.json"));
        }
        finally { Directory.Delete(home, recursive: true); }
    }

    static int Colours(SKBitmap picture, int top, int height) =>
        picture.Pixels.Skip(top * picture.Width).Take(height * picture.Width).Distinct().Count();

    /// <summary>
    /// A null change starts the program with nothing but the given words. The callback runs last
    /// before the start, so it can override whatever was set here.
    /// </summary>
    static (int Code, string Output, string Errors) Run(Action<ProcessStartInfo>? change, params string[] words)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Convoy.dll"), .. words])
        {
            RedirectStandardOutput = true, RedirectStandardError = true, WorkingDirectory = AppContext.BaseDirectory,
        };
        change?.Invoke(start);
        using var program = Process.Start(start)!;
        // Both streams are read while the program runs. If they were read after the wait, a full
        // pipe would block the program, and it would never end.
        var output = program.StandardOutput.ReadToEndAsync();
        var errors = program.StandardError.ReadToEndAsync();
        if (!program.WaitForExit(TimeSpan.FromMinutes(2)))
        {
            // Killing the program closes its ends of the pipes, which lets both readers finish, so
            // the message below can show what was written until then.
            program.Kill();
            Assert.Fail($"the program did not end: {output.Result}{errors.Result}");
        }
        return (program.ExitCode, output.Result, errors.Result);
    }
}
