namespace Convoy.Tests;

/// <summary>A late player in the lobby. The tables are the test's own, so it may change any row.</summary>
public abstract class PvpTest : LobbyTest
{
    protected PvpTest()
    {
        XStaticMgr.instance = new XStaticMgr();
        XStaticMgr.instance.Init();
        Enter(SamplePlayer.Late);
    }

    protected static XPvp Record => Data.pvp!;
    protected static XGamePvp Match => SampleMatch.Match;

    /// <summary>The weakest opponent, who has no equipment.</summary>
    protected static SPvpEnemyTable Rival => XStaticMgr.instance.GetSPvpEnemyTable("p1")!;

    protected static void LineUp(params (int slot, string id)[] troops)
    {
        Record.ison = 1;
        Record.shangzhenbing_s.Clear();
        foreach (var (slot, id) in troops) Record.shangzhenbing_s[slot] = id;
    }

    protected void OpenPvpLobby()
    {
        XMainUi.Show(XMainUi.junying);
        XPvpMainUi.Open(null, null);
        game.Run(.5f);
    }

    /// <summary>Both sides stand on the field, and the support pick is open.</summary>
    protected static void Prepare()
    {
        SampleMatch.Meet(Rival.id);
        SampleMatch.Ready();
    }

    protected static void Decide(bool isWin)
    {
        foreach (var soldier in (isWin ? Match.badManS : Match.goodManS).ToList()) soldier.Alive()?.SimDestroy();
        SampleMatch.WaitForResult();
    }
}
