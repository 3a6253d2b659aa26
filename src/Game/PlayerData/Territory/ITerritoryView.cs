namespace Convoy.Game;

/// <summary>What the rules need of the map on the screen.</summary>
public interface ITerritoryView
{
    /// <summary>All regions, in the order of the map.</summary>
    IEnumerable<string> RegionIds { get; }

    void SetRegionOwner(string index, string owner, bool draw);
    void DrawCountryViewMsg(string index);
    void DeleteMarchView(string marchId);
}
