using System.Numerics;

namespace Convoy.Game;

/// <summary>Makes a button pulse to draw attention.</summary>
public sealed class XBtnEffScale : Component
{
    const float k_growth = .05f, k_seconds = .5f;

    /// <summary>Keeps running during a pause.</summary>
    public bool isrealTime;

    Tween? tweener;

    protected override void Awake()
    {
        tweener = Tween.Scale(Node, Node.LocalScale + new Vector3(k_growth, k_growth, 0), k_seconds).Forever(backAndForth: true);
        if (isrealTime) tweener.OnRealTime();
    }

    public void Play() => tweener?.Play();
    public void Pause() => tweener?.Pause();
}
