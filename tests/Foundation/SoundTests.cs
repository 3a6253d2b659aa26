/*
 * Covers effects, music, clip loading and the preloaded fast sound against a simulated clock. A
 * test starts a game, plays the shared one-second clip or a small laid one, advances the frames
 * and then looks at the AudioSource beside the sound component. Callbacks write to a list, so
 * their order and number can be compared. XSound.isOn and XMusic.ban are static, and the tests
 * that change them set them back before they end.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class SoundTests
{
    /// <summary>
    /// One second long, so the run times below can be read as shares of the clip.
    /// </summary>
    static readonly AudioClip clip = new() { Path = "clip", Length = 1 };

    readonly List<string> ended = [];

    Action Note(string name) => () => ended.Add(name);

    static AudioSource Source(Component? sound) => sound!.Node.Get<AudioSource>()!;

    [Fact]
    public void An_effect_ends_with_its_clip_and_a_loop_when_it_is_stopped()
    {
        using var game = TestGame.Start();
        XSound? once = XSound.Play(clip, .5f, Note("once")), loop = XSound.PlayNoDestroy(clip, 1, true);
        Assert.Equal(.5f, Source(once).Volume);
        game.Run(.9f);
        Assert.Empty(ended);
        game.Run(.2f);
        Assert.Equal(["once"], ended);
        // After 1.1 seconds the effect has removed itself, while the loop has passed the clip's
        // end and lives on.
        Assert.True(once == null && loop != null);
        loop!.ToDestroy();
        game.Step();
        Assert.True(loop == null);
        Assert.Null(XSound.Play("missing"));
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void Sound_that_is_off_starts_nothing_and_mutes_what_runs()
    {
        using var game = TestGame.Start();
        var loop = XSound.PlayNoDestroy(clip, 1, true);
        game.Step();
        XSound.isOn = false;
        Assert.Null(XSound.Play(clip));
        Assert.Null(XSound.Play("missing"));
        game.Step();
        // Muting does not stop the source, so a loop becomes audible again without being
        // restarted.
        Assert.True(Source(loop).Mute && Source(loop).Playing);
        XSound.isOn = true;
        game.Step();
        Assert.False(Source(loop).Mute);
    }

    [Fact]
    public void Paused_effects_resume_where_they_stopped()
    {
        using var game = TestGame.Start();
        XSound? first = XSound.Play(clip), second = XSound.Play(clip), held = XSound.Play(clip);
        game.Run(.5f);
        held!.Pause(true);
        XSound.PauseAllSound(true);
        // Pausing twice needs only one resume, because the pauses are not counted.
        XSound.PauseAllSound(true);
        // An effect destroyed during the pause must not upset the common resume that follows.
        second!.Node.DestroyNow();
        float position = Source(first).Position;
        game.Run(2);
        Assert.Equal(position, Source(first).Position);
        XSound.PauseAllSound(false);
        game.Step();
        // The effect paused by its own call stays paused when the common pause is lifted.
        Assert.True(Source(first).Playing && Source(first).Position > position && held.IsPause());
        XSound.StopAllSound();
        game.Step();
        Assert.True(first == null && held == null);
    }

    [Fact]
    public void Effects_follow_the_game_speed_unless_they_are_on_real_time()
    {
        using var game = TestGame.Start();
        XSound? battle = XSound.PlayNoDestroy(clip, 1, true), screen = XSound.PlayNoDestroy(clip, 1, true);
        screen!.SetRealtime(true);
        XUpdate.GameSpeed(2);
        game.Step();
        // Pitch is the effect's own speed times the game speed, 1 x 2 here; on real time the game
        // speed is left out.
        Assert.Equal((2, 1), (Source(battle).Pitch, Source(screen).Pitch));
        battle!.SetSpeed(.5f);
        // Half speed at game speed 2 gives .5 x 2 = 1, and it applies without waiting for a frame.
        Assert.Equal(1, Source(battle).Pitch);
        XUpdate.Pause();
        game.Step();
        Assert.Equal((0, 1), (Source(battle).Pitch, Source(screen).Pitch));
    }

    [Fact]
    public void An_effect_in_space_follows_its_target()
    {
        using var game = TestGame.Start();
        Resources.Source = new OverlaySource { ["engine.sound"] = "clip\nsine 100 hold=2" };
        var car = new Node("car");
        var sound = XSound.PlayNoDestroySpatial("engine", car, 1, true, 2, 30);
        car.Position = new Vector3(1, 2, 3);
        game.Step();
        Assert.Equal(car.Position, sound!.Node.Position);
        Assert.Equal((1, 2, 30), (Source(sound).SpatialBlend, Source(sound).MinDistance, Source(sound).MaxDistance));
    }

    [Fact]
    public void Music_survives_a_scene_and_is_held_by_the_ban()
    {
        using var game = TestGame.Start();
        // Stopping music that was never started must not create its node.
        XMusic.Stop();
        Assert.Null(Node.FindActive("music"));
        float started = 0;
        // Under a ban, Play still sets the volume and reports the clip's length of 1, but the
        // source does not run.
        XMusic.ban = 1;
        XMusic.Play(clip, .4f, true, length => started += length);
        // Real time lets the music advance although the game speed is set to 0 next.
        XMusic.SetRealtime(true);
        XUpdate.GameSpeed(0);
        game.Run(.2f);
        var source = Source(XMusic.instance);
        Assert.Equal((1, .4f, false), (started, source.Volume, source.Playing));
        XMusic.ban = 0;
        // Destroying the scene's roots stands for a scene change, which the music node has to
        // outlive; the copy keeps the loop independent of changes to the roots.
        foreach (var node in Scenes.Roots.ToArray()) node.DestroyNow();
        float held = XMusic.time;
        game.Run(.2f);
        Assert.True(source.Playing && XMusic.time > held);

        XMusic.Pause();
        XMusic.ban = 1;
        game.Step();
        // Lifting the ban must not undo the explicit Pause; only Resume starts the source again.
        XMusic.ban = 0;
        game.Step();
        Assert.False(source.Playing);
        XMusic.Resume();
        Assert.True(source.Playing);
    }

    [Fact]
    public void A_piece_that_ended_does_not_begin_again()
    {
        using var game = TestGame.Start();
        XMusic.Play(clip, 1, false);
        game.Run(1.2f);
        Assert.False(Source(XMusic.instance).Playing);
        // The earlier piece has ended. The newly loaded one must wait at position 0 through half a
        // second until Resume.
        XMusic.LoadAndPause(clip, 1, is_res: true, is_fs: false, loop: false);
        game.Run(.5f);
        Assert.Equal((0, false), (XMusic.time, Source(XMusic.instance).Playing));
        XMusic.Resume();
        game.Run(.5f);
        Assert.InRange(XMusic.value, .4f, .6f);
    }

    [Fact]
    public void Clips_load_in_a_later_frame_and_their_loader_ends_with_the_scene()
    {
        using var game = TestGame.Start();
        Resources.Source = new OverlaySource { ["a.music"] = "clip\nsine 100 hold=2" };
        XAudioLoader.LoadRes("a", found => ended.Add(found is null ? "none" : "a"));
        XAudioLoader.LoadRes("b", found => ended.Add(found is null ? "none" : "b"));
        XAudioLoader.LoadFs("a", null, Note("no such kind"));
        // An unknown kind is answered within the call, while both resource loads wait for the next
        // frame.
        Assert.Equal(["no such kind"], ended);
        game.Step();
        Assert.Equal(["no such kind", "a", "none"], ended);
        // The loader goes with the scene before its next frame, so this callback does not come and
        // the count stays at 3.
        XAudioLoader.LoadRes("a", _ => ended.Add("too late"));
        foreach (var node in Scenes.Roots.ToArray()) node.DestroyNow();
        game.Step();
        Assert.Equal(3, ended.Count);
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void A_warmed_up_clip_plays_from_its_offset_one_request_at_a_time()
    {
        using var game = TestGame.Start();
        var sound = XSoundFast.Create(clip);
        var source = Source(sound);
        // Creation plays the clip once at volume 0. At half a second that is still going on, so a
        // request is refused by calling its end callback at once; after 1.2 seconds requests are
        // accepted.
        game.Run(.5f);
        sound.Play(0, Note("refused"));
        Assert.Equal(["refused"], ended);
        Assert.Equal((true, 0), (source.Playing, source.Volume));
        game.Run(.7f);

        sound.Play(.5f, Note("cut short"));
        game.Run(.1f);
        // Ending the running request calls its callback and makes room for the next one.
        sound.EventPlayEnd();
        sound.Play(.7f, Note("played"));
        game.Run(.1f);
        Assert.Equal(1, source.Volume);
        Assert.InRange(source.Position, .7f, .85f);
        // Starting at .7, the clip has .3 seconds left; .1 and .4 seconds of running carry it past
        // its end.
        game.Run(.4f);
        Assert.Equal(["refused", "cut short", "played"], ended);
    }
}
