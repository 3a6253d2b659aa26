namespace Convoy.Previews;

/// <summary>Finds its way through the lobby: scrolls to buttons, follows lessons, and takes what pop-ups offer for free.</summary>
public sealed class LobbyHand
{
    /// <summary>Long enough for a dialog to open.</summary>
    const float glance_seconds = .4f;

    /// <summary>No animation or chain of pop-ups takes this long, so it is a dead end.</summary>
    const float patience_seconds = 120;

    readonly TutorialBot pupil = new();

    /// <summary>The routines tap until a badge is gone or the money is spent, which never happens if a button has no effect.</summary>
    readonly LoopLimit taps = new(2000, "still tapping in the lobby");

    public static bool IsInBattle => XMainFightUi.instance != null;

    static bool IsBusy => XTouch.GetEventSystem() == null || XMainGame.instance.fly_award;

    public static UiRect Named(Component screen, string name) => screen.Node.GetAllBelow<UiRect>().First(rect => rect.Node.Name == name);

    /// <summary>Starts the count of taps again, which is limited for one visit to the lobby.</summary>
    public void BeginVisit() => taps.Reset();

    /// <summary>Waits until the widget can be pressed, taps it, and lets what it opens come up.</summary>
    /// <exception cref="InvalidOperationException">It stays out of reach, or the visit does not end.</exception>
    public void Tap(Component widget)
    {
        string path = widget.Node.PathName;
        taps.Count($"at {path}");
        Repeat($"{path} is out of reach", () =>
        {
            if (widget == null || IsBusy) return false;
            Hand.ScrollTo(widget.Node);
            return Hand.TryTap(widget);
        });
    }

    public void TapAndSettle(Component widget)
    {
        Tap(widget);
        Settle();
    }

    public void OpenTab(int tab)
    {
        if (!XMainUi.self!.ui.togS[tab].On) TapAndSettle(XMainUi.self.ui.togS[tab]);
    }

    /// <summary>False if the tutorial shows nothing.</summary>
    public bool FollowLesson()
    {
        if (!TutorialBot.IsLessonShown) return false;
        if (XTouch.GetEventSystem() != null) pupil.FollowLesson();
        Hand.Wait(glance_seconds);
        return true;
    }

    /// <summary>Returns when nothing has come up for two glances, or when a lesson has led into a battle.</summary>
    public void Settle()
    {
        int calm = 0;
        Repeat("the lobby does not come to rest", () =>
        {
            if (IsInBattle) return true;
            calm = FollowLesson() || AnswerPopUp() || IsBusy || XTouch.checkBanCb is not null ? 0 : calm + 1;
            return calm == 2;
        });
    }

    /// <summary>False if none is open.</summary>
    static bool AnswerPopUp()
    {
        var answers = Answers().OfType<Button>().ToList();
        _ = answers.Any(Hand.TryTap);
        return answers.Count > 0;
    }

    /// <summary>The buttons of the open pop-ups, best first; null for a pop-up that is not open.</summary>
    static IEnumerable<Button?> Answers()
    {
        yield return XBingZhongHeChengUi.self.Alive()?.ui.back_btn;
        yield return XGetAwardUi.self.Alive()?.ui.back_btn;
        yield return XXunLuoAwardUi.self.Alive()?.ui.back_btn;
        yield return XChapterAwardUi.self.Alive()?.ui.back_btn;
        yield return XLvUpUi.self.Alive()?.ui.back_btn;
        yield return XMapUiNew.self.Alive()?.ui.back_btn;
        yield return XActionGiftUi.self.Alive()?.ui.backBtn;
        yield return XStoreLimitTimeUi.self.Alive()?.ui.buyBtn;
        yield return XQianDaoUi.self.Alive()?.ui.qiandan;
        yield return XQianDaoUi.self.Alive()?.ui.back;
        yield return XPvpSaiJiUi.self.Alive()?.ui.nextBtn;
        yield return XPvpSaiJiUi.self.Alive()?.ui.backBtn;
        yield return XZombieSaiJiJieSuanUi.self.Alive()?.ui.backBtn;
        yield return XZombieSaiJiJieSuanUi.self.Alive()?.ui.backBtn2;
        if (XXunLuoUi.self.Alive()?.ui is { } patrol)
            yield return XRedPoint.instance.IsRed(XRedPoint.k_xl_rp) ? patrol.lingqu_btn : patrol.back_btn;
        if (XStoreAwardUi.self.Alive()?.ui is not { } purchase) yield break;
        foreach (var pay in new[] { purchase.freeBtn, purchase.rmpBtn, purchase.keyBtn, purchase.diamondBtn, purchase.moneyBtn })
            yield return pay;
    }

    static void Repeat(string complaint, Func<bool> isDone)
    {
        double end = Time.RealNow + patience_seconds;
        for (bool done = false; !done; Hand.Wait(glance_seconds))
        {
            if (Time.RealNow > end) throw new InvalidOperationException($"{complaint}; on the screen: {string.Join(", ", OpenScreens())}");
            done = isDone();
        }
    }

    static IEnumerable<string> OpenScreens() => Scenes.FindAll<Canvas>().Select(canvas => canvas.Node.Root.Name).Distinct();
}
