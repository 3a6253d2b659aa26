using System.Numerics;

namespace Convoy.Engine;

/// <summary>A designed path on a template: moves its own object along the way points, linearly, once it is played.</summary>
public sealed class WayPath : Component
{
    /// <summary>Local to the path's parent, the first one included.</summary>
    public List<Vector3> Points = [];

    /// <summary>Seconds for the whole way.</summary>
    public float Duration = 1;

    /// <summary>Made right after cloning; moves only when played.</summary>
    public Tween Tween => throw new NotImplementedException();

    public void Play() { }
    public void Pause() { }
    public void Restart() { }
    public void Kill() { }
}
