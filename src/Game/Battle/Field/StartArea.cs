namespace Convoy.Game;

/// <summary>Where soldiers begin a section: a rectangle beside the base car, and its mirror image on the other side.</summary>
public readonly record struct StartArea(float centreX, float width, float height)
{
    /// <summary>A random x for the soldier with that index; they take the two sides in turn.</summary>
    public float RandomX(int index, float carX)
    {
        float centre = index % 2 == 0 ? centreX : carX + (carX - centreX);
        return XShaiZi.Range(centre - width / 2, centre + width / 2);
    }

    public float RandomZ(float carZ) => XShaiZi.Range(carZ - height / 2, carZ + height / 2);

    /// <summary>From a mark of the scene whose scale is the rectangle's size.</summary>
    public static StartArea Of(Node mark) => new(mark.Position.X, mark.LocalScale.X, mark.LocalScale.Z);
}
