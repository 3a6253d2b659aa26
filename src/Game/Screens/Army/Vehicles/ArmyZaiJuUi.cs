namespace Convoy.Game;

/// <summary>Widgets of the army's vehicle tab.</summary>
public sealed class ArmyZaiJuUi : Component
{
    /// <summary>The list, its card template, and the parent of the cards.</summary>
    public Node zaijus, zaiju, zaijuTrans;

    // The page of one vehicle.
    public Node zaijuinfo, attrItem, attrItemTrans;
    public Button backBtn;
    public Image icon, light;
    public Text nameText, lvText;

    // Its next level. The fragments and the button lie inside nomaxlvGo, and that inside unlockGo.
    public Node unlockGo, lockGo, nomaxlvGo, maxlvGo, lvupAniGo;
    public Text lockText, suipianbmp, lvupbmp;
    public Image suipianicon, suipianSlider;
    public Button lvupBtn;

    // Its description.
    public Button item_desc_btn;
    public Node item_desc_go;
    public Text item_desc;
    public Image item_icon;
}
