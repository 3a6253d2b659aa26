using System.Numerics;

namespace Convoy.Game.MyPathMove;

/// <summary>Keeps its object at a given distance along a list of paths.</summary>
public sealed class PathMove : FixedStepComponent
{
    public List<PathBase?> path_s = [];

    /// <summary>Write it to move the object. Beyond either end of the path, the object is at that end.</summary>
    public float distance;

    /// <summary>Fixed once it holds two points.</summary>
    readonly List<Vector3> linePointList = [];

    /// <summary>Index of the end point of the current segment.</summary>
    int lineItem = 1;

    /// <summary>The distance already applied, and how much of it is on the current segment.</summary>
    float curDistance, lineCurDistance;

    public bool isMove { get; private set; }
    public PathBase? path => path_s.Count > 0 ? path_s[0] : null;

    float lineDistance => Vector3.Distance(linePointList[lineItem - 1], linePointList[lineItem]);

    public void Init() => isMove = PathGroup.addPathS(path_s, linePointList).Count > 1;

    protected override void FixedUpdate()
    {
        if (!isMove) Init();
    }

    protected override void Update()
    {
        base.Update();
        if (!isMove) return;
        Advance(Math.Max(0, distance));
        Node.Position = lineItem >= linePointList.Count ? linePointList[^1]
            : Vector3.Lerp(linePointList[lineItem - 1], linePointList[lineItem], lineCurDistance / lineDistance);
    }

    /// <summary>Afterwards the current segment, if there is one, is longer than 0.</summary>
    void Advance(float to)
    {
        if (to < curDistance) (curDistance, lineItem, lineCurDistance) = (0, 1, 0);
        lineCurDistance += to - curDistance;
        curDistance = to;
        for (; lineItem < linePointList.Count && lineCurDistance >= lineDistance; lineItem++) lineCurDistance -= lineDistance;
    }
}
