namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A vehicle of the player's convoy.</summary>
public sealed class XCarObject : XBaseObject
{
    public XCarObjectMono mn;
    public string carpath = "";
    public XCarObject? frontCar;

    public static XCarObject? Create(string sid, int lv, float x, float z, string carpath)
    {
        var car = base_Create<XCarObject>(sid, true, x, z, lv);
        if (car != null) car.carpath = carpath;
        return car;
    }

    public float StartMove() => 0;
    public float PauseMove(Action? cb) => 0;
    public bool CanMove() => false;
    public void AnimIdle() { }
    public void AnimRenShoot() { }
    public void AnimRenLookAt() { }
    public void AnimRenIdle() { }
}
