namespace Convoy.Previews;

/// <summary>A player's visits to the barracks: PvP matches and zombie runs, with the troops of his campaign line-up.</summary>
public sealed class ModeVisits(LobbyHand lobby, AutoPlayer fighter)
{
    const float longest_run = 4000;

    /// <summary>Whether he won, for each match.</summary>
    public List<bool> Matches { get; } = [];

    /// <summary>The stage in which the base fell, for each run.</summary>
    public List<int> ZombieStages { get; } = [];

    static XDataMgr Data => XDataMgr.instance;

    /// <summary>As far as the modes are open: a match for each ticket, and one zombie run.</summary>
    public void Play()
    {
        if (!XTurnOn.instance.IsOn(XGameConsts.k_turn_on_junying)) return;
        for (int left = Data.player!.ticket.GetCur(); left > 0; left--) PlayPvp();
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_zombie) && Data.corpse!.ticket > 0) PlayZombies();
        lobby.OpenTab(XMainUi.guanka);
    }

    /// <summary>He takes the weakest, the middle and the strongest offer in turn.</summary>
    void PlayPvp()
    {
        long points = Data.pvp!.point;
        EnterBuilding(XJunYingUi.k_bingtuanyanxi);
        lobby.Tap(XPvpMainUi.self!.ui.startBtn);
        var offers = Scenes.FindAll<PvpPickItemUi>().Select(offer => offer.pickBtn).Where(button => button.Node.ActiveInTree).ToList();
        lobby.Tap(offers[Matches.Count % offers.Count]);
        LineUp(ModeLineUp.Pvp);
        SampleMatch.Ready();
        SampleMatch.PickSupports();
        SampleMatch.WaitForResult();
        lobby.Tap(XPvpJieSuanUi.self!.ui.backBtn);
        Matches.Add(Data.pvp.point > points);
        Leave();
    }

    void PlayZombies()
    {
        EnterBuilding(XJunYingUi.k_yanjiuzhongxin);
        var run = SampleZombieRun.Enter(() => LineUp(ModeLineUp.Zombie));
        fighter.PlayUntil(() => XZombieJieSuanUi.self != null, longest_run);
        ZombieStages.Add(run.curStage);
        lobby.Tap(XZombieJieSuanUi.self!.ui.okBtn);
        Leave();
    }

    /// <summary>On a mode's match screen, while its countdown runs.</summary>
    static void LineUp(ModeLineUp mode)
    {
        var wanted = ArmyRoutine.Strongest().Select(troop => troop.sid).Except(mode.Banned).Take(ModeLineUp.k_slots).ToList();
        var joining = wanted.Except(mode.Troops().Values).ToList();
        if (joining.Count == 0) return;
        Hand.Wait(.5f);
        Hand.Tap("slot_0");
        Hand.Wait(.5f);
        var picker = XPickZhenRongUi.self!.ui;
        foreach (string id in joining)
        {
            if (mode.Troops().Count == ModeLineUp.k_slots) TapCard($"slot_{mode.Troops().First(slot => !wanted.Contains(slot.Value)).Key}");
            TapCard($"troop_{id}");
        }
        Hand.TryTap(picker.backBtn);
        Hand.Wait(.3f);

        void TapCard(string name)
        {
            var card = LobbyHand.Named(picker, name);
            Hand.ScrollTo(card.Node);
            if (!Hand.TryTap(card)) throw new InvalidOperationException($"{card.Node.PathName} is out of reach");
        }
    }

    void EnterBuilding(string name)
    {
        lobby.OpenTab(XMainUi.junying);
        lobby.TapAndSettle(XJunYingUi.self!.ui.itemS[XGameTexts.k_junying_nameS.ToList().IndexOf(name)].btn);
    }

    void Leave()
    {
        Hand.WaitUntil(() => XMainUi.self != null);
        lobby.Settle();
        if (XPvpMainUi.self != null) lobby.TapAndSettle(XPvpMainUi.self.ui.backBtn);
        if (XZombieMainUi.self != null) lobby.TapAndSettle(XZombieMainUi.self.ui.baktBtn);
    }
}
