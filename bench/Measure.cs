/*
 * Runs one case on a fresh world and returns a table row with its mean and worst step time and its
 * bytes a step. Preparation and warm-up come before the clock starts.
 */
using System.Diagnostics;

namespace Convoy.Bench;

/// <summary>Time and memory of one run's steps.</summary>
static class Measure
{
    public static string Run(IMeasuredRun run)
    {
        World.End();
        Log.PrintFrom = LogLevel.Error;
        run.Prepare();
        for (int i = 0; i < run.WarmUp; i++) run.Step();
        // Collects the garbage of preparation and warm-up, so that it doesn't burden the measured
        // steps.
        GC.Collect();

        long worst = 0, begin = Stopwatch.GetTimestamp(), last = begin, bytes = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < run.Steps; i++)
        {
            run.Step();
            long now = Stopwatch.GetTimestamp();
            worst = Math.Max(worst, now - last);
            last = now;
        }
        // Counts this thread's allocations only.
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        string result = $"{Milliseconds(last - begin) / run.Steps,9:0.000} {Milliseconds(worst),9:0.000} {(double)bytes / run.Steps,12:0.#}";
        World.End();
        return result;
    }

    static double Milliseconds(long ticks) => ticks * 1000d / Stopwatch.Frequency;
}
