namespace Convoy.Game;

/// <summary>Further sets of clips that a model carries along.</summary>
public sealed class AnimatorControllers : Component
{
    public List<AnimationSet> controllers = [];
}
