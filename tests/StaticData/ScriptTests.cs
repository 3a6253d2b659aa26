/*
 * Guide scripts and map files are parsed here from text written in the tests. One test gives a
 * script to cond_parse and checks the conditions and steps that come out. The others build a map
 * as a size part and an object list joined by "|" and read it with ParseMapFile. Tests that expect
 * errors start a TestGame first, because that is where logged errors are collected.
 */
using System.Text.Json;

namespace Convoy.Tests;

public sealed class ScriptTests
{
    [Fact]
    public void A_script_holds_its_steps_and_an_unknown_step_keeps_its_place()
    {
        using var game = TestGame.Start();
        var script = SGuide3Cond.cond_parse(JsonDocument.Parse("""
            { "id": 7, "name": "n", "desc": "d", "next_id": 8, "conds": "chapter,stage,level", "values": "1,2", "ends": [],
              "datas": [
                { "type": "text", "where": "w", "skip": "s", "icon": "i", "name": "39", "texts": ["a", "b"] },
                { "type": "dance", "where": "" },
                { "type": "click", "where": "", "skip": 5, "key": "k", "click_w": 10, "click_h": "2.5", "text": "t", "text_offset": -1 },
                { "type": "movie", "where": "", "time": 0.5, "is_realtime": 1 },
                { "type": "command", "where": "", "cmd": "c", "param": "p" }] }
            """).RootElement);
        // The unknown type "dance" costs one logged error and leaves a null in the list, so the
        // steps after it keep their positions.
        Assert.Equal(["unkown guide type : dance"], game.TakeErrors());
        // Names and values are paired by position. "level" has no third value, so it is dropped
        // without an error.
        Assert.Equal([("chapter", "1"), ("stage", "2")], script.conds.Select(pair => (pair.Key, pair.Value)));
        // Numbers and texts are not treated alike: a skip of 5 is read as "", while the text "2.5"
        // is accepted as a click_h of 2.5.
        Assert.Collection(script.datas,
            step => Assert.Equal(("w", "s", "a"), (step!.where, step.skip, ((SGuideText)step).texts[0])),
            Assert.Null,
            step => Assert.Equal(("", 2.5f), (step!.skip, ((SGuideClick)step).click_h)),
            step => Assert.Equal(0.5f, ((SGuideMovie)step!).time),
            step => Assert.Equal("p", ((SGuideCommand)step!).param));
    }

    const string Head = """{ "id": "12", "sizeX": 25, "sizeY": 120 }""";
    const string Place = """ "grid_pos_x": 1, "grid_pos_y": 2, "rot": 90 """;

    /// <summary>
    /// The expected text is obj_id/level/bing. An object without a level gets 1 and one without a
    /// bing gets 8, even when its neighbour in the list has its own.
    /// </summary>
    [Theory]
    [InlineData($$""" { "obj_id": "1", {{Place}} } """, "1/1/8")]
    [InlineData($$""" { "obj_id": "level", "level": 5, {{Place}} } """, "level/1/8")]                                 // no troop anywhere
    [InlineData($$""" { "obj_id": "4", "level": 3, "bing": "21", {{Place}} }, { "obj_id": "5", {{Place}} } """, "4/3/21 5/1/8")]
    public void A_map_is_read_with_levels_or_without(string objects, string read)
    {
        var map = XMapFile.ParseMapFile($"{Head}|[{objects}]|more")!;
        Assert.Equal(("map_12", 25, 120), (map.fileName, map.sizeX, map.sizeY));
        Assert.Equal(read, string.Join(' ', map.data.datas.Select(placed => $"{placed.obj_id}/{placed.level}/{placed.bing}")));

        // Writing, reading back and writing again must give the same JSON, so the filled-in
        // defaults survive a round trip.
        var again = new XData();
        again.ResetByJsonStr(map.data.ToJson());
        Assert.Equal(map.data.ToJson(), again.ToJson());
    }

    [Theory]
    [InlineData(null, null)]
    [InlineData("", null)]
    [InlineData(Head, "map: no \"|\" between the size and the objects")]
    [InlineData($"{Head}|[{{ }}]", "map: \"obj_id\" is missing")]
    [InlineData($"{Head}|{{ }}", "map: the objects are not a list")]
    public void An_unreadable_map_is_null(string? text, string? error)
    {
        // SingleOrDefault gives null for no error and throws on two, so a null or empty text must
        // fail silently and each other case must log just one error.
        using var game = TestGame.Start();
        Assert.Null(XMapFile.ParseMapFile(text));
        Assert.Equal(error, game.TakeErrors().SingleOrDefault());
    }
}
