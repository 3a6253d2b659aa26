namespace Convoy.Game;

/// <summary>Widgets of the army's item tab.</summary>
public sealed class ArmyItemUi : Component
{
    /// <summary>The list, its card template, and the parent of the cards.</summary>
    public Node items, item, itemTrans;

    // The page of one item.
    public Node iteminfo, attrItem, attrItemTrans;
    public Button backBtn;
    public Image icon;
    public Text nameText, lvText;

    // Its next level. The blueprints and the button lie inside info_unlock.
    public Node info_unlock, info_lock, max_lv_go, lv_up_ani;
    public Text info_lock_text, suipianbmp, lvbmp;
    public Image suipianSlider;
    public Button lvupBtn;

    // Its description.
    public Button item_desc_btn;
    public Node item_desc_go;
    public Text item_desc;
    public Image item_icon;
}
