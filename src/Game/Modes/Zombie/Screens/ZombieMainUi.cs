namespace Convoy.Game;

/// <summary>Widgets of the zombie mode's lobby.</summary>
public sealed class ZombieMainUi : Component
{
    public Button playBtn, ranktBtn, baktBtn;

    /// <summary>On the start button: the tickets left, its badge, and the mark of a run that costs an advert.</summary>
    public Text numtext;
    public Node play_rp, btnAd;

    /// <summary>Shown once the endless stage is reached, with the best time in it.</summary>
    public Node[] loopTypeGos = [];
    public Text timeText;

    /// <summary>The progress along the milestones, and the marker of the best stage, which starts at the bar's left end.</summary>
    public Image slider;
    public Node bestGo;
    public UiRect bestTransRect;
    public Text bestText;

    // Parents and templates of the milestones and of the week's rules.
    public Node awardTrans, awardItem;
    public Node entryTrans, entryItem;
}
