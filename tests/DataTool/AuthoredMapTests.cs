/*
 * Feeds small text maps to the table reader and checks the objects or the faults that come out.
 * Read combines each map with one legend and three unit sizes; the good map is then packed and
 * parsed by the game's own XMapFile, so both ends of the format are covered.
 */
using System.Text;
using Convoy.DataTool;

namespace Convoy.Tests;

public sealed class AuthoredMapTests
{
    /// <summary>A headquarters of 4 x 4 cells, a wall of 4 x 1, a mine of 1 x 1, and the shared legend.</summary>
    static Tables Read(string map)
    {
        var files = TestData.EmptyTables();
        files["maps/legend.map"] = "H unit=1 turn=180 troop=21\n= unit=5 turn=180   # a wall\n| unit=5 turn=270\n* unit=201\n? unit=77";
        files["maps/test.map"] = map;
        // The sizes decide how many cells a letter must cover. Unit 77 gets no row, which makes
        // '?' an error wherever a map uses it.
        files["tables/SattributeData.tsv"] = files.Text("tables/SattributeData.tsv") + "\nid\twidth\theight\n1\t4\t4\n5\t4\t1\n201\t1\t1";
        return Tables.Read(files);
    }

    [Fact]
    public void Letters_become_the_objects_that_the_game_places()
    {
        // The line for H changes just the troop, from 21 to 8; unit and turn still come from the
        // legend. Rows that aren't written are free.
        var tables = Read("""
            # the second wall begins where the first one ends
            H  troop=8

              7  ..........HHHH...........
              8  ..........HHHH...........
              9  ..........HHHH...........
             10  ..........HHHH...........
             30  .========.......*.......|
             31  ........................|
             32  ........................|
             33  ........................|
            """);
        var map = XMapFile.ParseMapFile(Encoding.UTF8.GetString(tables.Pack().Single(file => file.Path == "Static/Maps/map_test.txt").Content))!;
        Assert.Equal(("test", 25, 120), (map.id, map.sizeX, map.sizeY));
        // Columns count from 1, and an object is placed at its first column and row. The eight '='
        // in columns 2 to 9 make two walls, at 2 and 6. Turned by 270, the 4 x 1 wall covers four
        // rows of column 25.
        Assert.Equal(
            [("1", 11, 7, 180, "8"), ("5", 2, 30, 180, ""), ("5", 6, 30, 180, ""), ("5", 25, 30, 270, ""), ("201", 17, 30, 0, "")],
            map.data.datas.Select(placed => (placed.obj_id, placed.grid_pos_x, placed.grid_pos_y, placed.rot, placed.bing)));
    }

    [Fact]
    public void All_map_errors_are_reported_in_one_run_with_their_lines()
    {
        var tables = Read("""
            * turn=45 soldiers=2
            wall unit=5
             30 ..===....................
             30 .........................
             31 ...
            121 .........................
             40 x...?..................==
            """);
        Assert.Equal(
            """
            data/maps/test.map(1): error: 'turn=45' is not understood: unit=, troop=, or turn= with 0, 90, 180, 270 or any
            data/maps/test.map(1): error: 'soldiers=2' is not understood: unit=, troop=, or turn= with 0, 90, 180, 270 or any
            data/maps/test.map(2): error: 'wall' is neither a row nor a letter
            data/maps/test.map(4): error: row 30 is already defined on line 3
            data/maps/test.map(5): error: row 31 needs 25 letters without a gap, '.' where it is free
            data/maps/test.map(6): error: '121' is not a row from 1 to 120
            data/maps/test.map(3): error: '=' at column 3 must cover 4 x 1 cells
            data/maps/test.map(7): error: unknown letter 'x'
            data/maps/test.map(7): error: '?' means unit '77', which does not exist
            data/maps/test.map(7): error: '=' at column 24 must cover 4 x 1 cells
            """, string.Join('\n', tables.Faults.Where(fault => fault.Contains("/maps/"))));
    }
}
