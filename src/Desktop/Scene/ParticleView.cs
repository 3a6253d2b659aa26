/*
 * Turns the visible particles of each frame into either solid instances or camera-facing quads.
 * Gather must run first: it hands balls and chunks to MovingParts and stores the rest in parallel
 * arrays, where pictures and depths share an index below count. Draw then sorts the indices by
 * depth, expands each picture into six corners and streams them in one call. The arrays are reused
 * between frames and only grow.
 */
using System.Numerics;
using Corner = Convoy.Desktop.StreamedTriangles.Corner;

namespace Convoy.Desktop;

/// <summary>Draws particles: balls and chunks as small solids, the rest as billboards sorted back to front.</summary>
sealed class ParticleView : IDisposable
{
    const int corners = 6;

    /// <summary>The greatest widths in world units, so that a long streak stays slim.</summary>
    const float sparkWidth = .13f, rimmedSparkWidth = .3f;

    struct Picture
    {
        /// <summary>
        /// Across and Along are half the width and half the height, so a corner is the middle plus
        /// or minus each.
        /// </summary>
        public Vector3 Middle, Across, Along;
        public uint Colour;
        public float Look, Glow;
    }

    /// <summary>
    /// Shared by all views and frames, so MovingParts, which looks meshes up by object, finds the
    /// same GPU mesh again.
    /// </summary>
    static readonly SolidMesh ball = new([One(SolidShape.Ball)]), chunk = new([One(SolidShape.Box)]);
    static readonly SolidMesh hotBall = new([One(SolidShape.Ball) with { Glow = true }]), hotChunk = new([One(SolidShape.Box) with { Glow = true }]);

    readonly GpuProgram program = new(SceneShaders.SpriteVertex, SceneShaders.SpriteFragment);
    readonly StreamedTriangles triangles = new();
    Picture[] pictures = new Picture[256];
    float[] depths = new float[256];
    int[] order = new int[256];
    Corner[] upload = new Corner[256 * corners];
    int count;

    /// <summary>Solid particles are added to the moving parts, the others wait for <see cref="Draw"/>.</summary>
    public void Gather(ViewProjection view, MovingParts solids)
    {
        count = 0;
        foreach (var effect in Particles.Shown)
        {
            if (!view.Draws(effect)) continue;
            bool solid = effect.Look is ParticleLook.Ball or ParticleLook.Chunk;
            foreach (ref readonly var piece in effect.Pieces)
            {
                float size = effect.SizeOf(piece);
                var place = effect.PlaceOf(piece);
                // Dropping sizes of 0 or less also protects the division by size for sparks.
                if (size <= 0 || !view.Sees(place, size)) continue;
                if (solid) AddSolid(solids, effect, piece, place, size);
                else AddPicture(view, effect, piece, place, size);
            }
        }
    }

    public void Draw(ViewProjection view)
    {
        if (count == 0) return;
        // Refilled on each draw, because the sort below shuffles it.
        for (int i = 0; i < count; i++) order[i] = i;
        // Sorts the keys and moves the indices along with them, while the larger pictures stay
        // put. Depths are negated, so ascending order is far to near: 5 and 20 become -5 and -20,
        // and the one at 20 is drawn first.
        Array.Sort(depths, order, 0, count);
        for (int i = 0; i < count; i++) Write(pictures[order[i]], upload.AsSpan(i * corners));

        program.Use();
        view.SetUniforms(program);
        triangles.Draw(upload.AsSpan(0, count * corners));
    }

    public void Dispose()
    {
        triangles.Dispose();
        program.Dispose();
    }

    static Solid One(SolidShape shape) =>
        new(shape, new Vector3(0, -.5f, 0), Vector3.One, Colour.White, ColourSlot.Own, Vector2.One, Vector3.Zero, Sides: 6);

    static void AddSolid(MovingParts solids, Particles effect, in Particle piece, Vector3 place, float size)
    {
        // One angle at three different rates makes the piece tumble instead of spinning about a
        // single axis.
        var pose = Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromYawPitchRoll(piece.Angle * .031f, piece.Angle * .017f, piece.Angle * .011f);
        pose.Translation = place;
        var mesh = effect.Look == ParticleLook.Ball ? effect.Glow ? hotBall : ball : effect.Glow ? hotChunk : chunk;
        // Add returns a reference, so this writes into the stored instance. Opacity is forced to 1
        // because solids are drawn as opaque.
        solids.Add(mesh, pose).Tint = Pack.Bytes(effect.ColourOf(piece), 1);
    }

    void AddPicture(ViewProjection view, Particles effect, in Particle piece, Vector3 place, float size)
    {
        if (count == pictures.Length) Grow();
        if (effect.Nearer > 0)
        {
            // Pulls the particle towards the camera by Nearer, at most halfway, and shrinks it
            // equally so it looks the same size. With Nearer 2 at distance 10, share is .8: it
            // moves to distance 8 at .8 of its size.
            float share = 1 - MathF.Min(effect.Nearer / Vector3.Distance(view.Position, place), .5f);
            (place, size) = (Vector3.Lerp(view.Position, place, share), size * share);
        }
        var (sine, cosine) = MathF.SinCos(piece.Angle * MathF.PI / 180);
        // Turns the camera's right and up axes by the angle, so the quad still faces the camera.
        var (across, along) = (view.Right * cosine + view.Up * sine, view.Up * cosine - view.Right * sine);
        // Flames and puffs ignore the angle and stay upright on the screen.
        if (effect.Look is ParticleLook.Flame or ParticleLook.Puff) (across, along) = (view.Right, view.Up);
        // The pattern groups before the &&: both looks lie flat in the ground plane, but only if
        // the view sees the ground.
        if (effect.Look is ParticleLook.Ring or ParticleLook.Border && view.SeesGround) (across, along) = (Vector3.UnitX, Vector3.UnitZ);
        if (effect.Look == ParticleLook.Spark)
        {
            // A streak along its flight as the camera sees it.
            var flight = effect.Local ? effect.Node.DirectionToWorld(piece.Velocity) : piece.Velocity;
            // Removes the part of the flight along the view direction, leaving what shows on the
            // screen.
            flight -= view.Forward * Vector3.Dot(flight, view.Forward);
            // Flying almost straight at or away from the camera leaves no usable direction, so the
            // turned axis from above is kept.
            if (flight.LengthSquared() > .0001f) across = Vector3.Normalize(flight);
            // Width as a share of length, at most .22. A glowing spark of size 1 gets .13; at size
            // .4 the limit applies and it is .088 wide.
            along = Vector3.Cross(view.Forward, across) * MathF.Min(.22f, (effect.Glow ? sparkWidth : rimmedSparkWidth) / size);
        }
        depths[count] = -view.Depth(place);
        pictures[count++] = new Picture
        {
            Middle = place, Across = across * size / 2, Along = along * size / 2, Colour = Pack.Bytes(effect.ColourOf(piece)),
            Look = (float)effect.Look, Glow = effect.Glow ? 1 : 0,
        };
    }

    static void Write(in Picture from, Span<Corner> to)
    {
        // Pairs of x and y for two triangles that share the diagonal from (-1, -1) to (1, 1). The
        // shader receives the same pairs as the position within the quad.
        ReadOnlySpan<sbyte> sides = [-1, -1, 1, -1, 1, 1, -1, -1, 1, 1, -1, 1];
        for (int i = 0; i < corners; i++)
        {
            float x = sides[i * 2], y = sides[i * 2 + 1];
            to[i] = new Corner
            {
                Position = from.Middle + from.Across * x + from.Along * y,
                Within = new(x, y, from.Look, from.Glow),
                Colour = from.Colour,
            };
        }
    }

    /// <summary>
    /// Runs only when count equals the capacity, so doubling count doubles every array. All four
    /// must grow together, with six corners for each picture.
    /// </summary>
    void Grow()
    {
        Array.Resize(ref pictures, count * 2);
        Array.Resize(ref depths, count * 2);
        Array.Resize(ref order, count * 2);
        Array.Resize(ref upload, count * 2 * corners);
    }
}
