namespace Convoy.Previews;

public static class HudPreviews
{
    [Preview] public static void PerkPick() => XRouGeUi.Open(3, 1, "11,1|17,1|19,1|3,1|14,1", 1, null, false);
    [Preview] public static void Pause() => XPauseGameUi.Open(null, null, null);
    [Preview] public static void ConfirmRetreat() => XPauseGameConfirmUi.Open(null, null, null);
    [Preview] public static void SimpleResult() => XJieSuanUi.Open(true, null);
    [Preview] public static void AirDropAward() => XAwardKongTouUi.Open(null);

    [Preview]
    public static void Revive()
    {
        XMainFightUi.Open();
        XReviveUi.Open(XReviveUi.timer, null, null);
    }
}
