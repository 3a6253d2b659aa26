/*
 * Plays a fixed sequence for one troop: Open sets the id, Start fills the texts and the attribute
 * rows and hides the rows, and Reveal then switches them on group by group. The sounds run on
 * their own timers beside that routine. The back button stays locked until Reveal ends.
 */
namespace Convoy.Game;

/// <summary>Reveals a troop that has become the player's. It can be left once all attributes are there.</summary>
public sealed class XBingZhongHeChengUi : GameScreen<XBingZhongHeChengUi, BingZhongHeChengUi>
{
    const int k_rows = 13, k_groups = 3, k_group_rows = 4;

    /// <summary>Seconds of game time. The clip "reveal" moves the pictures to the same beats.</summary>
    const float k_title_at = .1f, k_panel_at = .23f, k_quality_at = 1.5f, k_attrs_at = 2.167f, k_group_seconds = .05f;

    string bing_id = "";

    /// <summary>
    /// The id is assigned after Create has returned, and Start reads it, so Start must not run
    /// inside Create.
    /// </summary>
    public static void Open(string bing_id, Action? back_cb) => Create(XGameConsts.k_bingzhong_hecheng_ui, back_cb).bing_id = bing_id;

    /// <summary>Puts a model on the screen's anchor. The reveal itself shows the troop's drawn figure instead.</summary>
    public Node? ShowModel(string path) => ScreenModels.Place(path, ui.card_3d_trans);

    protected override void Start()
    {
        Bind(ui.back_btn, CloseThenCallBack);
        ui.back_btn.Interactable = false;
        XGuide.instance.regClickKey("【兵种合成】点击屏幕退出", ui.back_btn);

        // Falls back to level 1 when the player has no record of the troop.
        int lv = XDataMgr.instance.GetBing(bing_id)?.lv ?? 1;
        if (XStaticMgr.instance.GetSbingzhongTable(bing_id) is { } row) ShowDetails(row, lv);
        var rows = new AttrRows(ui.attr_item, ui.attr_trans, k_rows);
        rows.Show(bing_id, AttrTexts.Troop(bing_id, lv));
        // The rows are filled first and hidden here, so Reveal only has to switch nodes on.
        for (int i = 0; i < k_rows; i++) rows[i].Node.Active = false;

        this.Later(() => XSound.Play(XGameConsts.k_com_title), k_title_at);
        this.Later(() => XSound.Play(XGameConsts.k_hecheng_attr_bg), k_panel_at);
        this.Later(() => XSound.Play(XGameConsts.k_hecheng_pinzhi), k_quality_at);
        StartRoutine(Reveal(rows));
    }

    void ShowDetails(SBingZhongTable row, int lv)
    {
        XLanguage.ChangeText(ui.card_title_text, row.name);
        XLanguage.ChangeText(ui.attr_desc, row.desc);
        XLanguage.ChangeImage(ui.bingzhong_quality, XGameTexts.k_quality_bing + row.quality);
        ui.card_lv_text.Content = ArmyTexts.Level(lv);
        XUIManager.ShowIcon(ui.bingzhong_light, XGameConsts.k_quality_bing_light + row.quality);
        XUIManager.ShowIcon(ui.bingzhong_light_2, $"{XGameConsts.k_quality_bing_light}{row.quality}_{row.quality}");
        XUIManager.ShowIcon(ui.card_icon, row.bigger_icon);
    }

    IEnumerator<Wait> Reveal(AttrRows rows)
    {
        yield return Wait.Seconds(k_attrs_at);
        XSound.Play(XGameConsts.k_hecheng_attr);
        for (int group = 0; group < k_groups; group++)
        {
            // Group 1, for example, covers rows 4 to 7.
            for (int i = 0; i < k_group_rows; i++) rows[group * k_group_rows + i].Node.Active = true;
            yield return Wait.Seconds(k_group_seconds);
        }
        // Reached after waits of 2.167 + 3 * 0.05 = 2.317 seconds.
        ui.back_btn.Interactable = true;
    }
}
