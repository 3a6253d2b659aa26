/*
 * Builds a rounded box from four bars and four quarter circles, all children of its own node.
 * Awake fetches the rectangle, Start creates the parts and runs the first Update, and later
 * updates redo only what changed: the layout when size or radius differs from laidOut, the colour
 * when clr differs from clr_update. Part also enters each image in img_s, the list that the colour
 * loop walks.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A rounded rectangle in one colour, made of eight images.</summary>
public sealed class XCircleRect : Component
{
    const int k_segments = 40;

    /// <summary>The top right corner; the others are rotated copies.</summary>
    const float k_quarter = 11f / k_segments;

    public float circle_r;

    /// <summary>Its alpha is ignored.</summary>
    public Colour clr;

    UiRect? rt;
    Image? top, bottom, left, right;
    readonly XCircleImage[] corners = new XCircleImage[4];
    readonly List<Image> img_s = [];
    (Vector2 size, float radius) laidOut;
    Colour clr_update = Colour.White;

    protected override void Awake() => rt = Node.GetOrAdd<UiRect>();

    protected override void Start()
    {
        top = Part<Image>("top");
        bottom = Part<Image>("bottom");
        left = Part<Image>("left");
        right = Part<Image>("right");
        // The index ties three things together: the name, a counter-clockwise turn of 90 degrees
        // per step, and the entry in Layout's places. Reorder one alone and the arcs land in the
        // wrong corners.
        string[] names = ["tr", "tl", "bl", "br"];
        for (int i = 0; i < names.Length; i++)
        {
            corners[i] = Part<XCircleImage>(names[i]);
            corners[i].segements = k_segments;
            corners[i].fillPercent = k_quarter;
            corners[i].Node.LocalEuler = new Vector3(0, 0, 90 * i);
        }
        Update();
    }

    protected override void Update()
    {
        if (laidOut != (rt!.Size, circle_r)) Layout();
        if (clr == clr_update) return;
        clr_update = clr;
        foreach (var image in img_s) image.Colour = clr.WithAlpha(1);
    }

    void Layout()
    {
        laidOut = (rt!.Size, circle_r);
        var half = rt.Size / 2;
        // For a 100 by 60 box with radius 20, c is 20: top and bottom are 60 by 30, the sides 20
        // by 20, and the corners sit 30 across and 10 up or down from the centre. A radius of 90
        // becomes 30, a negative one 0.
        float c = MathF.Max(0, MathF.Min(circle_r, MathF.Min(half.X, half.Y)));
        Place(top!, 0, half.Y / 2, 2 * (half.X - c), half.Y);
        Place(bottom!, 0, -half.Y / 2, 2 * (half.X - c), half.Y);
        Place(left!, c / 2 - half.X, 0, c, 2 * (half.Y - c));
        Place(right!, half.X - c / 2, 0, c, 2 * (half.Y - c));
        var (x, y) = (half.X - c, half.Y - c);
        Vector2[] places = [new(x, y), new(-x, y), new(-x, -y), new(x, -y)];
        for (int i = 0; i < corners.Length; i++) Place(corners[i], places[i].X, places[i].Y, 2 * c, 2 * c);
    }

    static void Place(Image part, float x, float y, float width, float height)
    {
        part.Rect.SizeDelta = new Vector2(width, height);
        part.Rect.AnchoredPosition = new Vector2(x, y);
    }

    T Part<T>(string name) where T : Image, new()
    {
        var part = new Node(name, Node).Add<T>();
        img_s.Add(part);
        return part;
    }
}
