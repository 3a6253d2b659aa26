using System.Numerics;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>Instanced drawing of moving parts: one draw call for each mesh.</summary>
sealed unsafe class MovingParts : IDisposable
{
    /// <summary>A buffer that is still being drawn from must not be written: three are used in rotation.</summary>
    const int bufferCount = 3;

    /// <summary>Frames after which the memory of an unused mesh is freed.</summary>
    const int idleFramesUntilFreed = 1200;

    /// <summary>A part narrower than this for its distance, such as a far soldier's arm, casts no shadow: 56 to 59 fps in a horde.</summary>
    const float minShadowWidthPerDepth = .014f;

    const float flashSeconds = .1f;

    readonly Dictionary<SolidMesh, GpuMesh> meshes = [], shadowless = [];
    readonly List<GpuMesh> drawn = [];
    readonly List<SolidMesh> unused = [];
    readonly uint[] buffers = new uint[bufferCount];
    readonly int[] room = new int[bufferCount];
    PartInstance[] upload = new PartInstance[256];
    int turn;

    /// <summary>Transparent parts are gathered separately, because they are drawn after everything opaque.</summary>
    public void Gather(ViewProjection viewProjection, bool seeThrough)
    {
        Clear();
        foreach (var part in SolidModel.Shown)
        {
            if (part.Static || !viewProjection.Draws(part) || part.Mesh is not { } solids || solids.Triangles.Length == 0) continue;
            var material = part.Material;
            var tint = material?["_Color"] ?? Colour.White;
            if (tint.A < 1 != seeThrough || tint.A <= 0) continue;

            var pose = part.Node.ToWorld;
            float scale = MathF.Sqrt(MathF.Max(pose.M11 * pose.M11 + pose.M12 * pose.M12 + pose.M13 * pose.M13,
                pose.M21 * pose.M21 + pose.M22 * pose.M22 + pose.M23 * pose.M23));
            var size = solids.Bounds.Size;
            bool isTiny = MathF.Max(size.X, size.Z) * scale < viewProjection.Depth(pose.Translation) * minShadowWidthPerDepth;
            var mesh = Mesh(solids, part.CastsShadow && !isTiny);
            // Twice the radius: an object just outside the view may still cast its shadow into it.
            if (!viewProjection.Sees(pose.Translation, mesh.Radius * scale * 2)) continue;

            ref var instance = ref Add(mesh, pose);
            instance.Accent = Pack.Bytes(part.Accent);
            instance.Cloth = Pack.Bytes(part.Cloth);
            instance.Tint = Pack.Bytes(tint);
            float flash = 1 - (float)(Time.Now - part.FlashedAt) / flashSeconds;
            instance.Edge = Pack.Outline;
            if (material is not null)
            {
                if (material.Has("_HColor")) instance.Tint = Pack.Bytes(Highlight(tint, material["_HColor"]), tint.A);
                if (material.Has("_OutlineColor")) instance.Edge = Pack.Bytes(material["_OutlineColor"], 0);
            }
            if (flash > 0) instance.Edge |= (uint)(MathF.Min(flash, 1) * part.FlashStrength * 255) << 24;
        }
    }

    /// <summary>Adds an instance that belongs to no object, such as a puff of smoke.</summary>
    public ref PartInstance Add(SolidMesh mesh, in Matrix4x4 pose) => ref Add(Mesh(mesh, castsShadow: true), pose);

    /// <summary>Uploads this frame's instances in one call.</summary>
    public void Upload()
    {
        int total = 0;
        foreach (var mesh in drawn) total += mesh.PartCount;
        if (total == 0) return;
        if (total > upload.Length) upload = new PartInstance[total * 2];
        turn = (turn + 1) % bufferCount;
        if (room[turn] < total)
        {
            if (buffers[turn] != 0) Rlgl.UnloadVertexBuffer(buffers[turn]);
            room[turn] = upload.Length;
            buffers[turn] = Rlgl.LoadVertexBuffer(null, upload.Length * sizeof(PartInstance), true);
        }
        int at = 0;
        foreach (var mesh in drawn)
        {
            mesh.Parts.CopyTo(upload.AsSpan(at));
            mesh.Attach(buffers[turn], at * sizeof(PartInstance));
            at += mesh.PartCount;
        }
        fixed (PartInstance* first = upload) Rlgl.UpdateVertexBuffer(buffers[turn], first, total * sizeof(PartInstance), 0);
    }

    public void Draw(Detail detail = Detail.All)
    {
        foreach (var mesh in drawn) mesh.DrawParts(detail);
    }

    public bool Any => drawn.Count > 0;

    public void Dispose()
    {
        foreach (var mesh in meshes.Values.Concat(shadowless.Values)) mesh.Dispose();
        foreach (uint buffer in buffers)
            if (buffer != 0) Rlgl.UnloadVertexBuffer(buffer);
    }

    static ref PartInstance Add(GpuMesh mesh, List<GpuMesh> drawn, in Matrix4x4 pose)
    {
        if (mesh.PartCount == 0) drawn.Add(mesh);
        ref var instance = ref mesh.Add();
        instance.RowX = new Vector4(pose.M11, pose.M21, pose.M31, pose.M41);
        instance.RowY = new Vector4(pose.M12, pose.M22, pose.M32, pose.M42);
        instance.RowZ = new Vector4(pose.M13, pose.M23, pose.M33, pose.M43);
        instance.Accent = instance.Cloth = 0;
        instance.Tint = Pack.White;
        instance.Edge = Pack.Outline;
        return ref instance;
    }

    ref PartInstance Add(GpuMesh mesh, in Matrix4x4 pose) => ref Add(mesh, drawn, pose);

    /// <summary>
    /// The default highlight is 200 of 255 per channel. Only the difference from it tints, so team colours stay recognisable.
    /// </summary>
    static Colour Highlight(Colour tint, Colour light)
    {
        return new(tint.R * Part(light.R), tint.G * Part(light.G), tint.B * Part(light.B));

        static float Part(float light) => MathF.Min(1, .8f + light * .2f * 255 / 200);
    }

    GpuMesh Mesh(SolidMesh solids, bool castsShadow)
    {
        var known = castsShadow ? meshes : shadowless;
        if (known.TryGetValue(solids, out var mesh)) return mesh;
        var bounds = solids.Bounds;
        float radius = Vector3.Max(Vector3.Abs(bounds.Min), Vector3.Abs(bounds.Max)).Length();
        int shading = castsShadow ? solids.Count(Details.Shading) : 0;
        return known[solids] = new GpuMesh(solids.Vertices, solids.Triangles, radius, solids.Count(Details.Outlined), shading);
    }

    void Clear()
    {
        drawn.Clear();
        Clear(meshes);
        Clear(shadowless);
    }

    void Clear(Dictionary<SolidMesh, GpuMesh> known)
    {
        foreach (var (solids, mesh) in known)
        {
            mesh.Idle = mesh.PartCount == 0 ? mesh.Idle + 1 : 0;
            mesh.Clear();
            if (mesh.Idle > idleFramesUntilFreed) unused.Add(solids);
        }
        foreach (var solids in unused)
        {
            known[solids].Dispose();
            known.Remove(solids);
        }
        unused.Clear();
    }
}
