namespace Convoy.Game;

/// <summary>Owns the speed of game time: pause, resume, and the speed that applies while the game is not paused.</summary>
public sealed class XUpdate : Component
{
    const float k_fixed_step = .02f;

    static XUpdate? self;

    readonly List<Action> cb_s = [];
    bool is_pause;
    float game_speed = 1, sinceStep;

    public static XUpdate instance => self == null ? self = XInstance.getInstance<XUpdate>(true)! : self;

    public static void Pause() => instance.ToPause();
    public static void Resume() => instance.ToResume();

    /// <summary>A speed of 0 stops game time without counting as a pause. A speed set during a pause applies once it ends.</summary>
    public static void GameSpeed(float speed) => instance.ToGameSpeed(speed);

    public static bool IsPause() => instance.ToIsPause();

    /// <summary>Adds a callback for every fixed step of game time.</summary>
    public static void Reg(Action? cb) => instance.ToReg(cb);

    public static void UnReg(Action? cb)
    {
        if (self != null) self.ToUnReg(cb);
    }

    public static void Clear()
    {
        if (self != null) self.ToClear();
    }

    public void ToPause()
    {
        is_pause = true;
        UpdateTimeScale();
    }

    public void ToResume()
    {
        if (!is_pause) return;
        is_pause = false;
        UpdateTimeScale();
    }

    public void ToGameSpeed(float speed)
    {
        game_speed = Math.Max(speed, 0);
        UpdateTimeScale();
    }

    public bool ToIsPause() => is_pause;

    public void ToReg(Action? cb)
    {
        if (cb is not null) cb_s.Add(cb);
    }

    public void ToUnReg(Action? cb)
    {
        if (cb is not null) cb_s.Remove(cb);
    }

    public void ToClear() => cb_s.Clear();

    public void UpdateTimeScale() => Time.Scale = is_pause ? 0 : game_speed;

    protected override void Update()
    {
        for (sinceStep += Time.Delta; sinceStep >= k_fixed_step; sinceStep -= k_fixed_step)
        {
            if (is_pause) continue;                                 // an earlier step may have paused the game
            foreach (var cb in cb_s.ToArray()) cb();
        }
    }
}
