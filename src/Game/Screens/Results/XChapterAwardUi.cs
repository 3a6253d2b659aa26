/*
 * Looks up the last passed chapter, shows its name and, after ani_dt, turns the reward string into
 * currency rows and dimmed cards. RewardCards.LightUp then works through the cards and ends in
 * ShowBackButton, which gives the player the way out. Start needs playerChapter to be loaded.
 */
namespace Convoy.Game;

/// <summary>Celebrates a completed chapter: its name, then its reward card by card. The reward was granted before.</summary>
public sealed class XChapterAwardUi : GameScreen<XChapterAwardUi, ChapterAwardUi>
{
    /// <summary>Seconds of game time until the reward appears.</summary>
    const float ani_dt = 3;

    public static void Open(Action? back_cb) => Create(XGameConsts.k_main_chapter_award, back_cb);

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack);
        ui.back_btn.Node.Active = false;
        var sChapterTable = XStaticMgr.instance.GetChapterTable(XDataMgr.instance.playerChapter!.PassedChapters);
        if (sChapterTable is not null) XLanguage.ChangeText(ui.title_text, sChapterTable.name);
        XSound.Play(XGameConsts.k_com_title);
        XGuide.instance.regClickKey("【章节结算】点击屏幕退出", ui.back_btn.Node, ui.back_text);
        // Without a table row there is no reward to reveal, so the delay leads straight to the
        // button; otherwise the screen would have no way out.
        this.Later(sChapterTable is null ? ShowBackButton : () => ShowReward(sChapterTable.reward), ani_dt);
    }

    void ShowReward(string rews)
    {
        XUIManager.AwardLog(rews, "章节奖励");
        List<JiesuanAwardItemUi> cards = [];
        // Stops at the first award without a positive count, and drops what follows it: counts 5,
        // 0, 3 show only the 5.
        foreach (var award in XUIManager.ShowAwards(rews).TakeWhile(award => RewardLook.Count(award) > 0))
        {
            if (award.reward_type is XStaticTypeS.k_t_money or XStaticTypeS.k_t_diamond or XStaticTypeS.k_t_exp) AddCurrency(award);
            else cards.Add(AddCard(award));
        }
        RewardCards.LightUp(this, cards, () => this.Later(ShowBackButton, RewardCards.k_interval));
    }

    /// <summary>The battle tab lets money and diamonds fly into the bar later.</summary>
    void AddCurrency(AwardData award)
    {
        long count = RewardLook.Count(award);
        ZiChanItemUi.Add(ui.zichan_item, ui.zichan_trans, award.reward_type, count);
        // Added rather than assigned, so amounts still waiting to fly are kept.
        if (award.reward_type == XStaticTypeS.k_t_money) XMainGame.instance.fly_money += count;
        if (award.reward_type == XStaticTypeS.k_t_diamond) XMainGame.instance.fly_diamond += count;
    }

    JiesuanAwardItemUi AddCard(AwardData award)
    {
        var troop = award.reward_type == XStaticTypeS.k_t_arms_piece ? XStaticMgr.instance.GetSbingzhongTable(award.reward_id) : null;
        string icon = troop is null ? RewardLook.Portrait(award) : XGameConsts.k_big_award + troop.name;
        bool isToken = award.reward_type == XStaticTypeS.k_t_equip_daibi;
        // A token's id is a slot counted from 1, while the light pictures count from 0: id "3"
        // takes light 2. An id that isn't a number falls back to the rarity.
        int light = isToken && int.TryParse(award.reward_id, out int slot) ? slot - 1 : RewardLook.Rarity(award);

        var card = Cells.Add<JiesuanAwardItemUi>(ui.award_item, ui.award_trans);
        card.Show(award, icon, XGameConsts.k_jiesuan_light_quality + light, nameQuality: troop?.quality ?? -1);
        card.Dim();
        return card;
    }

    void ShowBackButton() => ui.back_btn.Node.Active = true;
}
