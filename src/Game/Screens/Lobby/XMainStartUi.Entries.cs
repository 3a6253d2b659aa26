/*
 * Keeps the battle tab in step with the player's data by polling. Start calls ShowPlayer and
 * UpdateEntries once; after that Update calls UpdateEntries first on every run, but ShowPlayer
 * only while no pop-up, coin flight or starting battle is in the way. Because both run so often,
 * the fields here remember what was last drawn, and costly or cloning steps are skipped until it
 * changes.
 */
namespace Convoy.Game;

// What the tab shows: the entries that are open, their badges, and the campaign progress.
public sealed partial class XMainStartUi
{
    const float k_slider_seconds = .11f;

    static readonly string too_little = $"{XGameColors.k_start_lack}{XShuZhi.k_qiyou_use}{XGameColors.k_mColorBackText}";
    static readonly string enough = $"{XGameColors.k_start_full}{XShuZhi.k_qiyou_use}{XGameColors.k_mColorBackText}";

    (int chapter, int stage) desc_at;
    bool isAwardShown;
    int cur_lv, gift_second = -1;
    Tween? lv_tween;

    void UpdateEntries()
    {
        ui.xunluo_go.Active = IsTurnedOn(XGameConsts.k_turn_on_patrol);
        // The entry disappears for good once signin_next_id has passed the last sign-in day, and
        // it stays hidden while there is no player.
        ui.signGo.Active = IsTurnedOn(XGameConsts.k_turn_on_7ri_qiandao)
            && Data.player is { signin_next_id: <= XPlayerController.k_last_sign_day };
        ui.task_go.Active = IsTurnedOn(XGameConsts.k_turn_on_task);
        // Both ends are exclusive: at exactly begin_dt or end_dt the entry is hidden.
        ui.action_gift_go.Active = IsTurnedOn(XGameConsts.k_turn_on_action_gift) && Data.playerActionGift is { } gift
            && XTime.TimeStamp > gift.begin_dt && XTime.TimeStamp < gift.end_dt;
        // Petrol is charged by OnClickStart only with a vehicle in the line-up, so its price is
        // shown only then.
        ui.qiyou_num_go.Active = IsZaijuIn;

        ui.buzhen_tips.Active = IsRed(XRedPoint.k_zr_tips);
        ui.xunluo_tips.Active = IsRed(XRedPoint.k_xl_tips);
        ui.rp_zhenrong.Active = IsRed(XRedPoint.k_zr_rp);
        ui.rp_xunluo.Active = IsRed(XRedPoint.k_xl_rp);
        ui.rp_task.Active = IsRed(XRedPoint.k_task);
        ui.rp_sign.Active = IsRed(XRedPoint.k_main_sign);
        ui.action_gift_rp.Active = IsRed(XRedPoint.k_action_gift_new_award);

        // The countdowns change once a second, so further calls within that second skip the search
        // through the gifts. Anything that must react at once belongs above this line. The initial
        // -1 lets the first call through.
        if (gift_second == XTime.TimeStamp) return;
        gift_second = XTime.TimeStamp;
        ShowStoreGift(ui.shop_popup_lie_sha, XStaticTypeS.k_shop_gift_lie_sha);
        ShowStoreGift(ui.shop_popup_danyao, XStaticTypeS.k_shop_gift_danyao);
    }

    static void ShowStoreGift(MainShopPopupItem item, string award_type)
    {
        var gift = IsTurnedOn(XGameConsts.k_turn_on_shop) ? FindStoreGift(award_type) : null;
        item.Node.Active = gift is not null;
        // Without a gift the subtraction yields null and the old text stays on the hidden item.
        // With EndTime 1000 at time 940 it shows 60 seconds.
        if (gift?.EndTime - XTime.TimeStamp is { } seconds) item.timeText.Content = XTime.SecFormatBig(seconds, "h", "m", "s", true);
    }

    /// <summary>The first gift of that family that is not over. The store keeps expired gifts until the player's first visit.</summary>
    static ShopGift? FindStoreGift(string award_type)
    {
        // With no shop the count is null, the comparison is false and the loop never runs.
        for (int i = 0; i < Data.shop?.shopGifts.Count; i++)
        {
            var gift = Data.shop.shopGifts.GetAt(i).Value;
            if (XStaticMgr.instance.GetPurchasesTable(gift.id)?.award_type == award_type && !gift.IsOver) return gift;
        }
        return null;
    }

    void ShowPlayer()
    {
        if (Data.player is not { } player) return;
        ui.danyao_num.Content = Cost(player.danyao.GetCur());
        ui.qiyou_num.Content = Cost(player.qiyou);
        if (cur_lv != player.lv)
        {
            cur_lv = player.lv;
            ui.lv_text.Content = $"{player.lv}";
        }
        float progress = XMainUi.GetLvPer();
        // Without the Playing check each call would start another tween while the bar is still
        // moving. A progress that changes meanwhile is picked up by the first call after the tween
        // ends.
        if (ui.lv_slider.Fill != progress && lv_tween is not { Playing: true }) lv_tween = Tween.Fill(ui.lv_slider, progress, k_slider_seconds);
        ShowChapter();
    }

    /// <summary>Red when there is too little.</summary>
    static string Cost(long left) => left < XShuZhi.k_qiyou_use ? too_little : enough;

    void ShowChapter()
    {
        // Leaving before isAwardShown is set means the rewards are still built by a later call,
        // once the chapter data is there.
        if (Data.playerChapter is not { } at || XStaticMgr.instance.GetChapterTable(at.chapter) is not { } chapter) return;
        if (desc_at != (at.chapter, at.stage))
        {
            desc_at = (at.chapter, at.stage);
            ui.chapter_desc.Content = $"{at.chapter}-{at.stage} {XLanguage.GetText(chapter.name)}";
        }
        // Only the last chapter's reward is ever paid already: the player stays in that chapter.
        ui.chapter_award.Active = at.chapter_show_reward <= at.chapter;
        if (isAwardShown) return;                       // the rewards stay as they are while the tab is open
        // ShowChapter runs again and again, and each pass through the loop below would hang
        // another set of clones in the box.
        isAwardShown = true;
        foreach (var reward in XUIManager.ShowAwards(chapter.reward))
        {
            var item = XTools.Clone(ui.chapter_item);
            item.SetParent(ui.chapter_trans, keepWorldPose: false);
            XUIManager.ShowIcon(item.Need<MainStartChapterItemUi>().icon, reward.reward_sp);
        }
    }

    static bool IsRed(string key) => XRedPoint.instance.IsRed(key);
    static bool IsTurnedOn(string key) => XTurnOn.instance.IsOn(key);
}
