using System.Numerics;

namespace Convoy.Desktop;

sealed partial class UiView
{
    void DrawImage(Image image, UiBox box, float alpha)
    {
        if (image.Colour.A <= 0 || image.Fill <= 0 && image.FillWay != FillWay.Whole || box.Empty) return;
        uint tint = Tint(image.Colour, alpha);
        if (image.FillWay == FillWay.Whole || image.Fill >= 1) DrawWhole(image, box, tint);
        else if (image.FillWay is FillWay.Clockwise or FillWay.CounterClockwise) DrawSector(image, box, tint);
        else
        {
            KeepFilled(image.FillWay, image.Fill, box);
            DrawWhole(image, box, tint);
        }
    }

    void DrawWhole(Image image, UiBox box, uint tint)
    {
        if (image.Sprite is { } sprite)
        {
            if (image.KeepShape) box = Fitted(box, sprite);
            if (image.Mesh is { } mesh) DrawMesh(mesh, sprite, box, tint);
            else DrawSprite(sprite, box, tint);
        }
        else if (image.Mesh is { } shape) DrawShape(shape, tint);
        else DrawPanel(image.Panel ?? plain, box, tint);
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
        if (upright && MathF.Abs(right.X - inner.X) < 1 && MathF.Abs(down.Y - inner.Y) < 1)
            (corner, right, down) = (new(MathF.Round(corner.X), MathF.Round(corner.Y)), new(inner.X, 0), new(0, inner.Y));
        Picture(piece, corner - right / inner.X - down / inner.Y, right * (piece.Width / inner.X), down * (piece.Height / inner.Y), tint);
    }

    void DrawMesh(UiMesh mesh, Sprite sprite, UiBox box, uint tint)
    {
        var piece = icons.Get(sprite, box.Size.X * sharpScale, box.Size.Y * sharpScale);
        if (piece.Width == 0) return;
        for (int i = 0; i + 2 < mesh.Triangles.Count; i += 3)
            batch.Triangle(MeshCorner(mesh, mesh.Triangles[i], piece, tint), MeshCorner(mesh, mesh.Triangles[i + 1], piece, tint),
                MeshCorner(mesh, mesh.Triangles[i + 2], piece, tint));
    }

    UiVertex MeshCorner(UiMesh mesh, int index, AtlasPiece piece, uint tint)
    {
        var place = mesh.Places[index];
        var texel = new Vector2(piece.X + 1 + place.X * (piece.Width - 2), piece.Y + 1 + (1 - place.Y) * (piece.Height - 2));
        return Corner(Vector2.Transform(mesh.Points[index], toPixels), texel / atlas.Size, tint);
    }

    /// <summary>A mesh without a picture has one colour: each of its points is the middle of a wide plain panel.</summary>
    void DrawShape(UiMesh mesh, uint tint)
    {
        var corner = new UiVertex { Half = new(1000), Tint = tint, Style = NumberOf(plain), Grey = grey };
        for (int i = 0; i + 2 < mesh.Triangles.Count; i += 3)
            batch.Triangle(corner with { At = Vector2.Transform(mesh.Points[mesh.Triangles[i]], toPixels) },
                corner with { At = Vector2.Transform(mesh.Points[mesh.Triangles[i + 1]], toPixels) },
                corner with { At = Vector2.Transform(mesh.Points[mesh.Triangles[i + 2]], toPixels) });
    }

    byte NumberOf(PanelStyle style)
    {
        byte number = panels.NumberOf(style);
        if (number > 0) return number;
        Flush();
        panels.Clear();
        return panels.NumberOf(style);
    }

    void DrawPanel(PanelStyle style, UiBox box, uint tint)
    {
        byte number = NumberOf(style);
        Vector2 min = box.Min, max = box.Max;
        var corner = Vector2.Transform(min, toPixels);
        var right = Vector2.TransformNormal(new(box.Size.X, 0), toPixels);
        var up = Vector2.TransformNormal(new(0, box.Size.Y), toPixels);
        if (upright)
        {
            var end = Rounded(corner + right + up);
            corner = Rounded(corner);
            (right, up) = (new(end.X - corner.X, 0), new(0, end.Y - corner.Y));
        }
        Vector2 half = box.Size / 2, reach = Vector2.One + new Vector2(style.Shadow * 1.4f) / box.Size * 2;    // beyond the panel, as a share of its half
        var middle = corner + (right + up) / 2;
        right *= reach.X / 2;
        up *= reach.Y / 2;
        var edge = half * reach;
        var vertex = new UiVertex { Half = half, Tint = tint, Style = number, Grey = grey };
        batch.Quad(vertex with { At = middle - right - up, Place = -edge }, vertex with { At = middle + right - up, Place = new(edge.X, -edge.Y) },
            vertex with { At = middle + right + up, Place = edge }, vertex with { At = middle - right + up, Place = new(-edge.X, edge.Y) });
    }

    void KeepFilled(FillWay way, float fill, UiBox box)
    {
        var (from, towards) = way switch
        {
            FillWay.FromLeft => (new Vector2(box.Min.X + box.Size.X * fill, 0), -Vector2.UnitX),
            FillWay.FromRight => (new Vector2(box.Max.X - box.Size.X * fill, 0), Vector2.UnitX),
            FillWay.FromBottom => (new Vector2(0, box.Min.Y + box.Size.Y * fill), -Vector2.UnitY),
            _ => (new Vector2(0, box.Max.Y - box.Size.Y * fill), Vector2.UnitY),
        };
        batch.KeepSide(Vector2.Transform(from, toPixels), Vector2.TransformNormal(towards, toPixels));
    }

    /// <summary>A sector from the top round the middle. More than a half is drawn in two parts, as cuts only leave convex shapes.</summary>
    void DrawSector(Image image, UiBox box, uint tint)
    {
        var middle = Vector2.Transform(box.Middle, toPixels);
        var up = Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitY, toPixels));
        var side = Vector2.Normalize(Vector2.TransformNormal(Vector2.UnitX, toPixels)) * (image.FillWay == FillWay.Clockwise ? 1 : -1);
        var (sin, cos) = MathF.SinCos(image.Fill * MathF.Tau);
        var behindHand = up * sin - side * cos;

        batch.KeepSide(middle, side);
        if (image.Fill < .5f) batch.KeepSide(middle, behindHand);
        DrawWhole(image, box, tint);
        if (image.Fill <= .5f) return;
        batch.DropLines(1);
        batch.KeepSide(middle, -side);
        batch.KeepSide(middle, behindHand);
        DrawWhole(image, box, tint);
    }

    static UiBox Fitted(UiBox box, Sprite sprite)
    {
        if (sprite.Width <= 0 || sprite.Height <= 0) return box;
        float scale = Math.Min(box.Size.X / sprite.Width, box.Size.Y / sprite.Height);
        var half = new Vector2(sprite.Width, sprite.Height) * scale / 2;
        return new UiBox(box.Middle - half, box.Middle + half);
    }

    static Vector2 Rounded(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));
}
