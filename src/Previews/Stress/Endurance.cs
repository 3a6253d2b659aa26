namespace Convoy.Previews;

/// <summary>Plays the three kinds of battle in turn in one world, and counts what is alive in the lobby between the rounds.</summary>
public static class Endurance
{
    const float frame_seconds = .05f;

    /// <param name="Bytes">The managed heap after a full collection.</param>
    public readonly record struct Census(int Objects, int Components, long Bytes)
    {
        /// <summary>Pools and caches make the heap vary by about half of this.</summary>
        const long heap_tolerance = 2_000_000;

        public bool HasGrownSince(Census warm) => Objects > warm.Objects || Components > warm.Components || Bytes > warm.Bytes + heap_tolerance;
    }

    /// <summary>From the lobby of a late player: a chapter battle, a PvP match, a zombie run, and all tabs.</summary>
    /// <param name="fightSeconds">How long the chapter battle and the zombie run are played.</param>
    public static Census PlayRound(float fightSeconds)
    {
        var fighter = new AutoPlayer { FrameSeconds = frame_seconds };
        SampleBattle.Start(5, 4);
        fighter.Play(fightSeconds);
        ReturnToLobby();

        SampleMatch.Start(XStaticMgr.instance.GetSPvpEnemyTableS()[0].id);
        SampleMatch.WaitForResult();
        ReturnToLobby();

        XDataMgr.instance.corpse!.ticket = 1;
        SampleZombieRun.Start();
        fighter.Play(fightSeconds);
        ReturnToLobby();

        foreach (int tab in new[] { 0, 1, 4, XMainUi.guanka })
        {
            XMainUi.Show(tab);
            RandomHand.Wait(3);
        }
        var nodes = Scenes.Roots.Concat(Scenes.Lasting).SelectMany(Tree).ToList();
        return new Census(nodes.Count, nodes.Sum(node => node.Components.Count), GC.GetTotalMemory(forceFullCollection: true));
    }

    static void ReturnToLobby()
    {
        XChapterController.actionResetSection();
        SamplePlayer.DismissPopUps();
        SampleBattle.Reload();
    }

    static IEnumerable<Node> Tree(Node root) => root.Children.SelectMany(Tree).Prepend(root);
}
