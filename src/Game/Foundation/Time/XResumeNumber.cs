namespace Convoy.Game;

/// <summary>
/// A counter that regains one unit every <c>resume_sec</c> seconds up to <c>max</c>. Its owner saves the value and the
/// time stamp at which the running period began.
/// </summary>
public sealed class XResumeNumber(int cur, int timestamp, int resume_sec, int max, int a_default)
{
    int cur = cur, timestamp = timestamp;

    public int GetMax() => max;
    public int GetCurSave() => cur;
    public int GetTimestampSave() => timestamp;

    /// <summary>Restores the saved state.</summary>
    public void SetSaved(int savedCur, int savedTimestamp) => (cur, timestamp) = (savedCur, savedTimestamp);

    /// <summary>The value now. Above <c>max</c> it is kept but does not grow.</summary>
    public int GetCur()
    {
        if (timestamp <= 0) return a_default;
        return resume_sec <= 0 ? cur : Math.Clamp(cur + Gained(), 0, Math.Max(max, cur));
    }

    /// <summary>Adds the regained units to the stored value; the current period continues.</summary>
    public void Update()
    {
        int now = XTime.TimeStamp;
        if (timestamp <= 0)
        {
            cur = a_default;
            timestamp = now;
        }
        else if (resume_sec > 0 && cur < max)
        {
            int before = cur;
            cur = Math.Clamp(cur + Gained(), 0, max);               // after the clock was set back, the stamp may stay in the future
            timestamp = cur < max ? timestamp + (cur - before) * resume_sec : now;
        }
        else timestamp = now;
    }

    /// <param name="is_force">Keeps what goes above <c>max</c>; without it the value is clamped to <c>max</c>.</param>
    public void Add(int add_v, bool is_force)
    {
        if (add_v < 0) return;
        Update();
        cur += add_v;
        if (cur < max) return;
        if (!is_force) cur = max;
        timestamp = XTime.TimeStamp;
    }

    public void Dec(int dec_v)
    {
        if (dec_v < 0) return;
        Update();
        cur = Math.Max(cur - dec_v, 0);
    }

    /// <summary>Seconds to the next unit. They also run while the counter is full.</summary>
    public int GetNextSec()
    {
        if (resume_sec <= 0) return 0;
        int passed = (XTime.TimeStamp - timestamp) % resume_sec;
        return passed > 0 ? resume_sec - passed : passed;
    }

    /// <summary>Negative while a clock that was set back has not caught up.</summary>
    int Gained() => (XTime.TimeStamp - timestamp) / resume_sec;
}
