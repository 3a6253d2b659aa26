/*
 * Covers XTools for cloning nodes, running timed effects, copying components and rebuilding
 * layouts, and XPoolMgr for reuse. Start lays three small trees over the resources: a screen that
 * is off, a smoke effect lasting one second and a fire without a duration. The effect tests pass
 * callbacks that write to a list, end effects by hand or by time, and compare the list and the
 * nodes they get back.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class ToolsTests
{
    readonly List<string> ended = [];

    static TestGame Start()
    {
        var game = TestGame.Start();
        Resources.Source = new OverlaySource
        {
            ["screen.tree"] = """
                screen off
                  + Canvas
                  + CanvasScaler
                  + UiRaycaster
                  plain + Canvas
                """,
            ["smoke.tree"] = "smoke at=1,2,3\n  + ParticleSystemTime time=1",
            ["fire.tree"] = "fire",
        };
        return game;
    }

    Action Note(string name) => () => ended.Add(name);

    [Fact]
    public void A_clone_is_shown_under_its_own_name_and_its_screens_know_the_camera()
    {
        using var game = Start();
        var camera = new Node("camera").Add<Camera>();
        var screen = XTools.Clone("screen")!;
        Assert.True(screen.ActiveInTree && screen.Name == "screen");
        // Only the canvas on the cloned root gets the camera; the nested one is left without.
        Assert.True(screen.Get<Canvas>()!.Camera == camera && screen.Child(0)!.Get<Canvas>()!.Camera == null);
        Assert.Null(XTools.Clone("missing"));

        var parent = new Node("parent") { LocalPosition = Vector3.One };
        var item = new Node("item", parent) { Active = false, LocalPosition = new Vector3(0, 5, 0) };
        var copy = XTools.Clone(item);
        // A clone of an inactive node is switched on, stays under the same parent and keeps its
        // local position.
        Assert.True(copy.Parent == parent && copy.Active && !item.Active && copy.LocalPosition == item.LocalPosition);
    }

    [Fact]
    public void A_pooled_effect_returns_at_its_end_and_ends_for_its_last_user()
    {
        using var game = Start();
        Node first = XTools.ClonePoolEff("smoke", Note("first"))!, second = XTools.ClonePoolEff("smoke", Note("second"))!;
        Assert.True(first != second);
        first.SetParent(new Node("unit") { Position = Vector3.One }, keepWorldPose: false);
        XTools.DestroyEffect(first);
        // Ending an effect twice must put it in the pool once, or two later users would share the
        // node; the third clone below would show that.
        XTools.DestroyEffect(first);
        // The local place 1,2,3 under a unit at 1,1,1 makes 2,3,4, and the effect keeps that world
        // position when it is detached.
        Assert.True(!first.Active && first.Parent == null && first.Position == new Vector3(2, 3, 4));
        game.Run(1.1f);
        Assert.Equal(["first", "second"], ended);

        // The pool hands out the node that came back first, with the new callback in place of the
        // old one.
        Assert.True(XTools.ClonePoolEff("smoke", Note("third")) == first && first.Active);
        // Taken without a callback, the second node adds nothing to the list when its time ends,
        // so its earlier callback is forgotten.
        Assert.True(XTools.ClonePoolEff("smoke") == second);
        Assert.True(XTools.ClonePoolEff("smoke") != first);
        game.Run(1.1f);
        Assert.Equal(["first", "second", "third"], ended);

        // The node had returned to the pool, so a dead entry may be met there; the next clone must
        // still be a living node.
        first.DestroyNow();                                         // as by a scene load
        Assert.True(XTools.ClonePoolEff("smoke") != null);
    }

    [Fact]
    public void A_hidden_effect_keeps_its_callback_and_a_pooled_one_gets_its_size_back()
    {
        using var game = Start();
        var kept = XTools.CloneEffect("smoke", true, Note("kept"));
        XTools.DestroyEffect(kept);
        XTools.LaterDestroyEffect(kept);
        game.Run(1.1f);
        // An effect that is hidden and not destroyed can end again: once here by hand and once
        // after its second has passed, each time with the callback.
        Assert.Equal(["kept", "kept"], ended);

        var pooled = XTools.ClonePoolEff("smoke")!;
        // Under a parent of half size the effect shrinks, and detaching it could leave it at .5;
        // taking it from the pool restores full size.
        pooled.SetParent(new Node("small") { LocalScale = new Vector3(.5f) }, keepWorldPose: false);
        XTools.DestroyEffect(pooled);
        Assert.True(XTools.ClonePoolEff("smoke") == pooled && pooled.LocalScale == Vector3.One);
    }

    [Fact]
    public void An_effect_without_a_time_lives_until_it_is_ended()
    {
        using var game = Start();
        var fire = XTools.CloneEffect("fire", false, Note("fire"));
        // Without a time component no end is scheduled, so five seconds change nothing. Ending it
        // by hand calls back at once, while the node goes by the next frame.
        game.Run(5);
        Assert.True(fire != null && ended.Count == 0);
        XTools.DestroyEffect(fire);
        Assert.Equal(["fire"], ended);
        game.Step();
        Assert.True(fire == null);
        XTools.DestroyEffect(new Node("no effect"));
        Assert.Null(XTools.CloneEffect("missing", false, null));
    }

    [Fact]
    public void Small_tools()
    {
        Assert.Equal("07", XTools.str00(7, 2));
        Assert.Equal("123", XTools.str00(123, 2));
        Assert.Matches("^[0-9A-Z]{32}$", XTools.CreateRandomCode(32));
        Assert.Equal([3, 1, 2], XTools.GetNoDuplicateList([3, 1, 3, 2, 1]));
        // Keeps only values that occur once, whereas the line above keeps the first of each
        // repeated value.
        Assert.Equal([2], XTools.GetOnlySingleList([3, 1, 3, 2, 1]));
        Assert.True(XTools.ListEquals([1, 2], [1, 2]));
        Assert.False(XTools.ListEquals([1, 2], [1, 2, 3]));
        // Two empty lists do not count as equal, so callers have to treat that case themselves.
        Assert.False(XTools.ListEquals<int>([], []));

        using var game = TestGame.Start();
        XPoolMgr.instance.Push("words", "a");
        XPoolMgr.instance.Push("words", "b");
        Assert.Equal("a", XPoolMgr.instance.Pop<string>("words"));
        // Asking the pool of strings for a node gives null, although "b" is still in it.
        Assert.Null(XPoolMgr.instance.Pop<Node>("words"));
        XPoolMgr.instance.Push("words", new Node("no word"));
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void A_component_is_copied_with_its_own_settings()
    {
        using var game = TestGame.Start();
        var source = new Node("wall").Add<BoxCollider>();
        source.Size = new Vector3(1, 2, 3);
        source.IsTrigger = true;
        // The copy gets the source's real type, BoxCollider, though the call names the base type.
        // Its size comes over, but the trigger flag does not.
        var copy = new Node("copy").AddComponent<Collider>(source);
        Assert.Equal(source.Size, ((BoxCollider)copy!).Size);
        Assert.False(copy.IsTrigger);
        // A sphere cannot take a box's settings, so the result is null with one error.
        Assert.Null(new Node("ball").Add<SphereCollider>().GetCopyOf<Collider>(source));
        Assert.Single(game.TakeErrors());
    }

    [Fact]
    public void A_forced_layout_puts_moved_cells_back_in_the_list_and_in_its_rows()
    {
        using var game = TestGame.Start();
        var list = new Node("list");
        var row = new Node("row", list);
        list.Add<VerticalLayout>();
        row.Add<VerticalLayout>();
        // One cell is the row inside the list and the other lies inside that row, so a rebuild
        // that stopped at the first level would leave the second one moved.
        UiRect[] cells = [row.Need<UiRect>(), new Node("cell", row).Add<UiRect>()];
        float[] Heights() => [.. cells.Select(cell => cell.AnchoredPosition.Y)];
        float[] arranged = Heights();
        foreach (var cell in cells) cell.AnchoredPosition += new Vector2(0, 500);
        Assert.NotEqual(arranged, Heights());
        XTools.ForceRebuildLayout(list);
        Assert.Equal(arranged, Heights());
    }
}
