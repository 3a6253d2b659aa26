/*
 * Records one cast hit; Distance is how far the swept sphere's centre travelled.
 */
using System.Numerics;

namespace Convoy.Engine;

public readonly record struct CastHit(Collider Collider, Vector3 Point, float Distance);
