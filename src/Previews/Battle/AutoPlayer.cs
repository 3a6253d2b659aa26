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

    /// <summary>His favourite perks, best first: repairs, damage, hit points, more men, energy, vests, pursuit, bad news.</summary>
    static readonly int[] liked_perks = [1, 19, 18, 10, 12, 7, 17, 16];

    /// <summary>Troops who help the others. A second one adds little, so he is only sent when the first has fallen.</summary>
    static readonly string[] helpers =
    [
        XStaticIdS.k_obj_id_yiliao_man, XStaticIdS.k_obj_id_zhiyuan_man, XStaticIdS.k_obj_id_buji_man, XStaticIdS.k_obj_id_junyi_man,
    ];

    readonly Random choice = new(seed);
    readonly ItemAim aim = new();
    IEnumerator? script;
    int nextTroop;

    public bool SendsTroops { get; init; } = true;
    public bool UsesItems { get; init; } = true;

    /// <summary>The one item that he uses; null for all.</summary>
    public string? OnlyItem { get; init; }

    /// <summary>Also drops items anywhere, pauses and pans for no reason.</summary>
    public bool IsErratic { get; init; }

    public float FrameSeconds { get; init; } = 1f / Time.TargetFrameRate;

    public static bool IsHelper(string troop) => helpers.Contains(troop);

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
        if (XRouGeUi.self != null) return Tap(XRouGeUi.self.ui.shouxia_btn.Node) ?? Tap(PerkCard(XRouGeUi.self));
        if (XPauseGameUi.self != null) return Tap(XPauseGameUi.self.ui.close_btn.Node);
        if (BattleController.Current.Alive() is not { isOverOrIng: false } battle || battle.Hud.Alive() is not { } hud) return null;
        if (hud.isItem) return Tap(hud.ui.cancel_btn.Node);
        if (IsErratic && choice.Next(8) == 0) return choice.Next(5) == 0 ? Tap(hud.ui.back_btn.Node) : (AnyPoint(), AnyPoint());
        return SendTroop(hud) ?? OpenAirDrop(battle) ?? FollowFront(XGame.instance) ?? UseItem(battle, hud);
    }

    Node? PerkCard(XRouGeUi pick)
    {
        var cards = pick.ui.item_trans.Children;
        foreach (int perk in liked_perks)
            for (int i = 0; i < cards.Count && !IsErratic; i++)
                if (pick.rougeS[i] == perk) return cards[i];
        return AnyOf(cards);
    }

    /// <summary>The troops take turns, so he saves energy for an expensive one, and room for a large one.</summary>
    (Vector2, Vector2)? SendTroop(XFightBaseUi hud)
    {
        if (!SendsTroops || hud.TroopButtons.Count == 0) return null;
        if (SapperToSend(hud) is { } sapper) return Tap(sapper.Node);
        var button = hud.TroopButtons[nextTroop % hud.TroopButtons.Count];
        string troop = button.cur_sBing.id;
        bool isWanted = !IsHelper(troop) || !XMapFinder.GetTypeEnemyIsInScene(isGood: true, troop);
        if (isWanted && (button.cur_sBing_tili > hud.cur_game_tili || hud.CanBingNum() < button.cur_sBing_num)) return null;
        nextTroop++;
        return isWanted && button.IsReady ? Tap(button.Node) : null;
    }

    /// <summary>Sappers go first while mines lie about.</summary>
    static XBingZhongUi? SapperToSend(XFightBaseUi hud)
    {
        const string sapper = XStaticIdS.k_obj_id_saolei_man;
        if (!BattleController.Current!.buildS.Exists(static building => building.Is(XStaticIdS.k_obj_id_mine))) return null;
        if (XMapFinder.GetTypeEnemyIsInScene(isGood: true, sapper)) return null;
        for (int i = 0; i < hud.TroopButtons.Count; i++)
            if (hud.TroopButtons[i] is { IsReady: true, cur_sBing.id: sapper } button) return button;
        return null;
    }

    static (Vector2, Vector2)? OpenAirDrop(BattleController battle)
    {
        foreach (var mapEvent in battle.eventObjS)
            if (mapEvent is XEventKongTou { isBanClick: false } && ItemAim.OnField(mapEvent.myTargetV3) is { } point) return (point, point);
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
        if (!UsesItems || AnyOf(hud.ItemButtons) is not { iscd: false } button || (OnlyItem ?? button.id) != button.id) return null;
        var target = IsErratic ? AnyPoint() : aim.PointFor(button.id, battle);
        return target is { } to && Hand.Reach(button.Node) is { } from ? (from, to) : null;
    }

    static (Vector2, Vector2)? Tap(Node? widget) => Hand.Reach(widget) is { } point ? (point, point) : null;

    T? AnyOf<T>(IReadOnlyList<T> list) where T : class => list.Count == 0 ? null : list[choice.Next(list.Count)];

    Vector2 AnyPoint() => new(choice.Next(60, 1020), choice.Next(520, 1500));
}
