namespace Convoy.Game;

/// <summary>A resource pack that is loaded, with the names of all packs that it needs.</summary>
public sealed class AssetData(string name)
{
    public string AssetName => name;
    public List<string> DependAssetName { get; } = [];
}
