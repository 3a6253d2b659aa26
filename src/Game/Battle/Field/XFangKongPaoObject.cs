namespace Convoy.Game;

// TODO: placeholder.
public sealed class XFangKongPaoObject : XBuildObject
{
    public static XFangKongPaoObject? Create(float x, float z, float angle, int lv) => null;
}
