using System.Numerics;

namespace Convoy.Game;

/// <summary>Throws a soldier or a zombie through the air when an explosion kills him. It sits on the hips, which carry the body.</summary>
public sealed class XRagdollBoom : Component
{
    /// <summary>Bodies from this one on hang loosely, such as gear, and get a small push of their own.</summary>
    const int k_first_loose_body = 11;

    const float k_loose_share = 1f / 20, k_test_delay = .5f;

    /// <summary>Where the blast is, from the point on the ground below the body.</summary>
    public Vector3 v3ExplosionPosition;

    public float fExplosionForce = 500;

    /// <summary>Factor on the mass of every body.</summary>
    public float totalMass = 1;

    /// <summary>After <see cref="after_destroy_time"/> seconds the model is hidden; otherwise it only stops moving.</summary>
    public bool is_after_destroy = true;

    public float after_destroy_time = 5;

    Animator? anim;
    CharacterCapsule? cc;
    List<Collider> cols;
    List<RigidBody> rigidbodies;
    float[]? rigidbody_masses;
    (Vector3, Quaternion) restingPose;
    int endLate, debugLate;

    public void Explode()
    {
        Init();
        Node.GetAbove<PathAgent>()?.Enabled = false;
        var ground = rigidbodies is [var first, ..] ? first.Node.Position with { Y = 0 } : Node.Position;
        SetAnimated(false);
        SetLoose(true);
        for (int i = 0; i < rigidbodies.Count; i++)
            if (i is 0 or >= k_first_loose_body)
                rigidbodies[i].AddExplosionForce(i == 0 ? fExplosionForce : fExplosionForce * k_loose_share, ground + v3ExplosionPosition);
        endLate = this.Later(Settle, after_destroy_time);
    }

    /// <summary>Back to the animated model.</summary>
    public void Reset()
    {
        Init();
        XLater.Cancel(endLate);
        Node.Active = true;
        if (endLate != 0) (Node.LocalPosition, Node.LocalRotation) = restingPose;
        SetAnimated(true);
        SetLoose(false);
    }

    /// <summary>For tuning: resets, and explodes a moment later.</summary>
    public void EditorTest()
    {
        Reset();
        XLater.Cancel(debugLate);
        debugLate = this.Later(Explode, k_test_delay);
    }

    /// <summary>Runs when first needed: most soldiers never meet an explosion.</summary>
    void Init()
    {
        if (rigidbody_masses is null)
        {
            anim = Node.GetBelow<Animator>() ?? Node.GetAbove<Animator>();
            cc = Node.GetAbove<CharacterCapsule>();
            cols = Node.GetAllBelow<Collider>(inactiveToo: true);
            rigidbodies = Node.GetAllBelow<RigidBody>(inactiveToo: true);
            rigidbody_masses = [.. rigidbodies.Select(body => body.Mass)];
            restingPose = (Node.LocalPosition, Node.LocalRotation);
        }
        for (int i = 0; i < rigidbody_masses.Length; i++) rigidbodies[i].Mass = totalMass * rigidbody_masses[i];
    }

    void SetAnimated(bool on)
    {
        if (anim != null) anim.Enabled = on;
        if (cc != null) cc.Enabled = on;
    }

    void SetLoose(bool on)
    {
        foreach (var collider in cols) collider.Enabled = on;
        foreach (var body in rigidbodies) body.Enabled = on;
    }

    void Settle()
    {
        if (is_after_destroy) Node.Active = false;
        else SetLoose(false);
    }
}
