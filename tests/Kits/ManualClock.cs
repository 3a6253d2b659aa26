/*
 * Drives timers created through TimeProvider by hand. CreateTimer stores a due time relative to
 * `now`; Advance moves `now` and runs the due callbacks on the calling thread. The timer list
 * doubles as the lock for itself, `now` and the due times. Other time queries keep the base
 * class's real clock.
 */
namespace Convoy.Tests;

/// <summary>Timers that fire only when the test moves the clock.</summary>
sealed class ManualClock : TimeProvider
{
    sealed class ManualTimer(ManualClock clock, Action callback) : ITimer
    {
        /// <summary>
        /// Null means stopped; a comparison with null is false, so Advance passes it over.
        /// </summary>
        public TimeSpan? Due;
        public TimeSpan Period;

        public void Fire() => callback();

        public bool Change(TimeSpan dueTime, TimeSpan period)
        {
            lock (clock.timers) (Due, Period) = (dueTime == Timeout.InfiniteTimeSpan ? null : clock.now + dueTime, period);
            return true;
        }

        public void Dispose() => Change(Timeout.InfiniteTimeSpan, Timeout.InfiniteTimeSpan);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return default;
        }
    }

    readonly List<ManualTimer> timers = [];
    TimeSpan now;

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new ManualTimer(this, () => callback(state));
        timer.Change(dueTime, period);
        lock (timers) timers.Add(timer);
        return timer;
    }

    /// <summary>Each timer fires at most once.</summary>
    public void Advance(double seconds)
    {
        List<ManualTimer> due;
        lock (timers)
        {
            now += TimeSpan.FromSeconds(seconds);
            due = timers.FindAll(timer => timer.Due <= now);
            // Rearmed before firing, so a callback can still change or dispose its own timer. Due
            // at 2 with period 2, a jump to 7 fires once and sets 9.
            foreach (var timer in due) timer.Change(timer.Period, timer.Period);
        }
        // Outside the lock, so callbacks don't run while holding it.
        foreach (var timer in due) timer.Fire();
    }
}
