namespace Convoy.Game;

// TODO: placeholder.
public sealed class XPathColBuildsObject : Component
{
    public List<XBaseObject>? CBS => null;
}
