/*
 * Checks time stamps, day and week limits, duration texts, the regaining counter XResumeNumber and
 * the random draws of XShaiZi. Most tests start a game at a fixed or default moment and then move
 * the clock by frames or by setting Device.Now. Stamps are whole seconds of local wall clock time,
 * so expected values can be computed from a written date without a time zone.
 */
using System.Globalization;

namespace Convoy.Tests;

public sealed class TimeTests
{
    const int day = XTime.one_day;

    /// <summary>
    /// Subtracting dates ignores their kind, so the written time counts as seconds since the epoch
    /// with no zone shift.
    /// </summary>
    static int At(string date) =>
        (int)(DateTime.ParseExact(date, "yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture) - DateTime.UnixEpoch).TotalSeconds;

    [Fact]
    public void Stamps_are_local_wall_clock_time_and_move_with_the_frames()
    {
        using var game = TestGame.Start("2024-03-10 08:00");
        Assert.Equal(At("2024-03-10 08:00"), XTime.TimeStamp);
        // One frame of ten seconds adds 10,000 milliseconds.
        game.Step(10);
        Assert.Equal(At("2024-03-10 08:00") * 1000L + 10_000, XTime.TimeStampMs);
    }

    [Theory]
    [InlineData("2024-03-10 23:59", 0, "2024-03-18")]               // a Sunday: the Monday after the next
    [InlineData("2024-03-10 23:59", 59.6, "2024-03-18")]            // as good as Monday, on which the new week is drawn
    [InlineData("2024-03-11 00:00", 0, "2024-03-18")]
    [InlineData("2024-03-16 12:00", 0, "2024-03-18")]
    public void The_next_week_begins_on_a_monday(string now, double seconds, string monday)
    {
        using var game = TestGame.Start(now);
        Device.Now = Device.Now.AddSeconds(seconds);
        Assert.Equal(At(monday + " 00:00"), XTime.NextMondayTime0());
    }

    [Fact]
    public void Days_are_whole_multiples()
    {
        using var game = TestGame.Start("2024-03-10 00:00");
        int now = XTime.TimeStamp;
        // One second before midnight already belongs to yesterday: the calendar day decides, not
        // 24 elapsed hours.
        Assert.True(XTime.IsPassOneDay(now - 1));
        Assert.False(XTime.IsPassOneDay(now));
        Assert.True(XTime.IsPassOneDay(0));
        Assert.Equal(now + day, XTime.NextDayTime0());
        // The time of day is cut off before days are added, so 15:00 plus 30 days lands on a
        // midnight.
        Assert.Equal(now + 30 * day, XTime.getMidnightTimestamps(now + 15 * 3600, 30));
        Assert.Equal(now - day, XTime.NextDayTime0(now + 5, -1));
    }

    [Fact]
    public void Durations_have_the_form_that_the_screens_ask_for()
    {
        Assert.Equal("00:59", XTime.SecFormat(59, false));
        Assert.Equal("00:01:15", XTime.SecFormat(75, true));
        // Without the flag, hours still appear once there are any: 3725 = 3600 + 2 x 60 + 5.
        Assert.Equal("01:02:05", XTime.SecFormat(3725, false));
        Assert.Equal("01h02m05s", XTime.SecFormatBig(3725, "h", "m", "s", false));
        Assert.Equal("01:15:25", XTime.SecFormatMs(75.25f, 0, false, false));
        Assert.Equal("01m15s25ms", XTime.SecFormatMs(75.25f, 2, false, false));
        // 3605.5 seconds have no full minute beyond the hour, and with units that part is left
        // out.
        Assert.Equal("01h05s50ms", XTime.SecFormatMs(3605.5f, 2, false, false));
        Assert.Equal("59:00", XTime.SecFormatMs(59.999f, 0, false, false));
        Assert.Equal("02:05", XTime.secondToHMSAndToString(3725, true));
        Assert.Equal("1970.01.02", XTime.secondToYYYYMMDD(day));
    }

    [Fact]
    public void A_counter_regains_one_unit_a_period_and_carries_the_rest_over()
    {
        using var game = TestGame.Start();
        int now = XTime.TimeStamp;
        // 2000 seconds hold two periods of 900, which fill 3 up to 5. At the maximum the remaining
        // 200 seconds are dropped and the stamp moves to now.
        var full = new XResumeNumber(3, now - 2000, 900, 5, 0);
        Assert.Equal(5, full.GetCur());
        full.Update();
        Assert.Equal((5, now), (full.GetCurSave(), full.GetTimestampSave()));

        // 1000 seconds give one unit and leave 100. The stamp goes to now - 100, so the next unit
        // is due in 800 seconds.
        var begun = new XResumeNumber(3, now - 1000, 900, 5, 0);
        begun.Update();
        Assert.Equal((4, now - 100, 800), (begun.GetCurSave(), begun.GetTimestampSave(), begun.GetNextSec()));

        // A stamp of 0 means nothing was saved yet, so the last argument is the count, even above
        // the maximum of 5.
        var never = new XResumeNumber(3, 0, 900, 5, 7);
        Assert.Equal(7, never.GetCur());
    }

    [Fact]
    public void A_counter_above_its_maximum_stays_until_it_is_spent_or_added_to()
    {
        using var game = TestGame.Start();
        // 55 lies above the maximum of 40, and the eleven periods since the stamp add nothing.
        XResumeNumber Over() => new(55, XTime.TimeStamp - 9999, 900, 40, 0);
        var spent = Over();
        Assert.Equal(55, spent.GetCur());
        spent.Dec(20);
        Assert.Equal(35, spent.GetCur());
        // Regaining starts when the count falls below the maximum, so one period after the
        // spending gives one unit and not the old eleven.
        game.Step(900);
        Assert.Equal(36, spent.GetCur());
        spent.Dec(100);
        Assert.Equal(0, spent.GetCur());

        var cut = Over();
        cut.Add(5, false);
        // An unforced Add cuts the count to the maximum; a forced one goes past it to 60, and a
        // negative amount changes nothing.
        Assert.Equal(40, cut.GetCur());
        var forced = Over();
        forced.Add(5, true);
        forced.Add(-5, true);
        Assert.Equal(60, forced.GetCur());
    }

    [Fact]
    public void A_clock_set_back_and_right_again_neither_gives_nor_takes_units()
    {
        using var game = TestGame.Start();
        var counter = new XResumeNumber(3, XTime.TimeStamp, 900, 40, 0);
        // Eight hours are 32 periods, more than the 3 units held, so the count shows 0. The
        // shortfall is still remembered: when the clock is right again, 3 + 2 = 5 remain and not 2
        // + 32.
        Device.Now = Device.Now.AddHours(-8);
        counter.Update();
        Assert.Equal(0, counter.GetCur());
        counter.Add(2, false);
        Device.Now = Device.Now.AddHours(8);
        Assert.Equal(5, counter.GetCur());
    }

    [Fact]
    public void Random_draws_are_repeatable_and_follow_the_weights()
    {
        static List<int> Draw()
        {
            // A game of its own with the same seed makes both draws start from the same state.
            using var game = TestGame.Start(seed: 5);
            return [.. Enumerable.Range(0, 50).Select(_ => XShaiZi.Range(0, 1000))];
        }
        Assert.Equal(Draw(), Draw());

        using var game = TestGame.Start();
        for (int i = 0; i < 200; i++) Assert.Equal(2, XShaiZi.WeightRandom(new OrderedMap<int, int> { [1] = 0, [2] = 10 }));
        Assert.Equal(0, XShaiZi.WeightRandom(new OrderedMap<int, int> { [1] = 0 }));
        int thirds = Enumerable.Range(0, 3000).Count(_ => XShaiZi.WeightRandom(new OrderedMap<string, int> { ["a"] = 1, ["b"] = 2 }) == "a");
        // Weight 1 of 3 makes about 1000 hits in 3000 draws; the margin of 100 allows for chance.
        Assert.InRange(thirds, 900, 1100);
        Assert.False(XShaiZi.isProb100(0f));
        Assert.Equal([1, 2, 3], XShaiZi.NoRepeatRandom([1, 2, 3], 3)!.Order());
        Assert.Null(XShaiZi.NoRepeatRandom([1, 2, 3], 4));
    }
}
