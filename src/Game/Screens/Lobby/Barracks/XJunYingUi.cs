/*
 * Fills the barracks' buildings and routes their clicks. Start runs InitBuilding for each slot,
 * which sets name, picture and lock and binds the button; Update only refreshes the two badges. A
 * slot's place in itemS picks its name from k_junying_nameS, and that name, not the slot, decides
 * where a click leads.
 */
namespace Convoy.Game;

/// <summary>The barracks tab: five buildings, two of which lead to PvP and to the zombie mode.</summary>
public sealed class XJunYingUi : GameScreen<XJunYingUi, JunYingUi>
{
    /// <summary>Names of the buildings that lead to PvP and to the zombie mode.</summary>
    public static readonly string k_bingtuanyanxi = XGameTexts.k_junying_nameS[3], k_yanjiuzhongxin = XGameTexts.k_junying_nameS[0];

    public static Node Open() => Create(XGameConsts.k_junying_ui).Node;

    public void ClickCorpseGame() => XZombieMainUi.Open(null);

    protected override void Start()
    {
        ui.property_ui.Add<XPropertyUi>();
        for (int slot = 0; slot < ui.itemS.Length; slot++) InitBuilding(slot);
    }

    protected override void Update()
    {
        ui.rp_pvp.Active = XRedPoint.instance.IsRed(XRedPoint.k_pvp_main_lnlet);
        ui.rp_zombie.Active = XRedPoint.instance.IsRed(XRedPoint.k_zombie_main);
    }

    void InitBuilding(int slot)
    {
        var building = ui.itemS[slot];
        string name = XGameTexts.k_junying_nameS[slot];
        XLanguage.ChangeImage(building.nameIcon, name);
        XLanguage.ChangeImage(building.nameIconAir, name);
        XUIManager.ShowIcon(building.icon, XGameConsts.k_junying + name);
        building.icon.UseNativeSize();

        // Read once and captured by the click handler, so an entry that unlocks while this screen
        // lives still looks and acts locked until the screen is made anew.
        var state = GetUnlock(slot);
        building.unlockText.Content = state.desc;
        building.lockPlate.Active = !state.isunlock;
        if (!state.isunlock) UIGray.SetUIGray(building);
        // Has to follow the greying of the building, so that the lock plate gets its own colours
        // back.
        UIGray.Recovery(building.lockPlate);

        Bind(building.btn, () => OnClickBuilding(name, state), XGameConsts.k_small_clcik);
        if (name == k_bingtuanyanxi) XGuide.instance.regClickKey("【军营界面】兵团演习图标", building.btn);
        if (name == k_yanjiuzhongxin) XGuide.instance.regClickKey("【军营界面】生化实验室按钮", building.btn);
    }

    /// <summary>Only the zombie mode's entry is ever locked.</summary>
    static dataunlock GetUnlock(int slot)
    {
        if (XGameTexts.k_junying_nameS[slot] != k_yanjiuzhongxin || XTurnOn.instance.IsOn(XGameConsts.k_turn_on_zombie)) return new(true, "");
        // Chapter 3 and stage 5 at this slot would give "3-5", which is filled into the unlock
        // text.
        string stage = $"{XShuZhi.junying_chapter_unlock[slot]}-{XShuZhi.junying_stage_unlock[slot]}";
        return new(false, XLanguage.Fill(XGameTexts.k_stage_unlock2, stage));
    }

    void OnClickBuilding(string name, dataunlock state)
    {
        // Buildings that lead nowhere count as unlocked, so they end in the general tip; a locked
        // zombie entry shows its own condition instead.
        if (name == k_bingtuanyanxi) XPvpMainUi.Open(null, null);
        else if (name == k_yanjiuzhongxin && state.isunlock) ClickCorpseGame();
        else XNewTipsUi.Tip(state.isunlock ? XLanguage.GetText(XGameTexts.k_main_ui_option_lcok) : state.desc);
    }
}
