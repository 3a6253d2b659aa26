namespace Convoy.Game;

/// <summary>The player, or a power that the game plays.</summary>
public sealed partial class X4XCountry
{
    public string id = "";
    public readonly List<X4XMarch> marches = [];
    public readonly List<X4XMarchOutpost> marchOutposts = [];
}
