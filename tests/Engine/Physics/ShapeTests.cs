/*
 * Checks the geometry of colliders: their bounds, the distance at which two shapes begin to touch,
 * and what rays and sphere casts hit. Expected values are worked out by hand from default sizes,
 * where box and ball are 1 wide and a capsule is 1 wide and 2 high. Bounds and casts are read
 * straight after a change, while trigger contacts need a game.Step. Casts fill the shared list
 * hits, which holds only the results of the latest call.
 */
using System.Numerics;

namespace Convoy.Tests;

public sealed class ShapeTests : IDisposable
{
    readonly TestGame game = TestGame.Start();
    readonly List<CastHit> hits = [];

    public void Dispose() => game.Dispose();

    static T Make<T>(Vector3 at, Vector3 turn = default, float scale = 1) where T : Collider, new()
    {
        var node = new Node(typeof(T).Name) { LocalPosition = at, LocalEuler = turn, LocalScale = new Vector3(scale) };
        return node.Add<T>();
    }

    static void Near(Vector3 expected, Vector3 actual, float tolerance = 1e-3f) =>
        Assert.True(Vector3.Distance(expected, actual) <= tolerance, $"expected {expected}, got {actual}");

    [Fact]
    public void Bounds_follow_pose_scale_and_settings_also_while_the_collider_is_off()
    {
        var parent = new Node("parent") { LocalScale = new Vector3(2) };
        var box = new Node("box", parent) { LocalPosition = new Vector3(1, 0, 0), LocalEuler = new Vector3(0, 90, 0) }.Add<BoxCollider>();
        box.Center = new Vector3(0, 1, 0);
        box.Size = new Vector3(1, 2, 3);
        // The parent doubles everything: the place (1, 0, 0) plus the centre (0, 1, 0) becomes (2,
        // 2, 0). The quarter turn swaps x and z, so the size (1, 2, 3) becomes (6, 4, 2).
        Near(new Vector3(2, 2, 0), box.Bounds.Center);
        Near(new Vector3(6, 4, 2), box.Bounds.Size);

        parent.Active = false;
        parent.LocalPosition = new Vector3(10, 0, 0);
        // Moved while inactive, and the bounds follow all the same: 10 from the parent plus 2.
        Near(new Vector3(12, 2, 0), box.Bounds.Center);
        box.Size = Vector3.One;
        Near(new Vector3(2, 2, 2), box.Bounds.Size);

        parent.DestroyNow();
        // After destruction the last bounds can still be read.
        Near(new Vector3(12, 2, 0), box.Bounds.Center);

        var capsule = Make<CapsuleCollider>(Vector3.Zero, scale: 2);
        Near(new Vector3(2, 4, 2), capsule.Bounds.Size);
        Near(new Vector3(6), Make<SphereCollider>(Vector3.Zero, scale: 6).Bounds.Size);
    }

    /// <summary>The gap between the two shapes at their places is known; a hair less must meet and a hair more must not.</summary>
    [Theory]
    [InlineData("ball at box edge", 1.20711f)]                  // .5 box, ball of .5 beyond its turned edge
    [InlineData("box edge at box face", 1.20711f)]
    [InlineData("capsule side at ball", 1f)]
    [InlineData("lying capsule end at box face", 1.5f)]
    public void Shapes_meet_exactly_where_they_touch(string pair, float touching)
    {
        // Turns an upright edge of the box towards x, .70711 from its middle. With the .5 of a
        // ball or a straight box that makes 1.20711; the lying capsule reaches 1, which makes 1.5.
        var quarter = new Vector3(0, 45, 0);
        Collider one = pair switch
        {
            "ball at box edge" or "box edge at box face" => Make<BoxCollider>(Vector3.Zero, quarter),
            "capsule side at ball" => Make<CapsuleCollider>(Vector3.Zero),
            _ => Make<CapsuleCollider>(Vector3.Zero, new Vector3(0, 0, 90)),
        };
        Collider other = pair is "box edge at box face" or "lying capsule end at box face"
            ? Make<BoxCollider>(Vector3.Zero) : Make<SphereCollider>(Vector3.Zero);
        one.IsTrigger = true;
        int met = 0;
        one.Node.Add<Ears>().Heard = () => met++;
        // The order matters: enter is counted only when the shapes come to meet, so the pair must
        // be apart first. Both are made at the origin, but the other is moved away before the
        // first step.
        foreach (float gap in (float[])[.002f, -.002f])
        {
            // The height of .3 keeps the touching spot on the flat sides, so the gap along x stays
            // as given.
            other.Node.LocalPosition = new Vector3(touching + gap, .3f, 0);
            game.Step();
            Assert.Equal(gap > 0 ? 0 : 1, met);
        }
    }

    sealed class Ears : Component
    {
        public Action? Heard;
        /// <summary>
        /// Heard has to be set before the first contact.
        /// </summary>
        protected override void OnTriggerEnter(Collider other) => Heard!();
    }

    [Fact]
    public void A_ray_gives_every_hit_with_point_and_distance_nearest_first()
    {
        var far = Make<BoxCollider>(new Vector3(0, 0, 9), new Vector3(0, 45, 0));
        var ball = Make<SphereCollider>(new Vector3(.3f, 0, 5));
        var range = Make<SphereCollider>(new Vector3(0, 0, 7), scale: 2);
        range.IsTrigger = true;
        Make<BoxCollider>(new Vector3(3, 0, 5));
        Make<BoxCollider>(new Vector3(0, 0, -5));
        Make<SphereCollider>(new Vector3(0, 0, 8)).Enabled = false;
        // The ray starts inside this box, and a collider around the start is not reported.
        var around = Make<BoxCollider>(Vector3.Zero, scale: 3);

        Casts.Line(new Ray(Vector3.Zero, new Vector3(0, 0, 2)), hits);
        // Triggers count as hits; what is switched off, behind the start or off to the side does
        // not.
        Assert.Equal([ball, range, far], hits.Select(hit => hit.Collider));
        Near(new Vector3(0, 0, 4.6f), hits[0].Point);
        // The ball is .3 off the ray, so it is met √(.5² - .3²) = .4 before its middle, at 4.6.
        // Distances are in world units although the direction given is 2 long.
        Near(new Vector3(4.6f, 6, 9 - MathF.Sqrt(.5f)), new Vector3(hits[0].Distance, hits[1].Distance, hits[2].Distance));

        far.Node.LocalPosition = new Vector3(0, 0, 2);              // the pose of this very moment counts
        around.Node.Active = false;
        // The ball at 4.6 lies beyond the length of 4, which leaves only the box just moved,
        // without a step in between.
        Casts.Line(new Ray(Vector3.Zero, Vector3.UnitZ), hits, length: 4);
        Assert.Equal(far, Assert.Single(hits).Collider);
    }

    [Fact]
    public void A_sphere_cast_hits_what_a_ray_misses()
    {
        var box = Make<BoxCollider>(new Vector3(.55f, 0, 5));
        Casts.Line(new Ray(Vector3.Zero, Vector3.UnitZ), hits);
        Assert.Empty(hits);
        Casts.Ball(new Ray(Vector3.Zero, Vector3.UnitZ), .1f, 10, hits);
        Near(new Vector3(.05f, 0, 4.5f), Assert.Single(hits).Point);
        // The box begins at x = .05, which the ray misses and a ball of .1 does not. Distance is
        // the way of the ball's middle, about 4.413, while Point is the spot on the box edge.
        Assert.Equal(4.5f - MathF.Sqrt(.1f * .1f - .05f * .05f), hits[0].Distance, .001f);

        // No length, a length just short of 4.413, no direction and NaN all give an empty list and
        // no exception.
        foreach (var (length, direction) in ((float, Vector3)[])[(0, Vector3.UnitZ), (4.3f, Vector3.UnitZ), (10, Vector3.Zero), (float.NaN, Vector3.UnitZ)])
        {
            Casts.Ball(new Ray(Vector3.Zero, direction), .1f, length, hits);
            Assert.Empty(hits);
        }
    }

    [Fact]
    public void A_mesh_is_as_hollow_as_its_solids_leave_it()
    {
        Solid Post(float x) => new(SolidShape.Cylinder, new Vector3(x, 0, 0), new Vector3(1, 4, 1), Colour.White, ColourSlot.Own, Vector2.One, default, 8);
        var gate = new Node("gate") { LocalPosition = new Vector3(0, 0, 5) };
        gate.Add<SolidModel>().Mesh = new SolidMesh([Post(-2), Post(2)]);
        var collider = gate.Add<MeshCollider>();
        Near(new Vector3(0, 2, 5), collider.Bounds.Center);
        // The ray at 0 passes between the posts although it crosses the bounds of the whole mesh.
        foreach (float x in (float[])[-2, 0, 2])
        {
            Casts.Line(new Ray(new Vector3(x, 1, 0), Vector3.UnitZ), hits);
            Assert.Equal(x == 0 ? 0 : 1, hits.Count);
        }
        // The list still holds the last ray, at x = 2, which meets the post half a unit before its
        // middle at 5.
        Assert.Equal(4.5f, hits[0].Distance, .05f);
    }
}
