using System.Numerics;

namespace Convoy.Previews;

/// <summary>Plays the game from a script: lets time pass without waiting, and taps and drags what a player could.</summary>
public static class Hand
{
    const float frame = 1f / Time.TargetFrameRate;
    const int dragFrames = 12;

    public static void Wait(float seconds)
    {
        for (int left = (int)MathF.Ceiling(seconds / frame); left > 0; left--) World.Step(frame);
    }

    /// <exception cref="InvalidOperationException">The condition did not come true in time.</exception>
    public static void WaitUntil(Func<bool> condition, float maxSeconds = 30)
    {
        for (int left = (int)(maxSeconds / frame); !condition(); left--)
        {
            if (left == 0) throw new InvalidOperationException($"still waiting after {maxSeconds} s");
            World.Step(frame);
        }
    }

    /// <exception cref="InvalidOperationException">The object is not visible, or something covers it.</exception>
    public static void Tap(string name)
    {
        Press(UiLocator.PressPoint(name));
        Release();
    }

    /// <summary>Drags an object to a point of the 1080 x 1920 screen, whose origin is at the bottom left.</summary>
    public static void Drag(string name, Vector2 to) => Drag(UiLocator.PressPoint(name), to);

    public static void Drag(Vector2 from, Vector2 to)
    {
        Press(from);
        for (int i = 1; i <= dragFrames; i++)
        {
            Pointer.FeedMove(Vector2.Lerp(from, to, (float)i / dragFrames));
            World.Step(frame);
        }
        Release();
    }

    public static void Press(Vector2 point)
    {
        Pointer.FeedMove(point);
        Pointer.FeedButton(true);
        Wait(frame * 3);
    }

    public static void Release()
    {
        Pointer.FeedButton(false);
        Wait(frame * 3);
    }
}
