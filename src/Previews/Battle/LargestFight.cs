namespace Convoy.Previews;

/// <summary>
/// The campaign's last stage as a fight to measure. Energy and time never run out and neither base falls by itself, so both
/// armies stay as large as the rules allow while soldiers die and new ones come.
/// </summary>
/// <param name="sectionSeconds">Game time after which a section's main base is destroyed.</param>
public sealed class LargestFight(float sectionSeconds = float.MaxValue) : IStagedFight
{
    const int chapter = 6, stage = 2, section = 2;

    /// <summary>The camp is drawn for a while first, as it is for a player.</summary>
    const float camp_seconds = 4;

    readonly AutoPlayer player = new();
    double startsAt;
    float fought;

    /// <summary>From a game that is starting up to the camp before that fight.</summary>
    public void Prepare()
    {
        SamplePlayer.At(chapter, stage).Enter();
        SampleBattle.GoTo(chapter, stage, section);
        startsAt = Time.RealNow + camp_seconds;
    }

    public void Act()
    {
        if (Time.RealNow < startsAt) return;
        if (XMainFightUi.instance == null) XMainStartUi.instance!.PlayGame();
        player.Act();
        if (XGame.instance.Alive() is not { isOverOrIng: false, baseCar: { } car, baseBuild: { } mainBase }) return;
        var hud = XMainFightUi.instance!;
        (hud.cur_game_tili, hud.game_timer) = (hud.game_max_tili, XShuZhi.k_game_max_timer);
        (car.Hp, mainBase.Hp) = (car.TotalHp, mainBase.TotalHp);
        fought += Time.Delta;
        if (fought < sectionSeconds) return;
        fought = 0;
        mainBase.SimDead();
    }
}
