/*
 * Plays the same battle twice, first without a window and then with one that draws and warms up
 * alongside, and compares the recorded states. Fight sets up the stage, lets an AutoPlayer act and
 * leaves it to the callback how a frame is advanced. Drawing or warming up that touched the
 * simulation or its random numbers would make the two lists differ.
 */
using Convoy.Desktop;
using Convoy.Game;
using Convoy.Previews;

namespace Convoy.Tests;

public sealed class SameBattleTests
{
    const int frames = 20 * 60;

    /// <summary>Drawing in software is slow, so the window skips frames, as it does on a slow machine.</summary>
    const int frames_per_picture = 12;

    [Fact]
    public void The_same_seed_and_the_same_taps_give_the_same_battle_with_and_without_a_window()
    {
        List<string> unseen;
        // This game must be disposed before the window starts its own, since both use the same
        // static state.
        using (var game = TestGame.Start()) unseen = Fight(_ => game.Step());

        using var window = new TestWindow();
        var warmUp = new WarmUp();
        var seen = Fight(frame =>
        {
            // Both branches advance the game by one frame, and the first draws as well: 100
            // pictures in 1200 frames.
            if (frame % frames_per_picture == 0) window.Step();
            else window.Game.Step();
            warmUp.Step();
        });
        Assert.Equal(unseen, seen);
    }

    /// <returns>All units with their hit points and positions, once a second.</returns>
    static List<string> Fight(Action<int> step)
    {
        GameStart.Load();
        SamplePlayer.At(4, 2).Enter();
        XMainGame.PlayGame();
        var player = new AutoPlayer();
        List<string> states = [];
        for (int frame = 0; frame < frames; frame++)
        {
            // The player acts before the step, so a tap counts in the same frame in both runs.
            player.Act();
            step(frame);
            if (frame % 60 == 0)
                states.Add(string.Join(' ', Scenes.FindAll<XBaseObject>().Select(unit => $"{unit.sdata.id}/{unit.Hp}/{unit.Node.Position}")));
        }
        // Two battles in which nothing happens would be equal too, so somebody must have fired.
        Assert.Contains(XGame.instance!.goodManS, soldier => soldier.shootCount > 0);
        Assert.Empty(Log.Errors);
        return states;
    }
}
