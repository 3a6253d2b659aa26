namespace Convoy.Previews;

/// <summary>Keeps the <see cref="RandomHand"/> busy on the territory map, to which no button of the game leads.</summary>
static class TerritoryErrand
{
    const int longest_wait_seconds = 300;

    public static readonly string[] Favourites = ["country_ui_btn", "okBtn", "ok_btn", "doneBtn"];

    /// <summary>The lobby's tabs would end the visit.</summary>
    public static bool Avoids(Node node) => XX4xMainUi.instance != null && XMainUi.self != null && node.Root == XMainUi.self.Node;

    /// <summary>Shows the map whenever the lobby is free. There, lets marches and orders advance, and opens the buildings.</summary>
    public static void Help(Random dice)
    {
        if (XMainUi.self == null || X4XController.On4XPve || XUIManager.IsAnyPopUpOn()
            || Hand.Reach(XMainUi.self.ui.togS[XMainUi.guanka].Node) is null) return;
        TerritoryVisit.Begin();
        switch (dice.Next(16))
        {
            case 0:
                OpenBuilding(X4X.k_bases[dice.Next(X4X.k_bases.Length)], dice);
                break;
            case < 5:
                Device.Now += TimeSpan.FromSeconds(dice.Next(longest_wait_seconds));
                break;
        }
    }

    static void OpenBuilding(string id, Random dice)
    {
        if (X4XBasis.Find(id)!.isunlock != 1) XBaseUnlockUi.Open(id, null, null);
        else if (dice.Next(3) == 0) XBaseLvUpUi.Open(id, null);
        else if (X4XBasis.IsHospital(id)) XBaseTreatUi.Open(id, null);
        else XBaseTrainUi.Open(id, null);
    }
}
