using System.Numerics;

namespace Convoy.Game;

/// <summary>Flies its object in an arc from one object to another, and destroys it there or when either one is gone.</summary>
public sealed class XTweenCurveMoveToTarget : Component
{
    const float k_rising_share = .7f;

    /// <summary>Seconds of real time before the flight, and of game time for the flight.</summary>
    public float laterTime, time;

    /// <summary>Height of the arc above the start.</summary>
    public float yPLus;

    public Node? startTrans, endTrans;

    Tween? tweener;
    float passTime;
    bool isFlying;

    public static XTweenCurveMoveToTarget Create(Node flying, Node? start, Node? end, float time, float yPLus, float laterTime)
    {
        var flight = flying.Add<XTweenCurveMoveToTarget>();
        (flight.startTrans, flight.endTrans, flight.time, flight.yPLus, flight.laterTime) = (start, end, time, yPLus, laterTime);
        return flight;
    }

    protected override void Start()
    {
        if (EndIfOrphaned()) return;
        Node.Active = false;
        this.Later(TakeOff, laterTime, is_realtime: true);
    }

    protected override void Update()
    {
        if (!isFlying || EndIfOrphaned()) return;
        passTime += Time.Delta;
        float left = time - passTime;
        if (left <= 0) Node.Destroy();
        else Node.Position = Vector3.Lerp(Node.Position, endTrans!.Position, Math.Min(1, Time.Delta / left));
    }

    protected override void OnDestroy() => tweener?.Kill();

    void TakeOff()
    {
        if (EndIfOrphaned()) return;
        isFlying = Node.Active = true;
        Node.Position = startTrans!.Position;
        tweener = Height(Node.Position.Y + yPLus, time * k_rising_share).With(Ease.OutQuint).OnDone(() =>
        {
            if (!EndIfOrphaned()) tweener = Height(endTrans!.Position.Y, time * (1 - k_rising_share)).With(Ease.InQuint);
        });
    }

    Tween Height(float to, float seconds) => Tween.Value(this, () => Node.Position.Y, y => Node.Position = Node.Position with { Y = y }, to, seconds);

    bool EndIfOrphaned()
    {
        if (startTrans != null && endTrans != null) return false;
        Node.Destroy();
        return true;
    }
}
