namespace Convoy.Game;

public sealed class X4XDeployUi : Component
{
    public Node item, itemtrans;

    /// <summary>Shown in place of the rows when no troops are at home.</summary>
    public Node none;

    public Text need_time, need_tili, people_num;

    /// <summary>The prediction of the fight.</summary>
    public Text title_text;

    public Button backBtn, okBtn;
}
