/*
 * Collects the player's perk picks and hands them, with the opponent's perks, to the running game.
 * Start builds both rows of cards, Toggle edits pick_rouge, and More raises the allowance after an
 * advert. Required ties these together: it limits the picks and is also the number that Confirm
 * demands.
 */
namespace Convoy.Game;

/// <summary>The support pick before a match: it shows the opponent's perks, and the player chooses his own.</summary>
public sealed class XPvpRouGeUi : GameScreen<XPvpRouGeUi, PvpRouGeUi>
{
    readonly List<int> pick_rouge = [];
    List<int> enemy_rouge = [], player_rouge = [];
    int pickCount = XShuZhi.k_pvp_rouge_def_pick;

    /// <summary>The screen has no way back, so it never asks for more perks than it offers.</summary>
    int Required => Math.Min(pickCount, player_rouge.Count);

    /// <param name="back_cb">Runs when the perks of both sides have been applied.</param>
    public static Node Open(Action? back_cb) => Create(XGameConsts.k_pvp_rouge_ui, back_cb).Node;

    /// <summary>Closes without applying perks or starting the fight.</summary>
    public void Cancel() => CloseAfter(null);

    protected override void Start()
    {
        // Without an opponent row the list stays empty: no cards appear, and Confirm adds nothing
        // for that side.
        if (XDataMgr.instance.GetPvpEnemyRow() is { } opponent) enemy_rouge = PvpPerks.OfOpponent(opponent);
        player_rouge = PvpPerks.OfPlayer(XDataMgr.instance.GetPvpShangZhenBingS().Values);
        Bind(ui.okBtn, Confirm, XGameConsts.k_small_clcik);
        Bind(ui.adBtn, More, XGameConsts.k_small_clcik);
        foreach (int id in enemy_rouge) AddCard(id, ui.enemyTrans, isPlayer: false);
        foreach (int id in player_rouge) AddCard(id, ui.playerTrans, isPlayer: true);
        ShowCount();
    }

    void AddCard(int id, Node parent, bool isPlayer)
    {
        var card = Cells.Add<PauseGameItemUi>(ui.item, parent);
        if (XStaticMgr.instance.GetRouGe(id) is { } perk)
        {
            XUIManager.ShowIcon(card.item_icon, perk.small_icon);
            card.item_text.Content = card.name_text.Content = XLanguage.GetText(perk.name);
            if (XStaticMgr.instance.GetRouGeLvTable(id, 1) is { } level) card.desc_text.Content = XLanguage.GetText(level.intro);
        }

        var touch = DescBubble.HideOnPress(card.btn, card.desc_go);
        touch.ispress = true;
        touch.Press_cb = () => card.desc_go.Active = true;
        // The opponent's cards end here, without a click handler; they only show their
        // description.
        if (!isPlayer)
        {
            card.btn.Need<Image>().Panel = Resources.Style.Panel("offer_red");
            return;
        }
        card.Node.Name = $"support_{parent.ChildCount - 1}";
        touch.PointClick = () => Toggle(id, card.pickGo!);
    }

    void Toggle(int id, Node mark)
    {
        XUIManager.PlaySound(XGameConsts.k_small_clcik);
        // Remove comes first, so a second click takes a pick back. With Required at 2 and two
        // perks picked, a third is refused until one is removed.
        if (!pick_rouge.Remove(id) && pick_rouge.Count < Required) pick_rouge.Add(id);
        mark.Active = pick_rouge.Contains(id);
        ShowCount();
    }

    void ShowCount()
    {
        UIGray.Set(ui.okBtn.Node, pick_rouge.Count < Required);
        ui.tipsText.Content = XLanguage.Fill(XGameTexts.k_pvp_pick_count, $"{pick_rouge.Count}/{Required}");
    }

    void More()
    {
        // Once the allowance covers all the perks, a larger one could not raise Required, so no
        // advert is shown.
        if (pickCount >= player_rouge.Count) return;
        PvpAdvert.Show(ui.adBtn, XSdkHelper.k_position_pick_rouge, XSdkHelper.k_position_type_pvp, () =>
        {
            if (IsClosed) return;
            UIGray.Set(ui.adBtn.Node, true);
            // Raises the demand as well as the limit: 2/2 may become 2/3, and Confirm then waits
            // for the third pick.
            pickCount += XShuZhi.k_pvp_rouge_more_pick;
            ShowCount();
        });
    }

    void Confirm()
    {
        if (pick_rouge.Count < Required) return;
        // With no game alive the perks are dropped, but the screen still closes and calls back.
        if (XGame.instance.Alive() is { } game)
        {
            foreach (int id in pick_rouge) game.rouGe.AddRouGe(id, isGood: true);
            foreach (int id in enemy_rouge) game.rouGe.AddRouGe(id, isGood: false);
        }
        CloseThenCallBack();
    }
}
