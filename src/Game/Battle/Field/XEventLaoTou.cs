/*
 * Plays the old man's death and, after a delay, drops one random item from the section's list. A
 * pop-up on the item hands it over through the battle UI, while two tweens throw it. The pop-up
 * and the throw share captured locals, so the light appears only when the item lands before it is
 * taken.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>The old man whom the enemy keeps on a cart. Shot free, he throws the player an item.</summary>
public sealed class XEventLaoTou : XEventObject
{
    // The item's trajectory: a hop, then a bouncing fall, while it flies towards the convoy.
    const float k_hop = .25f, k_hop_seconds = .15f, k_fall_seconds = .4f, k_most_sideways = 1, k_towards_convoy = 2;

    XLaoTouMono laoTouMn;

    public static XEventLaoTou? Create(float x, float z) => Create<XEventLaoTou>(XStaticIdS.k_obj_id_event_laotou, x, z, 180);

    protected override void MyAwake()
    {
        base.MyAwake();
        laoTouMn = Node.Need<XLaoTouMono>();
    }

    public override void MyOnDead()
    {
        anim_CrossFade(XGameConsts.k_event_laotou_die, k_fade, 1);
        // The base call, which has the battle remove this event, waits together with the drop, so
        // the death clip plays before either.
        this.Later(() =>
        {
            base.MyOnDead();
            DropReward();
            LeaveDeadBody();
        }, XGameConsts.k_event_laotou_kacha);
    }

    void DropReward()
    {
        string[] ids = XUIManager.parse_strs(SectionPlan.Current.event_lt_drop_prop);
        if (ids.Length == 0) return;
        string id = ids[XShaiZi.Range(0, ids.Length)];
        // Hung beside the event and not under it, so the item doesn't go when the event's node
        // does.
        var item = new Node("laoTouItem", Node.Parent) { Position = laoTouMn.kucha.Position };

        Node? light = null;
        bool isTaken = false;
        var popUp = XDropAwardUi.Open(id, item, () => XMainFightUi.instance.Alive()?.ActionAddItem(id, 1), () =>
        {
            isTaken = true;
            FadeOut(light);
        }, 0);
        Throw(item).OnDone(() =>
        {
            if (isTaken || popUp == null) return;
            popUp.ShowAniOver();
            light = XTools.Clone(XGameConsts.k_event_laotopu_diaoluo);
            light.Alive()?.SetParent(item, keepWorldPose: false);
        });
    }

    static Tween Throw(Node item)
    {
        const float seconds = 2 * k_hop_seconds + k_fall_seconds;
        var from = item.LocalPosition;
        // Sideways runs from -1 to just under 1: a draw of .75 gives .5. An item thrown from (3,
        // 1, 10) then lands at (3.5, 0, 8) after 2 * .15 + .4 = .7 seconds.
        var delta = new Vector3(Device.Random.NextSingle() * 2 * k_most_sideways - k_most_sideways, 0, -k_towards_convoy);
        // Both tweens write the same position, so the ground one keeps the current Y and the
        // height one changes nothing but Y.
        return Tween.Together(
            Tween.InTurn(Height(from.Y + k_hop, k_hop_seconds, Ease.OutCubic), Height(from.Y, k_hop_seconds, Ease.InCubic),
                Height(0, k_fall_seconds, Ease.OutBounce)),
            Tween.Value(item, () => 0, part => item.LocalPosition = (from + delta * part) with { Y = item.LocalPosition.Y }, 1, seconds)
                .With(Ease.Linear));

        Tween Height(float to, float time, Ease ease) =>
            Tween.Value(item, () => item.LocalPosition.Y, y => item.LocalPosition = item.LocalPosition with { Y = y }, to, time).With(ease);
    }

    /// <summary>The light destroys itself, because the old man is often gone by then.</summary>
    static void FadeOut(Node? light)
    {
        if (light == null) return;
        light.GetBelow<Animator>()?.Play(XGameConsts.k_event_laotou_dianluo_ani);
        light.Later(light.Destroy, XGameConsts.k_event_laotou_dianluo_dt);
    }
}
