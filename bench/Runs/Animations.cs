/*
 * Measures animation with steady cross-fades. Prepare writes both clips into an in-memory source,
 * which must be in place before the animators ask for "soldier", and builds nodes whose names
 * match the clips' parts.
 */
namespace Convoy.Bench;

/// <summary>60 soldiers of ten parts run, some of them blending into another state.</summary>
public sealed class Animations : IMeasuredRun
{
    readonly List<Animator> animators = [];
    int frame;

    public void Prepare()
    {
        string Clip(string name) =>
            $"{name} .5 loop\n" + string.Concat(Enumerable.Range(0, 10)
            .Select(i => $"  part{i} turn-x 0=-30 .25=30 .5=-30\n  part{i} at-y 0=0 .12=.1 .25=0 .37=.1 .5=0\n"));
        Resources.Source = new OverlaySource { ["soldier.anim"] = Clip("run") + Clip("idle") };
        for (int i = 0; i < 60; i++)
        {
            var soldier = new Node("soldier");
            for (int part = 0; part < 10; part++) new Node($"part{part}", soldier);
            var animator = soldier.Add<Animator>();
            animator.Set = Resources.Animations("soldier");
            animator.DefaultState = "run";
            animators.Add(animator);
        }
    }

    public void Step()
    {
        // One soldier switches in each frame, so each has 60 frames between switches: soldier 0
        // gets "idle" in frame 1 and "run" in frame 61.
        animators[frame++ % 60].CrossFade(frame % 120 < 60 ? "idle" : "run");
        World.Step(1f / Time.TargetFrameRate);
    }
}
