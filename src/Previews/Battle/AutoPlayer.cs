using System.Collections;
using System.Numerics;

namespace Convoy.Previews;

/// <summary>
/// Plays a chapter battle or a zombie run with the pointer alone: it takes perks, sends troops, drags items onto the enemy, opens air
/// drops and keeps the camera on the front. Its choices have their own seed, so they never change the battle's random sequence.
/// </summary>
public sealed class AutoPlayer(int seed = 1)
{
    const float think_seconds = .25f;
    const int drag_frames = 8;

    /// <summary>The camera looks this far ahead of the base car, and is moved when it is off by more than the slack.</summary>
    const float look_ahead = 8, look_slack = 3;

    /// <summary>Screen units that a drag needs for one unit of the lane, and the longest drag.</summary>
    const float pan_rate = 34, longest_pan = 400;

    static readonly Vector2 free_ground = new(540, 1100);

    readonly Random choice = new(seed);
    IEnumerator? script;
    int nextTroop;

    public bool SendsTroops { get; init; } = true;
    public bool UsesItems { get; init; } = true;

    /// <summary>Also drops items anywhere, pauses and pans for no reason.</summary>
    public bool IsErratic { get; init; }

    public float FrameSeconds { get; init; } = 1f / Time.TargetFrameRate;

    /// <summary>Moves the pointer for the coming frame. For a caller that steps the world itself, such as a window.</summary>
    public void Act() => (script ??= Script().GetEnumerator()).MoveNext();

    /// <param name="seconds">Real time.</param>
    public void Play(float seconds)
    {
        double end = Time.RealNow + seconds;
        PlayUntil(() => Time.RealNow >= end, seconds + 1);
    }

    /// <summary>Plays until the result screen opens.</summary>
    public void PlayStage() => PlayUntil(() => XJieSuanNewUi.self != null, 2000);

    /// <summary>Leaves the pointer released.</summary>
    /// <exception cref="InvalidOperationException">The condition did not come true in time.</exception>
    public void PlayUntil(Func<bool> condition, float maxSeconds = 400)
    {
        for (int left = (int)(maxSeconds / FrameSeconds); !condition(); left--)
        {
            if (left == 0) throw new InvalidOperationException($"still playing after {maxSeconds} s");
            Act();
            World.Step(FrameSeconds);
        }
        Pointer.FeedButton(false);
        script = null;
    }

    /// <summary>Each step is one frame.</summary>
    IEnumerable Script()
    {
        while (true)
        {
            if (NextStroke() is var (from, to))
            {
                Pointer.FeedMove(from);
                Pointer.FeedButton(true);
                yield return null;
                for (int i = 1; from != to && i <= drag_frames + 2; i++)
                {
                    Pointer.FeedMove(Vector2.Lerp(from, to, Math.Min(1, (float)i / drag_frames)));
                    yield return null;
                }
                Pointer.FeedButton(false);
            }
            for (double until = Time.RealNow + think_seconds; Time.RealNow < until;) yield return null;
        }
    }

    /// <summary>Where the pointer goes down and where it comes up; null when there is nothing to do.</summary>
    (Vector2 From, Vector2 To)? NextStroke()
    {
        if (XRouGeUi.self != null) return Tap(XRouGeUi.self.ui.shouxia_btn.Node) ?? Tap(AnyOf(XRouGeUi.self.ui.item_trans.Children));
        if (XPauseGameUi.self != null) return Tap(XPauseGameUi.self.ui.close_btn.Node);
        if (BattleController.Current.Alive() is not { isOverOrIng: false } battle || battle.Hud.Alive() is not { } hud) return null;
        if (hud.isItem) return Tap(hud.ui.cancel_btn.Node);
        if (IsErratic && choice.Next(8) == 0) return choice.Next(5) == 0 ? Tap(hud.ui.back_btn.Node) : (AnyPoint(), AnyPoint());
        return SendTroop(hud) ?? OpenAirDrop(battle) ?? FollowFront(XGame.instance) ?? UseItem(battle, hud);
    }

    /// <summary>The troops take turns, so it saves up for an expensive one.</summary>
    (Vector2, Vector2)? SendTroop(XFightBaseUi hud)
    {
        if (!SendsTroops || hud.TroopButtons.Count == 0) return null;
        var button = hud.TroopButtons[nextTroop % hud.TroopButtons.Count];
        if (button.cur_sBing_tili > hud.cur_game_tili) return null;
        nextTroop++;
        return button.IsReady ? Tap(button.Node) : null;
    }

    static (Vector2, Vector2)? OpenAirDrop(BattleController battle)
    {
        foreach (var mapEvent in battle.eventObjS)
            if (mapEvent is XEventKongTou { isBanClick: false } && OnField(mapEvent.myTargetV3) is { } point) return (point, point);
        return null;
    }

    static (Vector2, Vector2)? FollowFront(XGame? battle)
    {
        if (battle == null || battle.baseCar == null) return null;
        var camera = battle.mn.cameraControl;
        float front = battle.baseCar.Node.Position.Z + look_ahead;
        foreach (var man in battle.goodManS) front = Math.Max(front, man.Node.Position.Z);
        var way = camera.GerPos(camera.default_posx, 0, front) - camera.Node.Position;
        if (Math.Abs(way.Z) < look_slack) return null;
        return (free_ground, free_ground - new Vector2(0, Math.Clamp(way.Z * pan_rate, -longest_pan, longest_pan)));
    }

    (Vector2, Vector2)? UseItem(BattleController battle, XFightBaseUi hud)
    {
        if (!UsesItems || AnyOf(hud.ItemButtons) is not { iscd: false } button || Hand.Reach(button.Node) is not { } from) return null;
        return (IsErratic ? AnyPoint() : NearestEnemy(battle)) is { } to ? (from, to) : null;
    }

    /// <summary>The nearest enemy building in view, or else the oldest zombie, on the screen.</summary>
    static Vector2? NearestEnemy(BattleController battle)
    {
        if (battle == XGameZombie.instance) return battle.badManS.Count > 0 ? OnField(battle.badManS[0].Node.Position) : null;
        Vector2? nearest = null;
        foreach (var build in battle.buildS)
            if (build.mn.isTarget && OnField(build.Node.Position) is { } point && !(nearest?.Y < point.Y)) nearest = point;
        return nearest;
    }

    /// <summary>The screen point of a place, unless that is out of view or under the interface.</summary>
    static Vector2? OnField(Vector3 place)
    {
        var point = Camera.Main!.WorldToScreen(place);
        bool inView = point is { Z: > 0, X: > 0, Y: > 0 } && point.X < Screen.Width && point.Y < Screen.Height;
        return inView && !XTouch.IsPointerOverUiObject(point.X, point.Y) ? new Vector2(point.X, point.Y) : null;
    }

    static (Vector2, Vector2)? Tap(Node? widget) => Hand.Reach(widget) is { } point ? (point, point) : null;

    T? AnyOf<T>(IReadOnlyList<T> list) where T : class => list.Count == 0 ? null : list[choice.Next(list.Count)];

    Vector2 AnyPoint() => new(choice.Next(60, 1020), choice.Next(520, 1500));
}
