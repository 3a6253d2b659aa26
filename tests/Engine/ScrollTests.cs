/*
 * Checks how a ScrollView moves its content by drag, wheel and code, and how a RecyclingList fills
 * such a view with few objects. Open builds the window from templates given as text, and Place
 * reads how far the content has moved up. The tests feed pointer input around (540, 960), the
 * middle of the window, and compare Place after some frames.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class ScrollTests
{
    /// <summary>A window of 400 with content of that height, shown from its top.</summary>
    static ScrollView Open(float height)
    {
        Resources.Source = new OverlaySource
        {
            ["row.tree"] = "row  top size=300x100 + Image\n",
            ["screen.tree"] =
                $"screen  fill\n  + Canvas\n  + UiRaycaster\n  view  size=300x400 + ScrollView content=@content\n    content  top size=300x{height}\n",
        };
        return Node.Clone(Resources.Template("screen")!, null).GetBelow<ScrollView>()!;
    }

    /// <summary>
    /// Zero shows the top of the content. The largest regular value is the content's height less
    /// the 400 of the window, so 600 for a height of 1000.
    /// </summary>
    static float Place(ScrollView view) => view.Content!.AnchoredPosition.Y;

    [Fact]
    public void Content_follows_a_drag_slides_on_and_springs_back_from_its_edges()
    {
        using var game = TestGame.Start();
        var view = Open(1000);
        Assert.Equal(new Vector2(0, 1), view.Normalised);
        game.Press("view");
        // Five moves of 20 bring the content up by the full 100: the distance covered before the
        // drag was recognised is not lost.
        for (int i = 1; i <= 5; i++) game.Move(new Vector2(540, 960 + i * 20));
        Assert.Equal(100, Place(view), .01f);
        game.Release();
        game.Run(3);
        Assert.InRange(Place(view), 130, 600);

        view.Normalised = Vector2.Zero;
        Assert.Equal(600, Place(view));
        game.Press("view");
        game.Move(new Vector2(540, 960 + 200));
        // Beyond the edge the content follows only in part: a pull of 200 takes it from 600 to
        // between 650 and 750. After the release it returns to 600.
        Assert.InRange(Place(view), 650, 750);
        game.Release();
        game.Run(2);
        Assert.Equal(600, Place(view), .01f);
        game.Move(new Vector2(540, 960));
        // One unit of the wheel moves the content 160 back towards its top, from 600 to 440.
        Pointer.FeedWheel(1);
        game.Run(1);
        Assert.Equal(440, Place(view), .01f);
    }

    [Fact]
    public void Code_may_move_the_content_during_a_drag()
    {
        using var game = TestGame.Start();
        var view = Open(1000);
        game.Press("view");
        game.Move(new Vector2(540, 960 + 50));
        // The drag must add its steps to the current place and not to the one it started from: 50
        // + 300 + 10 = 360.
        view.Content!.AnchoredPosition += new Vector2(0, 300);
        game.Move(new Vector2(540, 960 + 60));
        Assert.Equal(360, Place(view), .01f);
    }

    [Fact]
    public void Content_that_fits_in_keeps_its_place()
    {
        using var game = TestGame.Start();
        var view = Open(200);
        // With 200 of content in a window of 400 there is nothing to scroll, so drag, Normalised
        // and wheel must all leave this place alone.
        view.Content!.AnchoredPosition = new Vector2(0, -70);
        game.Drag("view", 0, 100);
        view.Normalised = Vector2.Zero;
        Pointer.FeedWheel(-3);
        game.Run(1);
        Assert.Equal(-70, Place(view));
    }

    [Fact]
    public void A_recycling_list_shows_thousands_of_rows_with_a_few_objects_and_forgets_lost_ones()
    {
        using var game = TestGame.Start();
        var view = Open(0);
        var list = view.Node.Add<RecyclingList>();
        var shown = new SortedDictionary<int, Node>();
        (list.RowTemplate, list.Count, list.Spacing) = ("row", 5000, 10);
        list.FillRow = (row, index) =>
        {
            // A row object is used again for another index, so its old entry has to go first;
            // otherwise shown would list one object twice.
            foreach (var old in shown.Where(pair => pair.Value == row).ToArray()) shown.Remove(old.Key);
            shown[index] = row;
        };
        void AssertShown(int from, int to)
        {
            Assert.Equal(Enumerable.Range(from, to - from), shown.Keys);
            // The top of the window is at 960 + 200, and each row takes 110, its height of 100 and
            // the spacing of 10. Row 2 is thus expected at 940 when Place is 0.
            foreach (var (index, row) in shown)
                Assert.Equal(960 + 200 - index * 110 + Place(view), row.Position.Y, .5f);
        }

        list.ShowFrom(0);
        // Row 3 begins at 330 and is partly inside the 400 of the window, while row 4 begins at
        // 440. At the other end, rows 4996 to 4999 are the ones in sight.
        AssertShown(0, 4);
        view.Normalised = Vector2.Zero;
        game.Step();
        AssertShown(4996, 5000);
        var before = shown.ToArray();
        shown.Clear();
        list.Refresh();
        // Refresh must fill the same indices again, and with the same objects as before.
        Assert.Equal(before, shown);
        Assert.InRange(view.Content!.Node.ChildCount, 4, 6);

        // Destroys the rows behind the list's back; it has to notice this and make new ones. Three
        // rows are only 320 high and fit in the window, so ShowFrom(2) cannot scroll and Place
        // stays 0.
        foreach (var row in view.Content.Node.ChildrenNow) row.DestroyNow();
        shown.Clear();
        list.Count = 3;
        list.ShowFrom(2);
        AssertShown(0, 3);
        Assert.Equal(0, Place(view), .01f);
    }
}
