namespace Convoy.Previews;

/// <summary>
/// Wins one stage after another, to measure the way from the result screen back into the lobby: from the press of the button,
/// through the fade and the scene load, until the lobby has been open for two seconds.
/// </summary>
public sealed class WayBack : IStagedFight
{
    const float lobby_seconds = 2;

    readonly AutoPlayer player = new();
    bool isLeaving;
    double leavesLobbyAt;

    public bool IsMeasured => isLeaving;

    public void Prepare()
    {
        SamplePlayer.At(2, 3).Enter();
        leavesLobbyAt = Time.RealNow + lobby_seconds;
    }

    public void Act()
    {
        if (XJieSuanNewUi.self.Alive() is { } result)
        {
            if (isLeaving || result.ui == null || !result.ui.back_btn.Interactable) return;
            result.ui.back_btn.Click();
            (isLeaving, leavesLobbyAt) = (true, double.MaxValue);
        }
        else if (XMainFightUi.instance != null)
        {
            if (!isLeaving) Win();
        }
        else if (XMainUi.self != null)
        {
            leavesLobbyAt = Math.Min(leavesLobbyAt, Time.RealNow + lobby_seconds);
            if (Time.RealNow < leavesLobbyAt) return;
            isLeaving = false;
            XMainStartUi.instance!.PlayGame();
        }
    }

    void Win()
    {
        player.Act();
        if (XGame.instance.Alive() is { isOverOrIng: false, baseBuild: { } mainBase }) mainBase.SimDead();
    }
}
