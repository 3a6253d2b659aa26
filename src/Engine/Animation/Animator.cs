using System.Numerics;

namespace Convoy.Engine;

/// <summary>Plays named keyframe animations on its descendants. Runs on game time unless <see cref="RealTime"/> is set.</summary>
public sealed class Animator : Component
{
    /// <summary>The clips, shared by everything that is built alike.</summary>
    public AnimationSet? Set;

    /// <summary>Played when the object is shown.</summary>
    public string DefaultState = "";

    public float Speed = 1;

    /// <summary>Keeps playing while game time is paused.</summary>
    public bool RealTime;

    float time, fade = 1, fadeSeconds;
    int rounds;
    bool hidden = true;

    /// <summary>What plays now, or null.</summary>
    public AnimationClip? Clip { get; private set; }

    public string State => Clip is null ? "" : Clip.Name;

    /// <summary>Seconds of the current state at speed 1.</summary>
    public float StateLength => Clip is null ? 0 : Clip.Length;

    /// <summary>1 at the end of the state; a looping state adds 1 with each loop.</summary>
    public float NormalisedTime => Clip is null ? 0 : rounds + time / Clip.Length;

    /// <summary>Restarts the state, also when it is the current one. An unknown state is logged once and ignored.</summary>
    public void Play(string state, float fromNormalisedTime = 0)
    {
        if (!Begin(state)) return;
        fade = 1;
        Advance(fromNormalisedTime * Clip!.Length);
    }

    /// <summary>Blends from the current pose over a fraction of the new state's length.</summary>
    public void CrossFade(string state, float overNormalisedTime = .1f)
    {
        if (!Begin(state)) return;
        fade = 0;
        fadeSeconds = Math.Max(overNormalisedTime * Clip!.Length, 1e-4f);
        HoldPose();
    }

    protected internal override void OnEnable()
    {
        Animators.Running.Add(this);
        if (!hidden) return;
        hidden = false;
        Clip = null;
        if (DefaultState != "") Play(DefaultState);
        Pose();                                                     // so that this frame already shows it
    }

    protected internal override void OnDisable()
    {
        Animators.Running.Remove(this);
        hidden = !Node.ActiveInTree;                                // disabling only the component resumes where it was
    }

    internal void Step(float seconds)
    {
        // The set was assigned after the component was added.
        if (Clip is null && DefaultState != "" && Set is not null) Play(DefaultState);
        if (Clip is null) return;
        seconds *= Speed;
        if (fade < 1) fade = Math.Min(1, fade + seconds / fadeSeconds);
        Advance(seconds);
        Pose();
    }

    bool Begin(string state)
    {
        if (Set?.Find(state) is not { } clip)
        {
            Animators.ReportUnknown(this, state);
            return false;
        }
        Clip = clip;
        time = rounds = 0;
        return true;
    }

    void Advance(float seconds)
    {
        time += seconds;
        if (time < Clip!.Length) return;
        if (Clip.Loops)
        {
            int more = (int)(time / Clip.Length);
            rounds += more;
            time -= more * Clip.Length;
        }
        else time = Clip.Length;
    }

    struct Part
    {
        public Node? Node;

        /// <summary>The rest pose. For a UI rectangle the position is the anchored position.</summary>
        public Vector3 At, Scale;
        public Quaternion Turn;

        /// <summary>Only where clips fade the part.</summary>
        public UiGroup? Group;
        public float Alpha;

        /// <summary>The current pose, and the pose at the start of a cross-fade.</summary>
        public PartPose Pose, Held;

        public bool Rests;
    }

    AnimationSet? bound;
    Part[] parts = [];

    /// <summary>A clone of an animated object must not mistake the current pose for the rest pose.</summary>
    internal override void CopyState(Component source)
    {
        var other = (Animator)source;
        if (other.bound is null || !ReferenceEquals(other.bound, Set)) return;
        Bind();
        for (int i = 0; i < parts.Length; i++) parts[i] = other.parts[i] with { Node = parts[i].Node, Group = parts[i].Group };
    }

    /// <summary>Finds the parts by name; an object may lack some of them.</summary>
    void Bind()
    {
        bound = Set;
        parts = Set is null ? [] : new Part[Set.Parts.Count];
        for (int i = 0; i < parts.Length; i++)
        {
            var node = FindPart(Set!.Parts[i]);
            parts[i] = new Part { Node = node, Pose = PartPose.Rest, Held = PartPose.Rest, Rests = true };
            if (node is null) continue;
            parts[i].At = node.Rect is { } rect ? new Vector3(rect.AnchoredPosition, 0) : node.LocalPosition;
            parts[i].Turn = node.LocalRotation;
            parts[i].Scale = node.LocalScale;
            if (Set.Fades(i) && node.Get<UiGroup>() is { } group) (parts[i].Group, parts[i].Alpha) = (group, group.Alpha);
        }
    }

    /// <summary>The object that clips call by this name, or null.</summary>
    public Node? FindPart(string name) => name == "." ? Node : FindPart(Node, name);

    static Node? FindPart(Node below, string name)
    {
        if (below.Find(name) is { } found) return found;
        for (int i = 0; i < below.ChildCount; i++)
            if (FindPart(below.Child(i)!, name) is { } deeper) return deeper;
        return null;
    }

    void HoldPose()
    {
        for (int i = 0; i < parts.Length; i++) parts[i].Held = parts[i].Pose;
    }

    void Pose()
    {
        if (!ReferenceEquals(bound, Set)) Bind();
        for (int i = 0; i < parts.Length; i++)
        {
            ref var part = ref parts[i];
            var motion = Clip?.Motions[i];
            if (part.Node is null || motion is null && part.Rests) continue;
            part.Pose = motion is null ? PartPose.Rest : motion.Sample(time);
            if (fade < 1) part.Pose = PartPose.Mix(part.Held, part.Pose, fade);
            part.Rests = motion is null && fade >= 1;
            Place(in part);
        }
    }

    static void Place(in Part part)
    {
        var node = part.Node!;
        var at = part.At + part.Pose.At;
        if (node.Rect is { } rect) rect.AnchoredPosition = new Vector2(at.X, at.Y);
        else node.LocalPosition = at;
        node.LocalRotation = part.Turn * part.Pose.Turn;
        node.LocalScale = part.Scale * part.Pose.Scale;
        if (part.Group is { } group) group.Alpha = part.Alpha * part.Pose.Alpha;
    }
}
