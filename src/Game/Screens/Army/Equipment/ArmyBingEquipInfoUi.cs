namespace Convoy.Game;

/// <summary>Widgets of the dialog of one piece of equipment.</summary>
public sealed class ArmyBingEquipInfoUi : Component
{
    public Image icon, qualityIcon;
    public Text nameText, lvText;

    // The main attribute: its name, its value, and the icons for hit points and for attack.
    public Text skillNemeText, skillValueBmp;
    public Node mainAttrHp, mainAttrDamge;

    /// <summary>Templates and parents of the deputy attributes and of the bonuses of its set.</summary>
    public Node attrItem, attrTrans, citiaoItem, citiaoTrans;

    /// <summary>One of them shows: the bonuses, or a hint for a piece without a set.</summary>
    public Node citiao, nocitiao;
    public Text nocitiaText;

    // The next level: parts held and needed, and money; or the mark of the top level.
    public Node lvupGo, maxGo;
    public Image daibiIcon;
    public Text daibiText, lvupText;

    public Button lvupBtn, resetBtn, backtBtn;

    /// <summary>Put on, take off, and change for the piece that is in the slot.</summary>
    public Button shangzhenBtn, xaixiaBtn, changeBtn;

    /// <summary>Why the piece can't be put on yet.</summary>
    public Text slotLockText;
}
