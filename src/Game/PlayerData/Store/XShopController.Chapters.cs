namespace Convoy.Game;

// Chapter packs: offered from the first won stage of a chapter on, until they are used up.
public static partial class XShopController
{
    /// <summary>The product of a chapter's pack; null when the chapter has no pack.</summary>
    public static SPurchasesTable? GetChapterProduct(int chapter) => Tables.GetPurchasesTable(ChapterProductId(chapter));

    public static int actionAddChapterAward(int chapter)
    {
        if (XDataMgr.instance.shop is not { } shop || shop.chapter_award.ContainsKey(chapter) || shop.buy_chapters.Contains(chapter)
            || ChapterProductId(chapter) == "") return -1;
        int place = 0;                                  // the packs are in the order of the chapters
        while (place < shop.chapter_award.Count && shop.chapter_award.GetAt(place).Key < chapter) place++;
        shop.chapter_award.Insert(place, chapter, 0);
        actionAddChapterGift(chapter);
        return Done(shop);
    }

    /// <summary>Grants a pack.</summary>
    public static int actionOpenChapterAward(int chapter)
    {
        if (XDataMgr.instance.shop is not { } shop || shop.buy_chapters.Contains(chapter)
            || !shop.chapter_award.TryGetValue(chapter, out int taken) || GetChapterProduct(chapter) is not { } product) return -1;
        XPlayerController.actionAddRewardsByRewardString(product.reward, false);
        shop.chapter_award[chapter] = taken + 1;
        if (taken + 1 >= product.limit_num)
        {
            shop.buy_chapters.Add(chapter);
            shop.chapter_award.Remove(chapter);
            shop.chapter_idx = Math.Clamp(shop.chapter_idx, 0, Math.Max(0, shop.chapter_award.Count - 1));
        }
        return Done(shop);
    }

    /// <summary>Shows another pack.</summary>
    public static int actionChangeShowStage(int step)
    {
        if (XDataMgr.instance.shop is not { } shop || step == 0
            || shop.chapter_idx + step < 0 || shop.chapter_idx + step >= shop.chapter_award.Count) return -1;
        shop.chapter_idx += step;
        return Done(shop);
    }

    static string ChapterProductId(int chapter) => Tables.GetChapterTable(chapter)?.purchases_id.Replace("ios", "android") ?? "";
}
