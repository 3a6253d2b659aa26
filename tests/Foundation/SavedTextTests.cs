/*
 * Pins the text form in which lists and maps are saved, from both sides: parsing a string into
 * values and writing values back. The list tests cover XStrAry alone, and the map tests go through
 * XStrDict and OrderedMap, mostly by a round trip. A bad item falls back to its default and keeps
 * its place, whereas key and value lists of unequal length give an empty map.
 */
namespace Convoy.Tests;

public sealed class SavedTextTests
{
    [Fact]
    public void Items_that_cannot_be_read_are_defaults()
    {
        Assert.Equal([1, 0, 0, 3], XStrAry.Read<int>("1,,x,3"));
        // Spaces and a plus sign are accepted; 7.0 is no integer and 2147483648 is one above the
        // int range, so both read as 0.
        Assert.Equal([7, 7, 0, 0, -2], XStrAry.Read<int>(" 7 ,+7,7.0,2147483648,-2"));
        Assert.Equal([2147483648], XStrAry.Read<long>("2147483648"));
        Assert.Equal([true, true, true, false, false], XStrAry.Read<bool>("true,TRUE, true ,1,yes"));
        Assert.Equal([1500, 0, 0, 0, float.PositiveInfinity], XStrAry.Read<float>("1.5e3,,1e50,1;5,Infinity"));
        Assert.Equal(["a", null, "b"], XStrAry.Read("a,,b"));
        Assert.Equal(["a,b", "c"], XStrAry.Read("a,b|c", "|"));
        Assert.Empty(XStrAry.Read<int>(""));
        Assert.Empty(XStrAry.Read(null));
    }

    [Fact]
    public void Lists_are_written_the_same_on_every_device()
    {
        Assert.Equal("5,-2", XStrAry.Write([5, -2]));
        Assert.Equal("True,False", XStrAry.Write([true, false]));
        Assert.Equal("0.1,2.5,100,1234567,1.234568E+07,0.0001,1E-05,0,NaN",
            XStrAry.Write([.1f, 2.5f, 100, 1234567, 12345678, .0001f, .00001f, -0f, float.NaN]));
        Assert.Equal("a,,b", XStrAry.Write(["a", null, "b"]));
        Assert.Equal("", XStrAry.Write<int>([]));
    }

    [Fact]
    public void Maps_pair_up_or_are_empty()
    {
        var map = XStrDict.ReadKv<int, int>("3,7,3", "10,20,30");
        Assert.Equal("3,7|10,20", XStrDict.WriteKv(map));           // of a repeated key the first counts
        Assert.Empty(XStrDict.ReadKv<int, int>("3,7", "10"));
        Assert.Empty(XStrDict.ReadKv<int, int>("", "10"));
        Assert.Equal("|", XStrDict.WriteKv(new OrderedMap<string, long>()));
        Assert.Equal("1,2|x,y", XStrDict.WriteKv(XStrDict.ReadKv<int, string>("1,2", "x&y", ",", "&")));
        Assert.Equal(",a|1,2", XStrDict.WriteKv(XStrDict.ReadKv<string, int>(",a", "1,2")));
        // In the one-string form the bar divides entries, and x, which has no value, is dropped
        // alone.
        Assert.Equal("3,10|7,20", XStrDict.Write(XStrDict.Read<int, int>("3,10|x|7,20")));
    }

    [Fact]
    public void Maps_keep_their_order_after_a_removal()
    {
        var map = new OrderedMap<string, int> { ["a"] = 1, ["b"] = 2, ["c"] = 3 };
        map.Remove("a");
        map["d"] = 4;
        map["b"] = 5;
        // Setting b again changes its value in place, while d goes behind c although a was
        // removed.
        Assert.Equal("b,c,d|5,3,4", XStrDict.WriteKv(map));
    }

    [Theory]
    [InlineData("10,20", "+{0} / {1}", "+10 / 20")]
    [InlineData("1,2,3,4,5", "{0}{1}{2}{3}{4}", "1234")]
    [InlineData("7", "x{0}{1}", "x7")]
    [InlineData("7", "{{0}} {0", "{0} {0")]
    [InlineData(null, "{0}%", "%")]
    public void Values_fill_their_placeholders_in_a_string(string? values, string template, string filled) =>
        Assert.Equal(filled, XStrAry.ReadValue(values, template, ","));
}
