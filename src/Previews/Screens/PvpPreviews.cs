/*
 * Shows the player-against-player mode from its lobby to its result. The lobby screens start from
 * PvpLobby, which sets points and tickets before it opens the page; the matches go through
 * SampleMatch. PvpWon and PvpLost share End.
 */
namespace Convoy.Previews;

public static class PvpPreviews
{
    /// <summary>A player of the fourth rank who has used two tickets and taken one award.</summary>
    [Preview]
    public static void PvpLobby()
    {
        XPvpController.actionAddPoint(440);
        XPvpController.actionUpdataPoint();
        XPlayerController.actionTicket(-2, true);
        XMainUi.Show(XMainUi.junying);
        XPvpMainUi.Open(null, null);
        Hand.Wait(.1f);
        // Taken only after the page has opened and had a moment to run.
        XPvpController.actionGettedAward(2);
    }

    [Preview]
    public static void PvpOpponents()
    {
        PvpLobby();
        Hand.Tap("startBtn");
        var offers = XDataMgr.instance.pvp!.fight_enmeys;
        // Needs at least one offer, since Last throws on an empty collection.
        offers[offers.Keys.Last()] = 1;
    }

    [Preview]
    public static void PvpRanking()
    {
        PvpLobby();
        Hand.Tap("rankBtn");
    }

    [Preview]
    public static void PvpAwards()
    {
        PvpLobby();
        Hand.Tap("awardBtn");
    }

    [Preview]
    public static void PvpSeasonEnd()
    {
        PvpLobby();
        // Moved to the present while the lobby is already open, so the season ends under it.
        XDataMgr.instance.pvp!.season_end_dt = XTime.TimeStamp;
    }

    [Preview]
    public static void PvpLineUps() => SampleMatch.Meet("p12");

    [Preview]
    public static void PvpSupports()
    {
        SampleMatch.Meet("p22");
        SampleMatch.Ready();
        Hand.Tap("support_1");
    }

    [Preview]
    public static void PvpFight() => SampleMatch.Start("p12");

    [Preview]
    public static void PvpWon() => End(isWin: true);

    [Preview]
    public static void PvpLost() => End(isWin: false);

    static void End(bool isWin)
    {
        // The points are in place before the match starts, so both results begin from the same 440
        // added.
        XPvpController.actionAddPoint(440);
        XPvpController.actionUpdataPoint();
        PvpFight();
        SampleMatch.Match.Over(isWin);
    }
}
