/*
 * Tests playback as arithmetic on a position that moves with the frames, without any audio output.
 * Make gives a source with a clip that has only a length; each test starts a TestGame first and
 * advances it with Step. Playing and Position show the state, AudioSources.Playing lists the
 * active sources, and HeardFrom returns volume and pan for a listener.
 */
namespace Convoy.Tests;

public sealed class AudioSourceTests
{
    /// <summary>
    /// The length is in seconds, and no sound data is needed because only time is counted.
    /// </summary>
    static AudioSource Make(float length, bool loop = false)
    {
        var source = new Node("sound").Add<AudioSource>();
        source.Clip = new AudioClip { Path = "test", Length = length };
        source.Loop = loop;
        return source;
    }

    [Fact]
    public void A_clip_moves_from_the_next_frame_on_and_returns_to_0_at_its_end()
    {
        using var game = TestGame.Start();
        var source = Make(length: 1);
        source.Play();
        game.Step(0);
        Assert.Equal((true, 0), (source.Playing, source.Position));
        game.Step(.75f);
        Assert.Equal(.75f, source.Position);
        // The position stops at the length of 1 instead of running on to 5.75, and Playing stays
        // true until the next step.
        game.Step(5);                                               // one frame shows the end, as others watch for it
        Assert.Equal((true, 1), (source.Playing, source.Position));
        game.Step();
        Assert.Equal((false, 0), (source.Playing, source.Position));
        // A clip that has ended is not paused, so this must not revive it.
        source.UnPause();
        Assert.False(source.Playing);
    }

    [Fact]
    public void Pause_keeps_the_playback_position_and_stop_resets_it()
    {
        using var game = TestGame.Start();
        var source = Make(length: 10);
        source.Play();
        game.Step(2);
        source.Pause();
        game.Step(2);
        Assert.Equal((false, 2), (source.Playing, source.Position));
        source.Play();                                              // goes on
        game.Step(1);
        source.Pause();
        source.Pause();
        // Pauses don't add up: one UnPause ends both. The position goes from 2 to 3 before them
        // and to 4 after.
        source.UnPause();
        game.Step(1);
        Assert.Equal((true, 4), (source.Playing, source.Position));
        source.Play();                                              // while it plays: restarts
        game.Step(1);
        Assert.Equal(1, source.Position);
        source.Stop();
        // Stop also clears the pause, so nothing is left to resume.
        source.UnPause();
        Assert.Equal((false, 0), (source.Playing, source.Position));
    }

    [Fact]
    public void Pitch_0_holds_a_sound_that_still_reads_as_playing_and_game_speed_does_not_matter()
    {
        using var game = TestGame.Start();
        var source = Make(length: 3, loop: true);
        source.Play();
        // Sound runs on real time: two steps of 1 second at pitch 2 still move it by 4 seconds,
        // although game time stands still.
        Time.Scale = 0;
        source.Pitch = 2;
        game.Step(1);
        game.Step(1);
        Assert.Equal(1, source.Position);                           // 4 seconds into a loop of 3
        source.Pitch = 0;
        game.Step(1);
        Assert.Equal((true, 1), (source.Playing, source.Position));
    }

    [Fact]
    public void A_sound_ends_with_its_object_and_does_not_start_without_a_clip()
    {
        using var game = TestGame.Start();
        AudioSource gone = Make(length: 3), empty = new Node("empty").Add<AudioSource>();
        gone.Play();
        empty.Play();
        // The list is static, so this also demands that no sound of an earlier test is left in it.
        Assert.Single(AudioSources.Playing);
        gone.Node.Destroy();
        game.Step();
        Assert.False(gone.Playing || empty.Playing);
        // The list is checked one frame after the source itself stops reading as playing.
        game.Step();
        Assert.Empty(AudioSources.Playing);
    }

    [Fact]
    public void A_sound_in_space_fades_with_the_distance_and_comes_from_its_side()
    {
        using var game = TestGame.Start();
        var listener = new Node("camera") { Position = new(0, 10, 0) };
        var source = Make(length: 3);
        (source.Volume, source.MinDistance, source.MaxDistance) = (.8f, 10, 30);
        source.Node.Position = new(20, 10, 0);
        // With a SpatialBlend of 0 the distance of 20 has no effect: full volume, centred.
        Assert.Equal((.8f, 0), source.HeardFrom(listener));
        source.SpatialBlend = 1;
        // Volume falls evenly from MinDistance to MaxDistance: (30 - 20) / (30 - 10) = .5, times
        // .8 is .4. The pan of 1 is fully right.
        Assert.Equal((.4f, 1), source.HeardFrom(listener));
        source.Node.Position = new(0, 10, 300);
        // 300 is beyond MaxDistance, hence silence; straight ahead gives a pan of 0.
        Assert.Equal((0, 0), source.HeardFrom(listener));
        source.Mute = true;
        // Without a listener a result is still returned.
        Assert.Equal((0, 0), source.HeardFrom(null));
    }
}
