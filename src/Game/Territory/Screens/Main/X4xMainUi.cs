namespace Convoy.Game;

public sealed class X4xMainUi : Component
{
    public Node property_ui;

    // The list of march queues, its background, and the template of a row.
    public UiRect item_rect_trans, item_rect_bg_trans;
    public Node item_trans, item;

    public Button info_btn, rank_btn;
    public Node rp_rank, rank_go;

    // The template of a bubble, their parent, and corners of the area in which they stay.
    public Node qipao_item, qipao_trans;
    public Node left_up, right_up, right_down;
}
