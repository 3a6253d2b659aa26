namespace Convoy.Previews;

/// <summary>
/// An entry to the territory map, which the game itself lacks: shows it in place of the lobby's tab, until a tab is chosen.
/// </summary>
public sealed class TerritoryVisit : Component
{
    /// <summary>Call it in the lobby, and again after every battle, because a new scene starts with the map hidden.</summary>
    public static void Begin()
    {
        Hand.WaitUntil(() => XMainUi.self != null && !XLoadingMgr.Instance.isAnyLoadingOn());
        if (XX4xMainUi.instance != null) return;
        Hand.Wait(.1f);                                             // a new lobby opens its tab in its first frame
        XMainUi.Show(XMainUi.guanka);
        XMainUi.self!.CloseTabScreen();
        XGame.instance!.x4x.Show();
        XX4xMainUi.Open().Add<TerritoryVisit>();
        Hand.Wait(.1f);
    }

    protected override void Update()
    {
        if (XMainUi.self == null || !XMainUi.self.HasTabScreen) return;
        XGame.instance!.x4x.Hide();
        Node.Destroy();
    }
}
