/*
 * Shows the territory map over a campaign kept in the player's x4x record. TerritoryMap fills an
 * empty record through PrepareRecord, opens the map with TerritoryVisit and sends a first march;
 * OnMap does the same and then opens a dialog. Record is the saved data and Map the running map,
 * which is used only after TerritoryVisit.Begin. PrepareRecord works on the record and the
 * controllers alone and does not need the map.
 */
namespace Convoy.Previews;

/// <summary>Labels are named after their regions and outposts: <c>--tap 012/btn --tap country_ui_btn</c> orders a march.</summary>
public static class TerritoryPreviews
{
    const string k_player = XStaticIdS.k_4x_country_player;
    const string k_barracks = XStaticIdS.k_basis_bingying_a, k_hospital = XStaticIdS.k_basis_yiliao;

    static X4X Record => XDataMgr.instance.x4x!;
    static XGame4X Map => XGame.instance!.x4x;

    /// <summary>The first call prepares a campaign some hours old; later ones only show the map again.</summary>
    [Preview]
    public static void TerritoryMap()
    {
        // Read before PrepareRecord fills countries; read after it, this would be false and the
        // first march would never be sent.
        bool isNew = Record.countries.Count == 0;
        if (isNew) PrepareRecord();
        TerritoryVisit.Begin();
        if (!isNew) return;
        X4XController.actionCreateQueue();
        // Needs the queue made in the line above. The 20 men come out of the 80 free ones that
        // PrepareRecord gives troop 8.
        Map.TryCreateMarch(k_player, "015", XStaticIdS.K_4x_country_no_owner, new() { ["8"] = 20 }, Record.queues[0]);
        Hand.Wait(.1f);
        // Covers the marches of all countries, not only the player's. A march with 100 seconds to
        // go has 55 left.
        foreach (var march in Record.countries.Values.SelectMany(country => country.marches)) march.ScaleTimeLeft(.55f);
    }

    [Preview]
    public static void TerritoryArrivals()
    {
        TerritoryMap();
        X4XController.actionCreateQueue();
        Map.TryCreateOutpostMarch(Record.outposts.GetAt(0).Key, Record.queues[1]);
        // Aims at the last region of country 3. With the first march, troop 8 has sent 20 + 30 =
        // 50 of its 80 men.
        Map.TryCreateMarch(k_player, Record.countries["3"].regions[^1], "3", new() { ["8"] = 30, ["10"] = 20 }, Record.queues[2]);
        // Each queue must have a journey by now, as the result is used unchecked. A factor of 0
        // leaves no time to go, so they all arrive.
        foreach (var queue in Record.queues) Record.Player!.FindJourney(queue.ID)!.ScaleTimeLeft(0);
    }

    [Preview] public static void TerritoryGuides() => OnMap(() => Map.mn.Node.Need<X4XEditor>().DrawGuides());
    [Preview] public static void TerritoryDeploy() => OnMap(() => XX4XDeployUi.Open(true, 40, 172_000, null, null));
    [Preview] public static void TerritoryOutnumbered() => OnMap(() => XX4XZhanLiTipUi.Open(null, null, null));
    [Preview] public static void TerritoryRules() => OnMap(() => XX4xInfoUi.Open(null));
    [Preview] public static void TerritoryWon() => OnMap(() => XX4XJieSuanTipUi.Open(true, 1));
    [Preview] public static void TerritoryLost() => OnMap(() => XX4XJieSuanTipUi.Open(false, 1));
    [Preview] public static void BaseUnlock() => OnMap(() => XBaseUnlockUi.Open(XStaticIdS.k_basis_bingying_c, null, null));
    [Preview] public static void BaseLevelUp() => OnMap(() => XBaseLvUpUi.Open(k_barracks, null));
    [Preview] public static void BaseTrain() => OnMap(() => XBaseTrainUi.Open(k_barracks, null));
    [Preview] public static void BaseTreat() => OnMap(() => XBaseTreatUi.Open(k_hospital, null));

    [Preview]
    public static void BaseTraining() => OnMap(() =>
    {
        // The order is placed before the dialog opens, so that it shows training under way.
        X4XController.actionBasisBuild(k_barracks, 10, "");
        XBaseTrainUi.Open(k_barracks, null);
    });

    [Preview]
    public static void BaseTreating() => OnMap(() =>
    {
        // Orders treatment for the full count of each troop in the hospital, again before its
        // dialog opens.
        foreach (var (troop, count) in Record.bases[k_hospital].bings) X4XController.actionBasisBuild(k_hospital, count, troop);
        XBaseTreatUi.Open(k_hospital, null);
    });

    /// <summary>
    /// Takes the dialog as a delegate, so that its arguments and any orders before it are evaluated
    /// only once the map is up.
    /// </summary>
    static void OnMap(Action open)
    {
        TerritoryMap();
        open();
    }

    /// <summary>Buildings, troops and conquests of a campaign some hours old.</summary>
    internal static void PrepareRecord()
    {
        XPlayerController.actionMoney(5000, false);
        XPlayerController.actionTiLi(40, false);
        // All bases are activated first; only the three named in the next line are also unlocked.
        foreach (string id in X4X.k_bases) X4XController.actionActiveBasis(id);
        foreach (string id in new[] { k_barracks, XStaticIdS.k_basis_bingying_b, k_hospital }) X4XController.actionUnlockBasis(id);
        X4XController.gmLvUpBasis(k_barracks, 2);
        // Troop id, free men, wounded men: troop 8 gets 80 free and 7 wounded.
        foreach (var (troop, free, wounded) in new[] { ("8", 80, 7), ("10", 36, 4), ("22", 13, 0) })
        {
            X4XController.actionAddFreeBing(troop, free);
            X4XController.actionAddHurtBing(troop, wounded);
        }

        // The countries have to exist before regions can be given to them. This is also what makes
        // TerritoryMap treat the record as prepared.
        X4XController.actionInitCountriesData();
        foreach (var (owner, region, garrison) in new[]
        {
            (k_player, "020", 18), (k_player, "018", 24), ("1", "001", 21), ("1", "008", 35), ("2", "006", 26), ("3", "013", 12),
        })
            X4XController.actionOccupyRegion(XStaticIdS.K_4x_country_no_owner, owner, region, garrison);
        foreach (var country in Record.countries.Values) country.lastAIActionMs -= 1000 * XTime.one_hour;      // each is due to march
        // Two cooldowns back, so that new outposts are due when the map runs. TerritoryArrivals
        // marches on the first one and needs it to exist.
        Record.lastOutpostAddTimeMs = XTime.TimeStampMs - 2 * XShuZhi.k_4x_map_outpost_cd;
    }
}
