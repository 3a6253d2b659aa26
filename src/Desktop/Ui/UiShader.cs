/*
 * Draws a whole batch with one program and one draw call; each vertex says whether it belongs to a
 * picture or to a numbered panel style. Draw sets state and uniforms, moves to the next of three
 * vertex buffers, has Fill load it, draws, and then unbinds what it used. The fragment shader
 * picks the atlas or the panel computation for each pixel, so the batch's runs play no part here.
 */
using System.Numerics;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>
/// Draws the interface's triangles, pictures and panels alike. A panel is worked out for each pixel from its style: it is
/// sharp at every size and turn, and its parts never shine through one another while it fades.
/// </summary>
sealed unsafe class UiShader : IDisposable
{
    const int buffers = 3;                                  // writing into one that is still being drawn would wait for it

    readonly uint[] arrays = new uint[buffers], stores = new uint[buffers];
    readonly int[] room = new int[buffers];
    readonly GpuProgram program = new(vertexCode, fragmentCode);
    int turn;

    public void Draw(UiBatch batch, PanelStyles panels, uint texture, Vector2 windowSize)
    {
        // Returning here also keeps panels.Changed set, so new styles wait for a frame that draws
        // something.
        if (batch.Count == 0) return;
        Rlgl.DrawRenderBatchActive();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        // Colours must arrive multiplied by their alpha; the styles, the atlas and the shader's
        // sums all work that way.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        program.Use();
        program.Set("window", windowSize);
        if (panels.Changed) program.Set("styles", panels.Values);
        panels.Changed = false;
        program.SetTexture("atlas", 0, texture);

        // Steps on before filling, so the buffer written now is the one used longest ago: 1, 2, 0,
        // 1 and so on.
        turn = (turn + 1) % buffers;
        Fill(batch);
        Rlgl.EnableVertexArray(arrays[turn]);
        Rlgl.DrawVertexArray(0, batch.Count);

        Rlgl.DisableVertexArray();
        Rlgl.DisableVertexBuffer();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableBackfaceCulling();
    }

    public void Dispose()
    {
        for (int i = 0; i < buffers; i++) Release(i);
        program.Dispose();
    }

    void Fill(UiBatch batch)
    {
        fixed (UiVertex* vertices = batch.Vertices)
        {
            // Room counts vertices, not bytes. It starts at 0, so the first use of a slot goes on
            // to create its buffer.
            if (room[turn] >= batch.Count)
            {
                Rlgl.UpdateVertexBuffer(stores[turn], vertices, batch.Count * sizeof(UiVertex), 0);
                return;
            }
            Release(turn);
            arrays[turn] = Rlgl.LoadVertexArray();
            // Must be bound before the buffer is loaded and the attributes are set, because it
            // records them.
            Rlgl.EnableVertexArray(arrays[turn]);
            room[turn] = batch.Vertices.Length;
            stores[turn] = Rlgl.LoadVertexBuffer(vertices, room[turn] * sizeof(UiVertex), true);
        }
        // OpenGL's codes for a 32-bit float and an unsigned byte. The offsets follow from the
        // sizes: two floats end at 8, four more at 24, and four bytes at 28. They must agree with
        // the fields of UiVertex.
        const int real = 0x1406, small = 0x1401;
        Attribute(0, 2, real, false, 0);
        Attribute(1, 4, real, false, 8);
        Attribute(2, 4, small, true, 24);
        Attribute(3, 2, small, false, 28);
    }

    /// <summary>
    /// The normalised flag turns bytes 0 to 255 into 0 to 1, as the tint needs; without it a byte
    /// keeps its number, as the style needs.
    /// </summary>
    static void Attribute(uint index, int parts, int type, bool normalised, int offset)
    {
        Rlgl.SetVertexAttribute(index, parts, type, normalised, sizeof(UiVertex), offset);
        Rlgl.EnableVertexAttribute(index);
    }

    void Release(int i)
    {
        if (arrays[i] == 0) return;
        Rlgl.UnloadVertexArray(arrays[i]);
        Rlgl.UnloadVertexBuffer(stores[i]);
    }

    /// <summary>
    /// Turns pixels, counted down from the top left, into clip space, where y points up. In a
    /// window of 800 by 600, the point (400, 150) becomes (0, 0.5). The half size and the kind are
    /// flat because they must not blend across a triangle.
    /// </summary>
    const string vertexCode = """
        #version 330
        layout(location = 0) in vec2 at;
        layout(location = 1) in vec4 placeAndHalf;
        layout(location = 2) in vec4 tintIn;
        layout(location = 3) in vec2 kindIn;
        uniform vec2 window;
        out vec2 place;
        out vec4 tint;
        flat out vec2 halfSize;
        flat out vec2 kind;

        void main()
        {
            place = placeAndHalf.xy;
            halfSize = placeAndHalf.zw;
            tint = tintIn;
            kind = kindIn;
            gl_Position = vec4(at.x / window.x * 2.0 - 1.0, 1.0 - at.y / window.y * 2.0, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// Kind 0 samples the atlas; kind 1 is style 0, in rows 0 to 5, and 360 is PanelStyles.Most
    /// times Rows. Place runs upward from the panel's centre, and pixel is how far it moves per
    /// screen pixel. For half size (50, 20) and radius 8, box gives 0 at (50, 0) and -20 at the
    /// centre. The lip takes its height from the bottom: with half height 20, edge 2 and lip 6, the
    /// face has half height 15 around y = 3, so it ends 2 below the top and 8 above the bottom.
    /// </summary>
    const string fragmentCode = """
        #version 330
        in vec2 place;
        in vec4 tint;
        flat in vec2 halfSize;
        flat in vec2 kind;
        uniform sampler2D atlas;
        uniform vec4 styles[360];
        out vec4 result;

        // Distance to the edge of a rounded box, below 0 inside.
        float box(vec2 at, vec2 reach, float radius)
        {
            vec2 q = abs(at) - reach + radius;
            return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - radius;
        }

        vec4 panel(int style, float pixel)
        {
            vec4 shape = styles[style + 4], light = styles[style + 5];
            float edge = shape.y > 0.0 ? max(1.0, floor(shape.y / pixel + 0.55)) * pixel : 0.0;
            float lip = shape.z, shadow = shape.w, gloss = light.x, shine = light.y;
            float radius = light.z * place.y > 0.0 ? 0.0 : min(shape.x, min(halfSize.x, halfSize.y));
            float faceRadius = max(radius - edge, 0.0);

            vec2 faceHalf = halfSize - edge - vec2(0.0, lip * 0.5);
            vec2 faceAt = place - vec2(0.0, lip * 0.5);
            float outer = box(place, halfSize, radius);
            float face = box(faceAt, faceHalf, faceRadius);
            float height = clamp(faceAt.y / faceHalf.y * 0.5 + 0.5, 0.0, 1.0);

            vec4 fill = mix(styles[style + 1], styles[style], height);
            float rim = smoothstep(-6.0, -2.0, face) * smoothstep(0.3, 1.0, height);
            float glow = clamp(0.5 - box(faceAt - vec2(0.0, faceHalf.y * 0.42), faceHalf * vec2(1.0, 0.42) - 9.0, faceRadius * 0.7) / pixel, 0.0, 1.0);
            fill.rgb += (fill.a - fill.rgb) * (max(gloss, 0.0) * rim + shine * glow * height);
            float recess = smoothstep(-14.0, 0.0, box(faceAt + vec2(0.0, 7.0), faceHalf, faceRadius));
            fill.rgb *= 1.0 + min(gloss, 0.0) * recess;

            vec4 colour = mix(styles[style + 2], styles[style + 3], clamp(0.5 - (outer + edge) / pixel, 0.0, 1.0));
            colour = mix(colour, fill, clamp(0.5 - face / pixel, 0.0, 1.0));
            float cover = clamp(0.5 - outer / pixel, 0.0, 1.0);
            float under = shadow > 0.0 ? 1.0 - smoothstep(-shadow, shadow, box(place + vec2(0.0, shadow * 0.4), halfSize, radius)) : 0.0;
            return colour * cover + vec4(0.03, 0.03, 0.09, 1.0) * under * 0.45 * (1.0 - cover);
        }

        void main()
        {
            float pixel = length(vec2(dFdx(place.x), dFdy(place.x)));
            int style = int(kind.x + 0.5) - 1;
            result = (style < 0 ? texture(atlas, place) : panel(style * 6, pixel)) * tint;
            if (kind.y > 0.5) result.rgb = vec3(dot(result.rgb, vec3(0.3, 0.59, 0.11)));
        }
        """;
}
