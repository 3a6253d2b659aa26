namespace Convoy.Game;

/// <summary>Widgets of a troop's card.</summary>
public sealed class ItemCardBingZhongUi : Component
{
    /// <summary>The troop that the card shows.</summary>
    public string id = "";

    public Button btn, lvupBtn, hechengBtn;
    public Image frame, icon;

    /// <summary>What shows for a troop that the player has, one that collects fragments, and one that is locked.</summary>
    public Node unlock_go, unlocking_go, lock_go;

    /// <summary>Level and name; the stage that unlocks the troop; the price of the next level.</summary>
    public Text lv_text, need_lv, lvup_bmp;

    // The fragments: as a bar, and as a count for the large page.
    public Image suipian_icon, suipian_slider, need_card_icon;
    public Text suipian_bmp, need_num;

    /// <summary>Marks: can be recruited, in the line-up, can be raised, at the top level, selected, new.</summary>
    public Node hecheng_light_go, shangzhen_go, lvup_go, max_lv_go, light_go, rp_go;
}
