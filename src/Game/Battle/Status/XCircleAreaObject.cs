using System.Numerics;

namespace Convoy.Game;

/// <summary>An aura that lies on the ground for a while.</summary>
public sealed class XCircleAreaObject : XCircleBaseObject
{
    float flyTime, duration;

    /// <summary>The strength of its effect.</summary>
    public readonly List<float> values = [];

    /// <summary>Null without a row or a template.</summary>
    public static XCircleAreaObject? Create(bool isGood, string circle_id, int lv, float duration, Vector3 position, float[] values)
    {
        if (base_create<XCircleAreaObject>(isGood, circle_id, lv) is not { } circle) return null;
        circle.Node.SetParent(BattleController.Current.Alive()?.cur_container);
        circle.Node.Position = position;
        circle.duration = duration;
        circle.values.AddRange(values);
        return circle;
    }

    protected override void MyUpdate()
    {
        base.MyUpdate();
        if (IsRunning && (flyTime += Time.Delta) > duration) Close();
    }
}
