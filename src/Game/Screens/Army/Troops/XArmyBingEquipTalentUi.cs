/*
 * Shows one talent of a troop and lets the player learn it. Set has to come first: it finds the
 * widgets, loads the talent's row and draws at once through Update. From then on Update polls the
 * talent's state and redraws only when one of the three flags in shown has changed. OnClickUnlock
 * leaves the change to XTalentController, and the next Update shows the result.
 */
namespace Convoy.Game;

/// <summary>One talent of a troop: locked by level, ready to be learned for talent stones, or learned.</summary>
public sealed class XArmyBingEquipTalentUi : Component
{
    /// <summary>The icon of each kind of stone, and the toast when it is short.</summary>
    static readonly (string Icon, string Lack)[] stones =
    [
        (XStaticTypeS.k_t_talent, XGameTexts.k_lack_talen_stone),
        (XStaticTypeS.k_t_talent2, XGameTexts.k_lack_talen_stone2),
        (XStaticTypeS.k_t_talent3, XGameTexts.k_lack_talen_stone3),
    ];

    /// <summary>
    /// Null until the first Set, which is how Update knows that there is nothing to draw yet.
    /// </summary>
    ArmyBingEquipTalentUi? ui;
    STalentTable? stalent;
    string bingid = "";
    LastShown<(bool isLearned, bool isOpen, bool isShort)> shown;

    public string Id { get; private set; } = "";

    /// <summary>
    /// Needs a loaded talent row and the player's talent record. Holding exactly the price is
    /// enough: 5 stones for a price of 5 is not short.
    /// </summary>
    bool IsShort => XDataMgr.instance.talent!.GetStones(stalent!.type) < stalent.price;
    (string Icon, string Lack) Stone => stalent!.type is >= 1 and <= 3 ? stones[stalent.type - 1] : ("", "");

    public Button GetUnlockBtn() => ui!.unlock;

    public void Set(string id, string bing_id)
    {
        // Set may be called again with another talent, so the click handlers are registered only
        // the first time.
        if (ui == null)
        {
            ui = Node.Need<ArmyBingEquipTalentUi>();
            XTouch.OnClick(ui.btn, OnClickThis);
            XTouch.OnClick(ui.unlock, OnClickUnlock);
        }
        (Id, bingid, Node.Name) = (id, bing_id, $"talent_{id}");
        stalent = XStaticMgr.instance.GetTalentTable(id);
        if (stalent is null) return;
        XUIManager.ShowIcon(ui.icon, stalent.icon);
        XUIManager.ShowIcon(ui.daibiIcon, XGameConsts.k_zichan_small_icons + Stone.Icon);
        ui.titleText.Content = ui.nemeText.Content = XLanguage.GetText(stalent.name);
        ui.unloclvText.Content = XLanguage.Fill(XGameTexts.k_bing_lv_unlock, $"{stalent.unlock_lv}");
        // The new talent may have the same three flags as the last one. Without the reset Update
        // would then keep the old price, frame and greyness.
        shown.Reset();
        Update();
    }

    public void OnClickThis()
    {
        if (stalent is null) return;
        float[] values = [stalent.value, stalent.value2, stalent.value3, stalent.value4, stalent.value5];
        // FindLastIndex gives -1 when all values are 0, so count is 0 and the text is used
        // unformatted. Values of 5, 0, 3, 0, 0 give 3; Format still receives all five, so the
        // placeholders keep their positions.
        int count = Array.FindLastIndex(values, value => value != 0) + 1;
        string text = XLanguage.GetText(stalent.desc);
        ui!.descText.Content = count == 0 ? text : string.Format(text, [.. values.Select(ArmyTexts.Plain)]);
        ui.descGo.Active = true;
    }

    public void OnClickUnlock()
    {
        if (stalent is null) return;
        if (IsShort)
        {
            XNewTipsUi.Tip(XLanguage.GetText(Stone.Lack));
            return;
        }
        if (XTalentController.actionUnlockTalent(Id) == 0) XSound.Play(XGameConsts.k_lvup_bing_prop);
        XSdkHelper.Log_Soldiers_talent(bingid, stalent.index);
    }

    protected override void Update()
    {
        if (ui == null || stalent is null) return;
        // A press anywhere closes the description, not only one on this talent.
        if (Pointer.Pressed) ui.descGo.Active = false;
        ui.rp.Active = XRedPoint.instance.IsRed(XRedPoint.k_bing_info_talent, Id);
        bool isLearned = XBingController.IsTalentActive(bingid, stalent.index), isOpen = XTalentController.actionIsUnlockTalent(Id) == 0;
        // The badge is set before this test because its state is not among the values compared.
        if (!shown.Changed((isLearned, isOpen, IsShort))) return;
        ui.learnedGo.Active = isLearned;
        ui.lockGo.Active = !isLearned && !isOpen;
        ui.unlock.Node.Active = !isLearned && isOpen;
        // Independent of the level lock, so a talent that is still locked can show the lack of
        // stones as well.
        ui.lockGo2.Active = !isLearned && IsShort;
        ui.moneyBmp.Content = ArmyTexts.Cost(stalent.price, IsShort);
        QualityFrames.Show(ui.frame, isLearned ? stalent.type : 0);
        UIGray.Set(ui.icon.Node, ui.lockGo.Active);
    }
}
