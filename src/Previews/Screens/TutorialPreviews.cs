namespace Convoy.Previews;

public static class TutorialPreviews
{
    [Preview] public static void Console() => XImGM.Open();
    [Preview] public static void TutorialGesture() => XJiaoXueUi.Open(XJiaoXueUi.drag_show, null);

    [Preview]
    public static void TutorialTalk() =>
        XNewHandTalkUi.Open("", XGameTexts.k_guide_name, ["guide_won"], null, XNewHandTalkUi.k_dir_default, true);

    [Preview] public static void TutorialClick() => XGuideUi.Open(new SGuideClick { key = "Army", text = "guide_open_army" }, false);

    /// <summary>The lesson of the first section, in whatever battle is next; tap this_btn to go on.</summary>
    [Preview]
    public static void TutorialBattle()
    {
        XTurnOn.instance.TurnOn(XGameConsts.k_turn_on_section_1_guide, false);
        SampleBattle.Start();
        Hand.WaitUntil(() => XHighLightUi.self != null);
    }

    [Preview]
    public static void TutorialHands()
    {
        var tab = XMainStartUi.instance!.ui;
        XRuanClickui.Open(tab.star_btn.Node);
        XRuanDragUi.Open(tab.set_btn.Node, tab.buzhen_btn.Node, XRuanDragUi.k_mode_once);
    }

    /// <summary>With --tutorial on: plays up to the next thing that the tutorial shows. Repeat it to see one after another.</summary>
    [Preview]
    public static void TutorialNext()
    {
        if (!XGuide.instance.is_guide()) return;
        var (pupil, before) = (new TutorialBot { SkipsFights = true }, Shown);
        pupil.PlayUntil(() => Shown != null && Shown != before || !XGuide.instance.is_guide());
    }

    static Component? Shown =>
        Array.Find<Component?>([XNewHandTalkUi.self, XGuideUi.self, XRuanClickui.self, XRuanDragUi.self], lesson => lesson != null);
}
