namespace Convoy.Game;

/// <summary>What the player sees and uses in a battle, whatever its mode.</summary>
public abstract partial class XFightBaseUi : Component;
