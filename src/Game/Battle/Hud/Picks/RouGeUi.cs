namespace Convoy.Game;

/// <summary>Widgets of the perk pick.</summary>
public sealed class RouGeUi : Component
{
    /// <summary>Blocks the pointer once a choice is made.</summary>
    public Node mask_panel;

    public Node? title_zhanzhong, title_lvup;

    /// <summary>Parent and template of the cards.</summary>
    public Node item_trans, item_go;

    /// <summary>Redraw and take-all where the cards can't be picked singly.</summary>
    public Button change_btn, shouxia_btn;

    /// <summary>Take-all and redraw where the player picks one card.</summary>
    public Button ad_allin_btn, ad_one_change_btn;

    public Button? no_btn, lvup_btn;

    /// <summary>The headers: before the battle, in its middle, before its last section.</summary>
    public Node zhanqian_buji, zhanzhong_buji, dazhan_buji;

    public Node event_kongtou;

    /// <summary>Redraws and take-alls left.</summary>
    public Text refrsh_text, refrsh_text2, allin_text;
}
