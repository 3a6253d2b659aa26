namespace Convoy.Game.MyPathMove;

/// <summary>A polyline through the object's children.</summary>
public sealed class LinePath : PathBase
{
    public IReadOnlyList<Node> wayPoint => Node.Children;

    public override void Init() => CollectChildPositions(linePointList);

    protected override void FixedUpdate() => Init();
}
