namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A map event.</summary>
public class XEventObject : XBaseObject
{
    public XEventObjectMono mn;
}
