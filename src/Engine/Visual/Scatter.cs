using System.Numerics;

namespace Convoy.Engine;

/// <summary>Scatters clones of templates around its object on Awake: trees, stones, bushes. Deterministic for a given seed.</summary>
public sealed class Scatter : Component
{
    const int triesForEach = 12;

    /// <summary>Paths of templates; one named twice comes twice as often.</summary>
    public string[] Of = [];

    public int Count = 10;
    public int Seed = 1;

    /// <summary>Along x and z, around the object.</summary>
    public Vector2 Area = new(10);

    /// <summary>Minimum distance between two; fewer are placed if there is no room.</summary>
    public float Gap = 2;

    public Vector2 Scale = new(.85f, 1.2f);

    protected internal override void Awake()
    {
        var random = new Random(Seed);
        var taken = new List<Vector3>();
        for (int tries = Of.Length == 0 ? 0 : Count * triesForEach; tries > 0 && taken.Count < Count; tries--)
        {
            var place = new Vector3((random.NextSingle() - .5f) * Area.X, 0, (random.NextSingle() - .5f) * Area.Y);
            if (taken.Exists(other => Vector3.DistanceSquared(other, place) < Gap * Gap)) continue;
            taken.Add(place);
            Set(Of[random.Next(Of.Length)], place, random.NextSingle() * 360, Scale.X + random.NextSingle() * (Scale.Y - Scale.X));
        }
    }

    void Set(string path, Vector3 place, float turn, float scale)
    {
        if (Resources.Template(path) is not { } template)
        {
            Log.Error($"{this}: there is no template '{path}'");
            return;
        }
        var copy = Node.Copy(template);
        copy.LocalPosition = place;
        copy.LocalEuler = new Vector3(0, turn, 0);
        copy.LocalScale = new Vector3(scale);
        copy.Enter(Node);
    }
}
