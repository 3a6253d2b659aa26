namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A vehicle of the player's convoy.</summary>
public sealed class XCarObject : XBaseObject
{
    /// <summary>Template of its way through a section.</summary>
    public string carpath = "";

    /// <summary>Drives ahead of this one.</summary>
    public XCarObject? frontCar;

    /// <summary>None without a row or a model.</summary>
    public static XCarObject? Create(string sid, int lv, float x, float z, string carpath)
    {
        var car = base_Create<XCarObject>(sid, true, x, z, lv);
        if (car != null) car.carpath = carpath;
        return car;
    }
}
