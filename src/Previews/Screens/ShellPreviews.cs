/*
 * Waits on the tab already open, or opens a single dialog directly.
 */
namespace Convoy.Previews;

public static class ShellPreviews
{
    [Preview] public static void BattleTab() => Hand.Wait(1);
    [Preview] public static void LevelUp() => XLvUpUi.Open(null);
    [Preview] public static void ContinueBattle() => XContinueGameUi.Open(true, null, null);
}
