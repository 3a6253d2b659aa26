namespace Convoy.Game;

/// <summary>A row of the march queues. One of its four panels is visible: idle, marching, arrived, or the offer of another queue.</summary>
public sealed class X4xMainQueueItemUi : Component
{
    public Node line, rp_free, rp_free2;

    // Idle. A temporary queue shows when it expires.
    public Node free, freetimeGo;
    public Text free_time_text;

    // Marching, to a region (def) or to an outpost (lost).
    public Node work, def, lost;
    public Text work_time_text;
    public Image slider;
    public Button speed_up_btn;

    // Arrived at a held region, an unoccupied one, or an outpost.
    public Button doneBtn;
    public Node arrive, battle, claim;

    public Node add;
    public Button add_btn;

    // The pop-out that offers an advert.
    public Node desc;
    public Text desctext;
    public Button to_speedup_btn, to_add_btn;
}
