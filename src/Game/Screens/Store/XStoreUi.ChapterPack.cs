/*
 * Shows one chapter pack out of xshop.chapter_award, the one at chapter_idx, and hands it out.
 * InitChapterPacks comes first, since it creates the reward cells and reads the chapter total. The
 * arrows only ask XShopController to move the index; UpdateChapterPack then notices that another
 * chapter is selected and redraws the text and rewards.
 */
namespace Convoy.Game;

// The chapter packs, of which one is shown at a time.
public sealed partial class XStoreUi
{
    CellList<SmallItemUi> chapterAwards;
    LastShown<bool> areAllPacksTaken;
    int maxChapter;

    /// <summary>The chapter whose pack is drawn.</summary>
    int chapter = -1;

    void InitChapterPacks()
    {
        maxChapter = Tables.GetChapterTableS().Count;
        chapterAwards = new(ui.chapterAwardItem, ui.chapterAwardTrans);
        Bind(ui.chapterBtn, TakeChapterPack, XGameConsts.k_small_clcik);
        Bind(ui.chapterLeftBtn, () => XShopController.actionChangeShowStage(-1), XGameConsts.k_small_clcik);
        Bind(ui.chapterRightBtn, () => XShopController.actionChangeShowStage(1), XGameConsts.k_small_clcik);
    }

    void UpdateChapterPack()
    {
        int count = xshop.chapter_award.Count, index = xshop.chapter_idx;
        ui.chapterLeftBtn.Node.Active = index > 0;
        ui.chapterRightBtn.Node.Active = index + 1 < count;
        ui.chapter_rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_store_chapter);
        ui.chapterNullGo.Active = count == 0;
        ui.chapterFullGo.Active = count > 0;
        bool allTaken = xshop.buy_chapters.Count >= maxChapter;
        if (areAllPacksTaken.Changed(allTaken))
            ui.nulltext.Content = XLanguage.GetText(allTaken ? XGameTexts.k_store_no_chapter : XGameTexts.k_store_no_award);

        // An empty list or an index outside it leaves nothing to draw. The same key as last time
        // means the pack is already on screen, so its reward cells are not rebuilt in every call.
        if (index < 0 || index >= count || xshop.chapter_award.GetAt(index).Key == chapter) return;
        chapter = xshop.chapter_award.GetAt(index).Key;
        if (XShopController.GetChapterProduct(chapter) is not { } product) return;
        ui.chapterText.Content = $"{XLanguage.GetText("章节")} {chapter}";
        SmallItemUi.ShowAll(chapterAwards, product.reward);
    }

    void TakeChapterPack()
    {
        // Copied because Grant runs as a callback: it must hand out this chapter even if the field
        // has moved on by then.
        int taken = chapter;
        if (XShopController.GetChapterProduct(taken) is not { } product) return;
        XStoreAward.Open(XStoreAwardUi.type_com, product.reward, product.id, Grant, null);
        StorePayment.LogGoods(product.reward);

        bool Grant()
        {
            if (XShopController.actionOpenChapterAward(taken) != 0) return false;
            XSdkHelper.Log_Chapter_Gift(taken);
            return true;
        }
    }
}
