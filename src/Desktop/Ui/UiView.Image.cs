/*
 * Turns an image graphic into triangles in the shared batch. DrawImage adds clip lines for a
 * partial fill, then DrawWhole picks one way to paint: sprite, sprite on a mesh, bare mesh, panel
 * or plain rectangle. The methods read toPixels, upright, sharpScale and opacity, which must
 * already be set for the current graphic. Boxes and meshes are in units with y up, the batch takes
 * pixels with y down.
 */
using System.Numerics;

namespace Convoy.Desktop;

sealed partial class UiView
{
    void DrawImage(Image image, UiBox box)
    {
        // A fill of zero hides the image only if it has a fill direction; Whole ignores Fill.
        if (image.Colour.A <= 0 || image.Fill <= 0 && image.FillDirection != FillDirection.Whole || box.Empty) return;
        if (image.FillDirection == FillDirection.Whole || image.Fill >= 1) DrawWhole(image, box);
        else if (image.FillDirection is FillDirection.Clockwise or FillDirection.CounterClockwise) DrawSector(image, box);
        else
        {
            KeepFilled(image.FillDirection, image.Fill, box);
            DrawWhole(image, box);
        }
    }

    void DrawWhole(Image image, UiBox box)
    {
        uint tint = Tint(image.Colour);
        if (image.Sprite is { } sprite)
        {
            // With a mesh, the fitted box only sets the size at which the sprite is rasterised;
            // positions come from the mesh.
            if (image.KeepShape) box = Fitted(box, sprite);
            if (image.Mesh is { } mesh) DrawMesh(mesh, sprite, box, tint);
            else DrawSprite(sprite, box, tint);
        }
        else if (image.Mesh is { } shape) DrawShape(shape, tint);
        else if (image.Panel is { } style) DrawPanel(style, box, image.Colour);
        else DrawPlain(box, tint);
    }

    void DrawSprite(Sprite sprite, UiBox box, uint tint)
    {
        var size = box.Size * sharpScale;
        var piece = icons.Get(sprite, size.X, size.Y);
        if (piece.Width == 0) return;
        var corner = Vector2.Transform(new(box.Min.X, box.Max.Y), toPixels);
        var right = Vector2.TransformNormal(new(box.Size.X, 0), toPixels);
        var down = Vector2.TransformNormal(new(0, -box.Size.Y), toPixels);
        var inner = new Vector2(piece.Width - 2, piece.Height - 2);                     // without the empty border
        // An upright sprite less than a pixel off its rasterised size is snapped, so that one
        // texel covers one pixel; others are stretched to the box.
        if (upright && MathF.Abs(right.X - inner.X) < 1 && MathF.Abs(down.Y - inner.Y) < 1)
            (corner, right, down) = (new(MathF.Round(corner.X), MathF.Round(corner.Y)), new(inner.X, 0), new(0, inner.Y));
        // Picture expects vectors that span the border too: for a 32 texel piece on 30 pixels, the
        // corner moves out by 1 and the width becomes 32.
        Picture(piece, corner - right / inner.X - down / inner.Y, right * (piece.Width / inner.X), down * (piece.Height / inner.Y), tint);
    }

    void DrawMesh(UiMesh mesh, Sprite sprite, UiBox box, uint tint)
    {
        var piece = icons.Get(sprite, box.Size.X * sharpScale, box.Size.Y * sharpScale);
        if (piece.Width == 0) return;
        batch.Use(UiPaint.Picture);
        for (int i = 0; i + 2 < mesh.Triangles.Count; i += 3)
            batch.Triangle(MeshCorner(mesh, mesh.Triangles[i], piece, tint), MeshCorner(mesh, mesh.Triangles[i + 1], piece, tint),
                MeshCorner(mesh, mesh.Triangles[i + 2], piece, tint));
    }

    UiVertex MeshCorner(UiMesh mesh, int index, AtlasPiece piece, uint tint)
    {
        var place = mesh.Places[index];
        // Places lie inside the border, y up: with X 10 and width 34, they span texels 11 to 43.
        var texel = new Vector2(piece.X + 1 + place.X * (piece.Width - 2), piece.Y + 1 + (1 - place.Y) * (piece.Height - 2));
        return Corner(Vector2.Transform(mesh.Points[index], toPixels), texel / atlas.Size, tint);
    }

    void DrawShape(UiMesh mesh, uint tint)
    {
        batch.Use(UiPaint.Plain);
        for (int i = 0; i + 2 < mesh.Triangles.Count; i += 3)
            batch.Triangle(ShapeCorner(mesh, mesh.Triangles[i], tint), ShapeCorner(mesh, mesh.Triangles[i + 1], tint),
                ShapeCorner(mesh, mesh.Triangles[i + 2], tint));
        // The soft edge lies to the right of each step, so the outline must run counterclockwise
        // in units. It is closed only if its last point repeats the first.
        for (int i = 1; i < mesh.Outline.Count; i++) DrawSoftEdge(mesh.Points[mesh.Outline[i - 1]], mesh.Points[mesh.Outline[i]], tint);
    }

    /// <summary>One pixel that fades away from the edge.</summary>
    void DrawSoftEdge(Vector2 from, Vector2 to, uint tint)
    {
        // Normalised after the transform, so the fade is one pixel wide at any scale.
        var outwards = Vector2.Normalize(Vector2.TransformNormal(new(to.Y - from.Y, from.X - to.X), toPixels));
        (from, to) = (Vector2.Transform(from, toPixels), Vector2.Transform(to, toPixels));
        batch.Quad(Corner(from, default, tint), Corner(to, default, tint), Corner(to + outwards, default, 0), Corner(from + outwards, default, 0));
    }

    UiVertex ShapeCorner(UiMesh mesh, int index, uint tint) => Corner(Vector2.Transform(mesh.Points[index], toPixels), default, tint);

    void KeepFilled(FillDirection direction, float fill, UiBox box)
    {
        // A point on the cut, and the direction of the kept side. FromLeft with fill .25 on a box
        // from 0 to 200 keeps what lies left of 50.
        var (from, towards) = direction switch
        {
            FillDirection.FromLeft => (new Vector2(box.Min.X + box.Size.X * fill, 0), -Vector2.UnitX),
            FillDirection.FromRight => (new Vector2(box.Max.X - box.Size.X * fill, 0), Vector2.UnitX),
            FillDirection.FromBottom => (new Vector2(0, box.Min.Y + box.Size.Y * fill), -Vector2.UnitY),
            _ => (new Vector2(0, box.Max.Y - box.Size.Y * fill), Vector2.UnitY),
        };
        batch.KeepSide(Vector2.Transform(from, toPixels), Vector2.TransformNormal(towards, toPixels));
    }

    /// <summary>
    /// A radial fill starting at the top. More than half is drawn in two parts, because clipping gives only convex shapes.
    /// </summary>
    void DrawSector(Image image, UiBox box)
    {
        var middle = Vector2.Transform(box.Middle, toPixels);
        var up = Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitY, toPixels));
        var side = Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitX, toPixels))
            * (image.FillDirection == FillDirection.Clockwise ? 1 : -1);
        var (sin, cos) = MathF.SinCos(image.Fill * MathF.Tau);
        // Perpendicular to the hand, pointing back over the swept area. At fill .25 it equals up,
        // which together with side leaves one upper quarter.
        var behindHand = up * sin - side * cos;

        batch.KeepSide(middle, side);
        if (image.Fill < .5f) batch.KeepSide(middle, behindHand);
        DrawWhole(image, box);
        if (image.Fill <= .5f) return;
        // Above half, only the line for the first half was added, so dropping one removes just
        // that. At .75 the second part is the lower quarter on the other side.
        batch.DropLines(1);
        batch.KeepSide(middle, -side);
        batch.KeepSide(middle, behindHand);
        DrawWhole(image, box);
    }

    static UiBox Fitted(UiBox box, Sprite sprite)
    {
        if (sprite.Width <= 0 || sprite.Height <= 0) return box;
        // The smaller ratio wins: a 20 by 20 sprite in a 100 by 50 box becomes 50 by 50, centred.
        float scale = Math.Min(box.Size.X / sprite.Width, box.Size.Y / sprite.Height);
        var half = new Vector2(sprite.Width, sprite.Height) * scale / 2;
        return new UiBox(box.Middle - half, box.Middle + half);
    }

    static Vector2 Rounded(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));
}
