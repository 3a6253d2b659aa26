namespace Convoy.Game;

// TODO: placeholder.
/// <summary>What the player sees and uses in a battle, whatever its mode.</summary>
public abstract class XFightBaseUi : Component;
