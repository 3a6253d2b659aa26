namespace Convoy.Game;

/// <summary>Widgets of a battle item's card.</summary>
public sealed class ItemCardPropUi : Component
{
    /// <summary>The item that the card shows.</summary>
    public string id = "";

    public Button btn, lvupBtn;
    public Image frame, icon;

    /// <summary>The level-up button and the blueprints lie inside unlock_go.</summary>
    public Node unlock_go, lock_go;

    /// <summary>Name and level; the stage that unlocks the item; the price of the next level.</summary>
    public Text lv_text, need_lv, lvupBmp;

    // The blueprints, while they are short.
    public Node suipianGo;
    public Text suipianBmp;
    public Image suipianSlider;

    /// <summary>Marks: can be raised, at the top level, selected, new.</summary>
    public Node lvup_go, max_lvup_go, light_go, rp_go;

    /// <summary>Shows the item's picture, and whether it is locked.</summary>
    public void ShowItem(SItemTable row, bool isUnlocked)
    {
        icon.Sprite = Resources.Sprite(row.big_icon) ?? Resources.Sprite(XGameConsts.k_obj_prop_icon);
        UIGray.Set(icon.Node, !isUnlocked);
        QualityFrames.Show(frame, isUnlocked ? 1 : 0);
        unlock_go.Active = isUnlocked;
        lock_go.Active = !isUnlocked;
        need_lv.Content = ArmyTexts.UnlockPoint(row.chapter, row.stage, '\n');
    }
}
