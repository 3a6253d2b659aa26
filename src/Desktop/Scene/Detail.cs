namespace Convoy.Desktop;

/// <summary>
/// What a pass draws of a mesh. Eyes and buckles need no outline and cast no shadow of their own: without them 60 soldiers cost a third
/// fewer triangles.
/// </summary>
enum Detail { All, Outline, Shadow }
