/*
 * Start hides the goods and the lower part, begins the stars and schedules ShowGoods, which leads
 * through delayed calls to ShowOtherGoods and then to ShowDown. Open stores the result on the
 * screen, and Start and ShowStars read it to choose the background and the colour of the stars.
 * The continue button can be pressed only after the last step.
 */
namespace Convoy.Game;

/// <summary>A simple result panel that reveals its stars and goods one after another.</summary>
public sealed class XJieSuanUi : GameScreen<XJieSuanUi, JieSuanUi>
{
    // Seconds of game time.
    const float star_dt = 1, star_start_dt = .25f, star_interval_dt = .1f, goods_interval_dt = .8f, down_dt = .5f;
    const float k_star_sound_dt = .355f, k_goods_sound_dt = .1f;

    /// <summary>This many goods appear one by one; the rest appear together.</summary>
    const int k_single_goods = 2;

    bool isAtkWin;

    public static void Open(bool isAtkWin, Action? back_cb) => Create(XGameConsts.k_jiesuan_ui, back_cb).isAtkWin = isAtkWin;

    protected override void Start()
    {
        Bind(ui.continue_btn, Close);
        ShowDown(false);
        foreach (var good in ui.wupin_trans.Children) good.Active = false;
        ui.losebg_img.Node.Active = !isAtkWin;
        foreach (var background in ui.winbg_img) background.Node.Active = isAtkWin;
        ShowStars();
        this.Later(ShowGoods, star_dt);
    }

    /// <summary>
    /// After a defeat the same stars appear, but grey. The third star (i = 2) shows at 0.25 + 0.1 *
    /// 2 = 0.45 s and its sound follows at 0.555 s.
    /// </summary>
    void ShowStars()
    {
        foreach (var (i, star) in ui.starS.Index())
        {
            if (isAtkWin) UIGray.Recovery(star);
            else UIGray.SetUIGray(star);
            star.Active = false;
            this.Later(() => star.Active = true, star_start_dt + star_interval_dt * i);
            PlayLater(XGameConsts.k_jiesuan_star, k_star_sound_dt + star_interval_dt * i);
        }
    }

    void ShowGoods()
    {
        var goods = ui.wupin_trans.Children;
        int single = Math.Min(goods.Count, k_single_goods);
        for (int i = 0; i < single; i++)
        {
            var good = goods[i];
            float delay = goods_interval_dt * i;
            this.Later(() => good.Active = true, delay);
            PlayLater(XGameConsts.k_jiesuan_award_0, delay + k_goods_sound_dt);
            PlayLater(XGameConsts.k_jiesuan_award_1, delay + 2 * k_goods_sound_dt);
        }
        // One interval after the last single good: 1.6 s with two or more goods, at once with
        // none, so an empty list still leads on to the continue button.
        this.Later(ShowOtherGoods, goods_interval_dt * single);
    }

    void ShowOtherGoods()
    {
        XSound.Play(XGameConsts.k_jiesuan_award);
        foreach (var good in ui.wupin_trans.Children) good.Active = true;
        this.Later(() => ShowDown(true), down_dt);
    }

    void ShowDown(bool show)
    {
        foreach (var part in ui.down_box) part.Active = show;
        ui.continue_btn.Interactable = ui.down_ani.Enabled = show;
    }

    void PlayLater(string sound, float seconds) => this.Later(() => XSound.Play(sound), seconds);
}
