/*
 * Shows what the common and the advanced troop box hold at one level, with arrows to leaf to the
 * level before or after. Start builds two cell lists from the same template and opens on the
 * player's own level; from then on each arrow calls Show, which stores the level and refills both
 * lists through Fill.
 */
namespace Convoy.Game;

/// <summary>Lets the player leaf through the levels of the troop boxes, and shows what each level puts into them.</summary>
public sealed class XStoreBoxBingAwardLvUi : GameScreen<XStoreBoxBingAwardLvUi, StoreBoxBingAwardLvUi>
{
    CellList<StoreBoxBingAwardLvItemUi> boxitems, boxitems2;
    int lv, maxlv;

    public static Node Open(Action? back_cb) => Create(XGameConsts.k_store_box_bing_award_lv_ui, back_cb).Node;

    protected override void Start()
    {
        // The number of rows doubles as the highest level, which holds only while the table
        // numbers its levels from 1 without gaps.
        maxlv = XStaticMgr.instance.GetAllShopBoxLvTables().Count;
        boxitems = new(ui.item, ui.itemTrans);
        boxitems2 = new(ui.item, ui.itemTrans2);
        Bind(ui.backBtn, Close, XGameConsts.k_back);
        Bind(ui.leftBtn, () => Show(lv - 1), XGameConsts.k_small_clcik);
        Bind(ui.rightBtn, () => Show(lv + 1), XGameConsts.k_small_clcik);
        Show(XDataMgr.instance.shop!.bing_box_lv);
    }

    void Show(int level)
    {
        lv = level;
        ui.lvText.Content = $"Lv.{lv}";
        ui.leftBtn.Node.Active = lv > 1;
        ui.rightBtn.Node.Active = lv < maxlv;
        Fill(boxitems, XStaticIdS.k_shop_bing_suipian_goods);
        Fill(boxitems2, XStaticIdS.k_shop_bing_suipian_goods2);
    }

    void Fill(CellList<StoreBoxBingAwardLvItemUi> cells, string boxId)
    {
        var awards = XUIManager.ShowAwards(StoreBox.OfId(boxId)!.Preview(lv)).ToList();
        cells.Resize(awards.Count);
        foreach (var (i, award) in awards.Index())
        {
            XUIManager.ShowIcon(cells[i].icon, award.reward_sp);
            cells[i].frame.Panel = RewardLook.Frame(award);
            cells[i].text.Content = RewardLook.CountText(award);
        }
    }
}
