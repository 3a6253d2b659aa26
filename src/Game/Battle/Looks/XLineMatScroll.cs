using System.Numerics;

namespace Convoy.Game;

/// <summary>Scrolls a line's texture along the line.</summary>
public sealed class XLineMatScroll : Component
{
    /// <summary>Below this offset the texture starts again, before floats lose their precision.</summary>
    const float k_lowest_offset = -10000;

    public LineRenderer? render;

    /// <summary>Texture lengths per second.</summary>
    public Vector2 speed;

    /// <summary>Clones of a line share their material, so this one scrolls a copy.</summary>
    Material? own;

    protected override void Update()
    {
        if (render == null || render.Material is not { } material) return;
        if (material != own) render.Material = material = own = material.Copy();
        material.TextureOffset += speed * Time.Delta;
        if (material.TextureOffset.X < k_lowest_offset) material.TextureOffset.X = 0;
    }

    public void SetSpeedX(float x) => speed.X = x;
    public void SetSpeedY(float y) => speed.Y = y;
}
