namespace Convoy.Game.MyPathMove;

/// <summary>A component that also runs at a fixed rate of game time.</summary>
public abstract class FixedStepComponent : Component
{
    const float k_step_seconds = .02f;

    float sinceStep;

    protected abstract void FixedUpdate();

    protected override void Update()
    {
        for (sinceStep += Time.Delta; sinceStep >= k_step_seconds; sinceStep -= k_step_seconds) FixedUpdate();
    }
}
