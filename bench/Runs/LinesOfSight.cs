/*
 * Measures ball casts through a crowded field. Prepare places rocks, soldiers and trigger spheres
 * from a fixed seed, so the field is the same in each process. Step makes 300 casts and then one
 * world frame.
 */
using System.Numerics;

namespace Convoy.Bench;

/// <summary>60 soldiers that each look at 5 others past everything that is on the field.</summary>
public sealed class LinesOfSight : IMeasuredRun
{
    readonly Random random = new(1);
    readonly List<Node> soldiers = [];
    /// <summary>
    /// Shared by all casts, so that no list is created for each look.
    /// </summary>
    readonly List<CastHit> hits = [];

    public void Prepare()
    {
        for (int i = 0; i < 100; i++) Place("rock").Add<BoxCollider>().Size = new Vector3(2, 3, 2);
        for (int i = 0; i < 60; i++)
        {
            var soldier = Place("soldier");
            soldier.Add<CharacterCapsule>().Center = new Vector3(0, 1, 0);
            soldiers.Add(soldier);
        }
        for (int i = 0; i < 90; i++)
        {
            var range = Place("range").Add<SphereCollider>();
            // Makes 60 tiny spheres and 30 wide ones.
            range.Radius = i < 60 ? .2f : 8;
            range.IsTrigger = true;
        }
    }

    public void Step()
    {
        for (int i = 0; i < soldiers.Count; i++)
        {
            soldiers[i].LocalEuler = new Vector3(0, i, 0);
            // Soldier 50 looks at 57, 4, 11, 18 and 25. The largest offset is 35 of 60, so nobody
            // looks at himself.
            for (int j = 1; j <= 5; j++) Look(soldiers[i].Position, soldiers[(i + j * 7) % soldiers.Count].Position);
        }
        World.Step(1f / Time.TargetFrameRate);
    }

    void Look(Vector3 from, Vector3 to)
    {
        // Both ends get the same height, so the cast runs level; its length stops at 15.
        from.Y = to.Y = .6f;
        Casts.Ball(new Ray(from, to - from), .1f, Math.Min(15, Vector3.Distance(from, to)), hits);
    }

    Node Place(string name) => new(name)
    {
        LocalPosition = new Vector3(random.NextSingle() * 25, 0, random.NextSingle() * 60),
        LocalEuler = new Vector3(0, random.NextSingle() * 360, 0),
    };
}
