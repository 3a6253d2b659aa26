/*
 * Holds the GLSL sources that UiPainter compiles into three programs. They share the vertex
 * shader, and each fragment shader is the common head followed by its own main, so a plain
 * triangle doesn't pay for the panel computation. The outputs of Vertex must match the inputs in
 * head by name and type.
 */
namespace Convoy.Desktop;

/// <summary>
/// The UI shaders. A panel is computed per pixel from its style: it is sharp at every size and rotation, and its parts never shine
/// through one another while it fades.
/// </summary>
static class UiShaders
{
    /// <summary>
    /// The style number arrives as a float made from a byte, so 0.5 is added before it is cut to an
    /// integer. It counts from 0 here, since the choice of program already tells a panel from a
    /// picture.
    /// </summary>
    public const string Vertex = """
        #version 330
        layout(location = 0) in vec2 at;
        layout(location = 1) in vec4 placeAndHalf;
        layout(location = 2) in vec4 tintIn;
        layout(location = 3) in vec2 kind;
        uniform vec2 window;
        out vec2 place;
        out vec4 tint;
        flat out vec2 halfSize;
        flat out int style;
        flat out float grey;

        void main()
        {
            place = placeAndHalf.xy;
            halfSize = placeAndHalf.zw;
            tint = tintIn;
            style = int(kind.x + 0.5);
            grey = kind.y;
            gl_Position = vec4(at.x / window.x * 2.0 - 1.0, 1.0 - at.y / window.y * 2.0, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// GLSL wants the version line first, so head has to lead each source. The grey weights add up
    /// to 1, so white stays white, and pure red becomes 0.3; alpha is kept.
    /// </summary>
    const string head = """
        #version 330
        in vec2 place;
        in vec4 tint;
        flat in vec2 halfSize;
        flat in int style;
        flat in float grey;
        out vec4 result;

        vec4 shown(vec4 colour)
        {
            return grey > 0.5 ? vec4(vec3(dot(colour.rgb, vec3(0.3, 0.59, 0.11))), colour.a) : colour;
        }

        """;

    /// <summary>
    /// The tint is written as it comes, so it must already be multiplied by its alpha.
    /// </summary>
    public const string Plain = head + "void main() { result = shown(tint); }";

    public const string Picture = head + """
        uniform sampler2D atlas;
        void main() { result = shown(texture(atlas, place) * tint); }
        """;

    /// <summary>
    /// Style 2 starts at row 12. Cover is one half on the outline and runs from 1 to 0 across one
    /// pixel, which smooths the edge. A positive gloss lightens the upper rim, while a negative one
    /// darkens towards the face's edge. The shadow lies 0.4 of its size lower and fades out at its
    /// full size: a shadow of 10 reaches 14 below the panel and 6 above, so the triangles must
    /// extend that far or it is cut off.
    /// </summary>
    public const string Panel = head + """
        uniform vec4 styles[360];

        // Distance to the edge of a rounded box, below 0 inside.
        float box(vec2 at, vec2 reach, float radius)
        {
            vec2 q = abs(at) - reach + radius;
            return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - radius;
        }

        vec4 panel(int row, float pixel)
        {
            vec4 shape = styles[row + 4], light = styles[row + 5];
            float edge = shape.y > 0.0 ? max(1.0, floor(shape.y / pixel + 0.55)) * pixel : 0.0;
            float lip = shape.z, shadow = shape.w, gloss = light.x, shine = light.y;
            float radius = light.z * place.y > 0.0 ? 0.0 : min(shape.x, min(halfSize.x, halfSize.y));
            float faceRadius = max(radius - edge, 0.0);

            vec2 faceHalf = halfSize - edge - vec2(0.0, lip * 0.5);
            vec2 faceAt = place - vec2(0.0, lip * 0.5);
            float outer = box(place, halfSize, radius);
            float face = box(faceAt, faceHalf, faceRadius);
            float height = clamp(faceAt.y / faceHalf.y * 0.5 + 0.5, 0.0, 1.0);

            vec4 fill = mix(styles[row + 1], styles[row], height);
            float rim = smoothstep(-6.0, -2.0, face) * smoothstep(0.3, 1.0, height);
            float glow = clamp(
                0.5 - box(faceAt - vec2(0.0, faceHalf.y * 0.42), faceHalf * vec2(1.0, 0.42) - 9.0, faceRadius * 0.7) / pixel, 0.0, 1.0);
            fill.rgb += (fill.a - fill.rgb) * (max(gloss, 0.0) * rim + shine * glow * height);
            float recess = smoothstep(-14.0, 0.0, box(faceAt + vec2(0.0, 7.0), faceHalf, faceRadius));
            fill.rgb *= 1.0 + min(gloss, 0.0) * recess;

            vec4 colour = mix(styles[row + 2], styles[row + 3], clamp(0.5 - (outer + edge) / pixel, 0.0, 1.0));
            colour = mix(colour, fill, clamp(0.5 - face / pixel, 0.0, 1.0));
            float cover = clamp(0.5 - outer / pixel, 0.0, 1.0);
            float under = shadow > 0.0 ? 1.0 - smoothstep(-shadow, shadow, box(place + vec2(0.0, shadow * 0.4), halfSize, radius)) : 0.0;
            return colour * cover + vec4(0.03, 0.03, 0.09, 1.0) * under * 0.45 * (1.0 - cover);
        }

        void main()
        {
            result = shown(panel(style * 6, length(vec2(dFdx(place.x), dFdy(place.x)))) * tint);
        }
        """;
}
