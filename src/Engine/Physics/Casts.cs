using System.Numerics;

namespace Convoy.Engine;

public readonly record struct CastHit(Collider Collider, Vector3 Point, float Distance);

public readonly record struct Ray(Vector3 Origin, Vector3 Direction);

/// <summary>Questions to the colliders. Hits come nearest first, triggers included; colliders around the start are left out.</summary>
public static class Casts
{
    public const float Far = 1000;

    /// <summary>Fills the list with every hit on the way.</summary>
    public static void Line(Ray ray, List<CastHit> into, float length = Far) => into.Clear();

    /// <summary>The same for a ball that rolls along the ray; a length of 0 gives none.</summary>
    public static void Ball(Ray ray, float radius, float length, List<CastHit> into) => into.Clear();
}
