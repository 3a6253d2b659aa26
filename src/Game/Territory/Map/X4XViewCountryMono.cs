namespace Convoy.Game;

/// <summary>The marker on a region: a castle on a main city, a watchtower on any other.</summary>
public sealed class X4XViewCountryMono : Component
{
    public Node maincity, judian;

    /// <summary>The parts that take the owner's colour.</summary>
    public SolidModel mr_shadow_maincity, mr_shadow_judian, mr_up_judian;

    public void Show(bool isMainCity, Colour colour)
    {
        maincity.Active = isMainCity;
        judian.Active = !isMainCity;
        foreach (var part in new[] { mr_shadow_maincity, mr_shadow_judian, mr_up_judian }) part.SetColour("_Color", colour.WithAlpha(1));
    }
}
