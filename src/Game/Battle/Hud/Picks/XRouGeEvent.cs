namespace Convoy.Game;

/// <summary>The perk pick inside an air-drop crate.</summary>
public static class XRouGeEvent
{
    public static void Open(Action? back_cb) => PerkOffer.OfCurrentSection().AirDrop.Open(step: 0, back_cb, isevent: true);
}
