/*
 * Measures contacts between moving colliders. Prepare scatters the scenery, soldiers and bullets;
 * Step moves soldiers and bullets along their own forward direction and then lets the world take a
 * frame.
 */
using System.Numerics;

namespace Convoy.Bench;

/// <summary>
/// The trigger pass of the largest battle: 60 soldiers, 100 pieces of scenery, 30 ranges and 60 flying bullets.
/// </summary>
public sealed class Contacts : IMeasuredRun
{
    /// <summary>
    /// The fixed seed gives the same field in each process, so that results can be compared.
    /// Another order of the Place calls gives another field.
    /// </summary>
    readonly Random random = new(1);
    readonly List<Node> soldiers = [], bullets = [];
    int frame;

    public void Prepare()
    {
        for (int i = 0; i < 100; i++) Place("rock").Add<BoxCollider>().Size = new Vector3(2, 3, 2);
        for (int i = 0; i < 60; i++)
        {
            var soldier = Place("soldier");
            soldier.Add<CharacterCapsule>();
            soldiers.Add(soldier);
            // Only odd soldiers get a range, which makes 30.
            if (i % 2 == 0) continue;
            var range = new Node("range", soldier).Add<SphereCollider>();
            range.Radius = 8;
            range.IsTrigger = true;
        }
        for (int i = 0; i < 60; i++)
        {
            var bullet = Place("bullet");
            bullet.Add<BoxCollider>().Size = new Vector3(.1f, .1f, 1);
            bullet.Get<BoxCollider>()!.IsTrigger = true;
            bullets.Add(bullet);
        }
    }

    public void Step()
    {
        frame++;
        foreach (var soldier in soldiers) soldier.LocalPosition += soldier.Forward * .04f;
        for (int i = 0; i < bullets.Count; i++)
        {
            bullets[i].LocalPosition += bullets[i].Forward * .5f;
            // Bullet i returns to soldier i every 60 frames, after a flight of about 30 units; in
            // frame 1 that is bullet 59. The lists therefore need the same length.
            if ((frame + i) % 60 == 0) bullets[i].LocalPosition = soldiers[i].LocalPosition;
        }
        World.Step(1f / Time.TargetFrameRate);
    }

    Node Place(string name) => new(name)
    {
        LocalPosition = new Vector3(random.NextSingle() * 25, 0, random.NextSingle() * 60),
        LocalEuler = new Vector3(0, random.NextSingle() * 360, 0),
    };
}
