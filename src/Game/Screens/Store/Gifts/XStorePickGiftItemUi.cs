namespace Convoy.Game;

/// <summary>One of the rewards that the player can put into a gift slot.</summary>
public sealed class XStorePickGiftItemUi : Component
{
    StorePickGiftItemUi ui;
    Action<int>? clickCb;
    int index;

    /// <param name="clickCb">Gets the index when this choice is tapped.</param>
    public void Show(Action<int> clickCb, int index, string entry)
    {
        (this.clickCb, this.index) = (clickCb, index);
        var award = XUIManager.ShowAward(entry);
        XUIManager.ShowIcon(ui.icon, award.reward_sp);
        ui.bgicon.Panel = RewardLook.Frame(award);
        ui.nameText.Content = award.reward_name;
        ui.descText.Content = award.reward_desc;
        ui.numText.Content = $"x{award.reward_num}";
    }

    public void Mark(bool isHighlighted, bool isTicked) => (ui.pickGo.Active, ui.pickGo2.Active) = (isHighlighted, isTicked);

    protected override void Awake()
    {
        ui = Node.Need<StorePickGiftItemUi>();
        XTouch.OnClick(ui.pickBtn, () =>
        {
            XUIManager.PlaySound(XGameConsts.k_small_clcik);
            clickCb?.Invoke(index);
        });
    }
}
