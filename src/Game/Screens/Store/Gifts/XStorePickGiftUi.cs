namespace Convoy.Game;

/// <summary>Lets the player choose the reward for a free slot of a gift pack. OK without a choice empties the slot.</summary>
public sealed class XStorePickGiftUi : GameScreen<XStorePickGiftUi, StorePickGiftUi>
{
    readonly List<XStorePickGiftItemUi> items = [];
    Action? okCb;
    string[] rews = [];
    string currew = "", award = "", uid = "";
    int index;

    /// <param name="currew">The entry that the slot holds now, or empty.</param>
    /// <param name="rews">The choices, as a reward string.</param>
    /// <param name="index">The position of the slot in the gift.</param>
    public static void Open(string currew, string rews, string uid, int index, Action? okCb, Action? back_cb)
    {
        var screen = Create(XGameConsts.k_store_pick_gift_ui, back_cb);
        (screen.currew, screen.uid, screen.index, screen.okCb) = (currew, uid, index, okCb);
        screen.rews = Reward.Entries(rews);
    }

    protected override void Start()
    {
        Bind(ui.backbtn, Close, XGameConsts.k_small_clcik);
        Bind(ui.okbtn, Confirm, XGameConsts.k_small_clcik);
        foreach (var (i, entry) in rews.Index())
        {
            var choice = Cells.Add(ui.item, ui.itemTrans).Add<XStorePickGiftItemUi>();
            choice.Node.Name += $"_{i + 1}";
            choice.Show(Pick, i, entry);
            choice.Mark(isHighlighted: false, isTicked: entry == currew);
            items.Add(choice);
        }
    }

    void Pick(int picked)
    {
        award = rews[picked];
        foreach (var (i, choice) in items.Index()) choice.Mark(i == picked, i == picked);
    }

    void Confirm()
    {
        XShopController.actionAddGiftAward(uid, index, award);
        CloseAfter(okCb);
    }
}
