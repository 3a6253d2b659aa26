/*
 * Carries one finger's position, movement and phase as an immutable value.
 */
using System.Numerics;

namespace Convoy.Engine;

public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Delta, TouchPhase Phase);
