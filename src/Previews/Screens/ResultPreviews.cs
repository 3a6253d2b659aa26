/*
 * Opens the reward and result windows on fixed awards, without playing a stage. An award has four
 * fields parted by commas, the kind first and the amount last, as in 1250 for the money.
 */
namespace Convoy.Previews;

public static class ResultPreviews
{
    const string currencies = "金钱,0,0,1250|钻石,0,0,20|经验,0,0,80";
    /// <summary>
    /// Joined to other awards with |, so it must not begin or end with one.
    /// </summary>
    const string cards = "兵种碎片,21,0,5|兵种碎片,104,0,3|兵种碎片,112,0,1|道具设计图,0,0,12|装备,e13,0,1|装备代币,2,0,4";

    [Preview] public static void Rewards() => XGetAwardUi.Open($"{cards}|天赋石2,0,0,3|金钱,0,0,1250|钻石,0,0,20", null);
    [Preview] public static void RewardsWithoutCards() => XGetAwardUi.Open("金钱,0,0,1250", null);
    [Preview] public static void StageWon() =>
        XJieSuanNewUi.Open(true, $"{currencies}|{cards}", "兵种,22,0,1|道具,i2,0,1|上阵兵种上限,0,0,1", 2, 1, 3, null, null);
    [Preview] public static void StageWonWithoutCards() => XJieSuanNewUi.Open(true, currencies, "", 2, 1, 3, null, null);
    [Preview] public static void StageLost() => XJieSuanNewUi.Open(false, "金钱,0,0,300", "", 2, 1, 1, null, null);
}
