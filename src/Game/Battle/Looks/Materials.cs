namespace Convoy.Game;

/// <summary>What a part of a soldier's model is drawn with when he fights for the enemy.</summary>
public sealed class Materials : Component
{
    public List<Material> materials = [];
}
