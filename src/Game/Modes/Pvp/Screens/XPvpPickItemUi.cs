/*
 * Fills a card from the static tables and starts the match against the opponent on it. The pick
 * screen calls ShowInfo every frame; it runs Fill only for a new id, but updates the button and
 * the overlay each time. Pick acts on the id that ShowInfo stored last.
 */
namespace Convoy.Game;

/// <summary>The card of one opponent on offer.</summary>
public sealed class XPvpPickItemUi : Component
{
    /// <summary>Runs when the ticket has been paid, before the match screen opens.</summary>
    public Action? pickcb;

    CellList<SmallItemUi> items;
    string sid = "";

    public PvpPickItemUi ui { get; private set; }

    protected override void Awake()
    {
        ui = Node.Need<PvpPickItemUi>();
        items = new(ui.item, ui.trans);
        XTouch.OnClick(ui.pickBtn, Pick);
    }

    /// <summary>Showing the same opponent again costs nothing. An unknown one leaves the card as it is.</summary>
    public void ShowInfo(string sid)
    {
        if (XStaticMgr.instance.GetSPvpEnemyTable(sid) is not { } opponent) return;
        if (this.sid != sid) Fill(opponent);
        this.sid = sid;
        // Read even when the id is unchanged, since the state can change under the same card: 0
        // shows the button, another value the overlay.
        bool isOpen = XDataMgr.instance.pvp!.fight_enmeys.Get(sid, 1) == 0;
        (ui.pickBtn.Node.Active, ui.overGo.Active) = (isOpen, !isOpen);
    }

    void Fill(SPvpEnemyTable opponent)
    {
        var tables = XStaticMgr.instance;
        ui.nameText.Content = OpponentName.Of(opponent.name);
        ui.pointText.Content = $"{opponent.point}";
        XUIManager.ShowIcon(ui.title_icon, tables.GetSPvpLvTable(opponent.lv)?.small_icon ?? "");

        var troops = opponent.Troops();
        // The smaller number keeps troops[i] in range below: a short line-up gets fewer cells, a
        // long one is cut.
        items.Resize(Math.Min(troops.Count, XShuZhi.k_pvp_zhenrong_slot));
        ui.icon.Node.Active = items.Count > 0;
        for (int i = 0; i < items.Count; i++)
        {
            if (tables.GetSbingzhongTable(troops[i].id) is not { } troop) continue;
            XUIManager.ShowIcon(items[i].icon, troop.medium_icon);
            QualityFrames.Show(items[i].btn, troop.quality);
            items[i].SetCount(XLanguage.Fill(XGameTexts.k_what_lv, troops[i].lv));
            if (i == 0) XUIManager.ShowIcon(ui.icon, troop.medium_icon);
        }
    }

    void Pick()
    {
        // Any result but 0 ends the click here, with no sound, callback or match screen.
        if (XPvpController.actionPickEnemy(sid) != 0) return;
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        pickcb?.Invoke();
        XPvpMatchUi.Open(sid, null);
    }
}
