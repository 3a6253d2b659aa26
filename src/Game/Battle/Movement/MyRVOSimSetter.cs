namespace Convoy.Game;

/// <summary>Sets how readily walkers that meet almost head-on both step to their right.</summary>
public sealed class MyRVOSimSetter : Component
{
    public WalkArea? simulator;
    public float symmetryBreakingBias = .1f;

    protected override void Start()
    {
        if (simulator != null) simulator.KeepRightBias = symmetryBreakingBias;
    }
}
