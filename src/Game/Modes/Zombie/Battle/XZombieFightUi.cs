namespace Convoy.Game;

/// <summary>The HUD of the zombie mode: its clock counts up, and its troop cap is the number of posts.</summary>
public sealed class XZombieFightUi : XFightBaseUi
{
    LastShown<int> shownStage;

    /// <summary>Null outside the mode.</summary>
    public static XZombieFightUi? instance { get; private set; }

    public override int k_good_man_max_num => Game.PostCount;

    public override string[] BannedItems => XShuZhi.k_corpse_fight_ban_items;

    /// <summary>There is no car from which a won item could rise.</summary>
    protected override Node? ItemSource => null;

    static XGameZombie Game => XGameZombie.instance!;

    public static void Open() => XTools.Clone(XGameConsts.k_zombie_fight_ui)!.Add<XZombieFightUi>();

    /// <summary>The slot of a troop in a line-up; -1 when it is not in it.</summary>
    public static int FindBingIndex(string id, OrderedMap<int, string> lineUp) =>
        lineUp.Where(slot => slot.Value == id).Select(slot => slot.Key).FirstOrDefault(-1);

    public override void Back()
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        base.Back();
    }

    protected override void Awake()
    {
        if (instance == null) instance = this;
        base.Awake();
    }

    /// <summary>The HUD stays as it is during a pick: it does not slide out, and a selected item stays selected.</summary>
    protected override void Update()
    {
        if (!XMainGame.instance.GameIsOverOrIng) base.Update();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    protected override void Deploy(string id, int count) => Game.OnCmdCreatePerson(id, count);
    protected override void RefrshGameTimer() => ShowTime(Game.curStageTime);

    protected override void RefrshGameSlider()
    {
        if (!shownStage.Changed(Game.curStage)) return;
        string stage = Game.IsEndless
            ? XLanguage.GetText(XGameTexts.k_corpse_fight_title_endless)
            : $"{Game.curStage}/{XGameZombie.k_last_numbered_stage}";
        ui.level_text.Content = $"{XLanguage.GetText(XGameTexts.k_corpse_fight_title)}\n{stage}";
    }
}
