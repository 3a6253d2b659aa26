using System.Numerics;

namespace Convoy.Previews;

/// <summary>A new player who does what the tutorial shows, closes every pop-up, and otherwise plays on.</summary>
public sealed class TutorialBot
{
    const float think_seconds = .5f;

    readonly AutoPlayer fighter = new();

    /// <summary>Wins a section by destroying the main base as soon as no lesson is due, instead of fighting.</summary>
    public bool SkipsFights { get; init; }

    /// <summary>What he was shown, in order: "talk", "tap hint", "drag hint" and the click keys.</summary>
    public List<string> Lessons { get; } = [];

    public static bool IsLessonShown =>
        XNewHandTalkUi.self != null || XGuideUi.self != null || XRuanClickui.self != null || XRuanDragUi.self != null;

    /// <exception cref="InvalidOperationException">He is stuck, or what the hand points at can't be pressed.</exception>
    public void PlayUntil(Func<bool> condition, float maxSeconds = 900)
    {
        for (double end = Time.RealNow + maxSeconds; !condition();)
        {
            if (Time.RealNow > end)
                throw new InvalidOperationException($"stuck in guide {XGuide.instance.guide_id} after {Lessons.LastOrDefault()}");
            Act();
        }
    }

    /// <summary>Does one thing, and looks at what follows.</summary>
    public void Act()
    {
        if (XTouch.GetEventSystem() != null) Choose();
        Hand.Wait(think_seconds);
    }

    /// <summary>Does what the tutorial shows. False if it shows nothing.</summary>
    public bool FollowLesson()
    {
        if (!IsLessonShown) return false;
        if (XNewHandTalkUi.self != null) Read(XNewHandTalkUi.self);
        else if (XGuideUi.self != null) Follow(XGuide.instance.curClickKey, XGuideUi.self.ui.click_container);
        else if (XRuanClickui.self != null) Follow("tap hint", XRuanClickui.self.ui.click_trans);
        else Drag(XRuanDragUi.self!.ui.drag_trans);
        return true;
    }

    void Choose()
    {
        if (FollowLesson()) return;
        if (XContinueGameUi.self != null) Hand.Tap("yes_btn");
        else if (XJieSuanNewUi.self != null) SampleBattle.LeaveResult();
        else if (XMainStartUi.self != null) Continue();
        else if (XArmyUi.self != null) XMainUi.Show(XMainUi.guanka);
        else if (SkipsFights && XGame.instance.Alive() is { isOverOrIng: false } battle) battle.baseBuild!.SimDead();
        else fighter.Play(think_seconds);
    }

    void Read(XNewHandTalkUi talk)
    {
        Hand.Tap("this_btn");
        if (talk == null) Lessons.Add("talk");
    }

    void Follow(string lesson, Node hand)
    {
        Lessons.Add(lesson);
        Hand.Press(Tip(hand));
        Hand.Release();
    }

    /// <summary>Watches one whole drag, then copies it.</summary>
    void Drag(Node hand)
    {
        Lessons.Add("drag hint");
        var anim = XRuanDragUi.self!.ui.anim;
        Hand.WaitUntil(() => anim.State == XRuanDragUi.k_release);
        var to = Tip(hand);
        Hand.WaitUntil(() => anim.State == XRuanDragUi.k_press);
        Hand.Drag(Tip(hand), to);
    }

    static void Continue()
    {
        if (XDialogMgr.Instance.isAnyDialogOn()) ClosePopUp();
        else if (!XMainStartUi.self!.IsLeaving) Hand.Tap("star_btn");
    }

    /// <summary>Some pop-ups offer their way out only after an animation.</summary>
    static void ClosePopUp()
    {
        var popUp = Scenes.FindAll<XDialog>().Last().Node.Root;
        var exit = popUp.GetAllBelow<Button>().Find(button => button is { Interactable: true, Node.Name: "back_btn" or "close" });
        Hand.TryTap(exit);
    }

    static Vector2 Tip(Node hand) => new(hand.Position.X, hand.Position.Y);
}
