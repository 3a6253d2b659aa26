/*
 * Checks several small helpers that share nothing but the running game: big numbers with suffixes,
 * controllers with their models and views, Chinese names, a two-key map and pings. Each test
 * builds its own objects. Where the outcome depends on time, the test advances the game and then
 * reads what counters or callbacks have recorded.
 */
using Convoy.Game.BigNumber;

namespace Convoy.Tests;

public sealed class SmallKitTests : IDisposable
{
    sealed class CountingModel : BaseModel
    {
        public int Steps, Ends;

        public override void Update() => Steps++;
        public override void OnDestroy() => Ends++;
    }

    /// <summary>
    /// The ping stays pending until the test sets Reply, and the time limit passed in is ignored,
    /// so giving up is left to the caller.
    /// </summary>
    sealed class ScriptedPinger : IPinger
    {
        public readonly TaskCompletionSource<int> Reply = new();

        public Task<int> Ping(string address, int timeoutSeconds) => Reply.Task;
    }

    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Plain digits go up to 2^13. Beyond that each ten powers bring a new suffix: 39 = 30 + 9
    /// gives 512G and 57 = 50 + 7 gives 128AA. Doubled letters run from AA at 50 to ZZ at 300, 25
    /// steps later, and 310 starts on three letters.
    /// </summary>
    [Theory]
    [InlineData(0, "1")]
    [InlineData(13, "8192")]
    [InlineData(14, "16K")]
    [InlineData(39, "512G")]
    [InlineData(57, "128AA")]
    [InlineData(300, "1ZZ")]
    [InlineData(310, "1AAA")]
    public void A_power_of_two_gets_its_suffix(int pow, string text)
    {
        Assert.Equal(text, new BigNumber1024(pow).ToString());
        Assert.Equal(text, new IntMultiplyBigNumber1024(pow).ToString());
    }

    /// <summary>
    /// Decimals are cut, not rounded: 1000000 / 1024 = 976.5625 shows as 976.562K. A negative power
    /// counts as zero, so 5 with -20 stays 5.
    /// </summary>
    [Theory]
    [InlineData(8192, 0, "8192", "8192")]
    [InlineData(9217, 0, "9K", "9K")]
    [InlineData(12800, 0, "12K", "12.5K")]
    [InlineData(1000000, 0, "976K", "976.562K")]
    [InlineData(1023 * 1024, 0, "1M", "1M")]
    [InlineData(123456789, 0, "117M", "117.737568M")]
    [InlineData(int.MaxValue, 0, "1G", "1.999999G")]
    [InlineData(700, 20, "700M", "700M")]
    [InlineData(5, -20, "5", "5")]
    public void A_big_number_shows_with_and_without_decimals(int factor, int pow, string whole, string decimals)
    {
        var number = new IntMultiplyBigNumber1024(factor, pow);
        Assert.Equal(whole, number.ToString());
        number.SetXiaoShu(true);
        Assert.Equal(decimals, number.ToString());
        number.DelXiaoShu();
        Assert.Equal(whole, number.ToString());
    }

    [Fact]
    public void Big_numbers_add_subtract_and_compare_by_value()
    {
        // The right operand is a power of two, not a plain number: 2^31 - 2^30 = 2^30.
        var giga = new IntMultiplyBigNumber1024(31) - 30;
        Assert.Equal((1 << 30, 0), (giga.iInt, giga.iPow));
        Assert.Equal("2G", (giga + giga).ToString());
        Assert.Equal(0, giga.CompareTo(new IntMultiplyBigNumber1024(30)));
        // 700 * 2^20 is about 7.3 * 10^8 and 10^9 * 2^10 about 10^12, so neither factor nor power
        // may be compared by itself.
        Assert.True(new IntMultiplyBigNumber1024(700, 20).CompareTo(new IntMultiplyBigNumber1024(1_000_000_000, 10)) < 0);
        // 2^30 - 2^31 would be negative and stops at zero.
        Assert.Equal("0", (giga - 31).ToString());

        var huge = new IntMultiplyBigNumber1024(90);
        // 2^5 is too small beside 2^90 to change the stored value, so the two compare as equal.
        Assert.Equal(0, huge.CompareTo(huge - 5));
        Assert.Equal(0, huge.CompareTo(giga + huge));
    }

    [Fact]
    public void A_controller_steps_its_model_and_is_destroyed_once_however_often_that_is_scheduled()
    {
        var (controller, model) = (new BaseControl(), new CountingModel());
        controller.SetM(model);
        var views = new[] { controller.AddV<BaseView>(new Node("second")), controller.SetV<BaseView>(new Node("main")) };
        Assert.Same(views[1], controller.bv);
        // Both destructions fall due within the two seconds run below, yet the model's OnDestroy
        // may count only one.
        controller.LaterDestroy(.5f, true);
        controller.LaterDestroy(1, true);
        game.Run(2);
        Assert.InRange(model.Steps, 48, 52);
        Assert.Equal((1, true), (model.Ends, model.is_destroy));
        // The array still holds the references; a destroyed view compares equal to null.
        Assert.All(views, view => Assert.True(view == null));
    }

    [Fact]
    public void Names_come_from_the_whole_list_of_surnames()
    {
        var names = new XChineseNames();
        Assert.Equal((504, 60), (names.arrLastName.Length, names.arrLastName.Count(name => name.Length == 2)));
        Assert.Equal(("赵", "福"), (names.arrLastName[0], names.arrLastName[^1]));
        // If drawn evenly, 10,000 names give each of the 504 surnames about twenty chances, so a
        // missing one points to an entry that can't be reached, such as the last.
        var drawn = Enumerable.Range(0, 10_000).Select(_ => names.GetChineseName(0).Split(' ')).ToList();
        Assert.Equal(names.arrLastName.ToHashSet(), drawn.Select(name => name[0]).ToHashSet());
        Assert.All(drawn, name => Assert.Equal(2, name[1].Length));
        Assert.Matches(@"^[\u4e00-\u9fff]{5000}$", names.GenerateChineseWord(5000));
    }

    [Fact]
    public void Asking_a_two_key_map_stores_nothing_but_indexing_does()
    {
        var map = new MultiKeyDictionary<string, int, bool>();
        // Asking must not create the inner map for "a", while the indexer below creates it on
        // first use.
        Assert.False(map.ContainsKey("a", 1));
        Assert.Empty(map);
        map["a"][1] = true;
        Assert.Equal((true, false), (map.ContainsKey("a", 1), map.ContainsKey("a", 2)));
    }

    /// <summary>
    /// The reply counts only while a network is reachable; without a network or without a reply the
    /// result is -1.
    /// </summary>
    [Theory]
    [InlineData(Reach.LocalNetwork, 42, 42)]
    [InlineData(Reach.LocalNetwork, null, -1)]
    [InlineData(Reach.None, 42, -1)]
    public void One_ping_at_a_time_ends_even_in_a_pause(Reach reach, int? reply, int result)
    {
        var pinger = new ScriptedPinger();
        (Web.Pinger, Device.Reach) = (pinger, reach);
        List<int> results = [];
        // Paused before the first request, so the result must not depend on updates that a pause
        // holds back.
        XUpdate.Pause();
        XPing.CreatePing("127.0.0.1", results.Add);
        // Made while the first ping is pending, so it has to be ignored: one result is expected in
        // the end.
        XPing.CreatePing("127.0.0.1", results.Add);
        game.Run(1);
        if (reply is { } milliseconds) pinger.Reply.SetResult(milliseconds);
        game.Run(2);
        Assert.Equal([result], results);
        Assert.Equal(20, XPing.Timeout);
    }
}
