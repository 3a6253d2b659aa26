using System.Numerics;

namespace Convoy.Desktop;

/// <summary>One step of a picture run, with the arguments that its kind needs.</summary>
readonly record struct PictureStep(StepKind Kind, float Seconds, string Name, Vector2 To = default);
