namespace Convoy.Game;

/// <summary>Widgets of the line-up picker.</summary>
public sealed class PickZhenRongUi : Component
{
    /// <summary>Parents of the slots and of the list's cards, and the template of both.</summary>
    public Node itemTrans, itemTrans2, item;

    public Button backBtn;
    public ScrollView scrollrect;
    public UiRect content_rt, viewport_rt;

    /// <summary>The pop-up of a long press, and its arrows.</summary>
    public Node attr_info_go, attr_left_jiantou_trans, attr_right_jiantou_trans;
}
