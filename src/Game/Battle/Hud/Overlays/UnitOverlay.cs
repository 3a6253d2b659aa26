using System.Numerics;

namespace Convoy.Game;

/// <summary>A widget that floats over a unit. The unit creates it, feeds it every frame and destroys it.</summary>
public abstract class UnitOverlay : Component
{
    static readonly Vector3 offScreen = new(-10_000, -10_000, 0);

    static Node? hp_canvas;

    protected static T Create<T>(string template) where T : UnitOverlay => XTools.Clone(template)!.Need<T>();

    protected override void Awake()
    {
        if (hp_canvas == null) hp_canvas = Node.FindActive("hp_canvas");
        if (hp_canvas != null) Node.SetParent(hp_canvas);
    }

    /// <summary>Puts the widget over a world point. A point behind the camera would otherwise appear mirrored.</summary>
    protected static void Place(Node widget, float x, float y, float z)
    {
        var camera = Camera.Main;
        if (camera == null) return;
        var point = camera.WorldToScreen(new Vector3(x, y, z));
        widget.Position = point.Z > 0 ? point with { Z = 0 } : offScreen;
    }
}
