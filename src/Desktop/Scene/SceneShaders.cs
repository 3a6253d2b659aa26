/*
 * Holds GLSL sources as constant strings, which SceneView compiles in pairs of a vertex and a
 * fragment shader. The common heads come first in each concatenation because they carry the
 * #version line, which GLSL wants before any other statement; a text without a head has its own.
 * The outputs of a vertex shader must match the inputs of its partner by name and type, so change
 * both together. Mesh colours are squared before lighting and fog and rooted at the end, so the
 * values that reach the target are ready for display. Shadows go to a mask first, then solids,
 * outlines, sky and blended shapes to the picture, and a full-screen triangle brings that to the
 * window.
 */
namespace Convoy.Desktop;

/// <summary>
/// The shaders of the scene. Light is computed in linear values once for each face (flat), so that a pixel costs almost
/// nothing: this has to run on machines without a graphics card too.
/// </summary>
static partial class SceneShaders
{
    /// <summary>Uniforms available to every scene shader; set by <see cref="ViewProjection"/>.</summary>
    const string shared = """
        #version 330
        uniform mat4 toClip;
        uniform vec3 eye, sun, sunColour, sky, bounce, rim, fog;
        uniform vec2 fogReach;
        uniform vec4 lampPlaces[2], lampColours[2];
        uniform int lamps;

        float fogAt(float depth) { float f = clamp((depth - fogReach.x) * fogReach.y, 0., 1.); return f * (2. - f) * .94; }

        vec3 lampsAt(vec3 place, vec3 normal, float wrap)
        {
            vec3 sum = vec3(0);
            for (int i = 0; i < lamps; i++)
            {
                vec3 way = lampPlaces[i].xyz - place;
                float far = length(way), left = max(0., 1. - far * lampPlaces[i].w);
                sum += lampColours[i].rgb * left * left * max(0., (dot(way, normal) / max(far, .01) + wrap) / (1. + wrap));
            }
            return sum;
        }

        """;

    /// <summary>
    /// The head of the vertex shaders that draw meshes. The three rows form an affine transform
    /// with the shift in w: with rowX = (2, 0, 0, 5), the point (1, 0, 0) gets the world x 2 * 1 +
    /// 5 = 7. Turned leaves out the shift but keeps the scale, here 2, so PartVertex normalizes its
    /// result and OutlineVertex divides by the length of rowX. The location numbers are a contract
    /// with the code that binds the vertex buffers. StaticParts writes alpha 255 into the colours
    /// it has already resolved, so that accent and cloth are not applied again here.
    /// </summary>
    const string part = shared + """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 normal;            // w: brightness of the vertex
        layout(location = 2) in vec4 colour;            // a: colour slot
        layout(location = 3) in vec4 hull;
        layout(location = 4) in vec4 rowX;
        layout(location = 5) in vec4 rowY;
        layout(location = 6) in vec4 rowZ;
        layout(location = 7) in vec4 accent;
        layout(location = 8) in vec4 cloth;
        layout(location = 9) in vec4 tint;
        layout(location = 10) in vec4 edge;             // a: hit flash

        vec3 toWorld(vec3 p) { return vec3(dot(rowX, vec4(p, 1)), dot(rowY, vec4(p, 1)), dot(rowZ, vec4(p, 1))); }
        vec3 turned(vec3 n) { return vec3(dot(rowX.xyz, n), dot(rowY.xyz, n), dot(rowZ.xyz, n)); }

        """;

    /// <summary>
    /// The colour slot picks the paint: up to .2 accent, up to .6 cloth, above that the mesh's own
    /// colour; StaticParts' slot 96 is 96 / 255 = .38, so cloth. Slots between .7 and .9 shine:
    /// they ignore light and shade. The tone curve scales all channels by one factor, so the
    /// brightest, 1, becomes 1 - exp(-1.3) = .73 and none reaches 1; the floor of .001 prevents a
    /// division by zero. Being flat, lit comes from one corner of the triangle, by OpenGL's default
    /// the last, while shade and depth are interpolated. Shade falls to .78 at the ground.
    /// </summary>
    public const string PartVertex = part + """
        flat out vec4 lit;
        out float shade, depth;

        void main()
        {
            vec3 w = toWorld(position), n = normalize(turned(normal.xyz));
            gl_Position = toClip * vec4(w, 1);

            vec4 side = colour.a > .2 ? cloth : accent;
            vec3 a = mix(colour.rgb, side.rgb, colour.a > .6 ? 0. : side.a) * tint.rgb;
            a *= a;
            float up = n.y * .5 + .5;
            float against = 1. - max(dot(n, normalize(eye - w)), 0.);
            vec3 light = mix(bounce, sky, up) + sunColour * max(dot(n, sun), 0.) + lampsAt(w, n, .25);
            vec3 c = a * light + rim * against * against * against * up * (.25 + a);
            bool shines = colour.a > .7 && colour.a < .9;
            if (shines) c = a * 2.2;
            float most = max(max(c.r, c.g), max(c.b, .001));
            c *= (1. - exp(most * -1.3)) / most;        // bright faces keep their colour
            c = mix(c, vec3(1., .92, .8), edge.a * .75);
            lit = vec4(c, tint.a);
            shade = shines ? 1. : normal.w * mix(.78, 1., clamp(w.y * 1.4, 0., 1.));
            depth = gl_Position.w;
        }
        """;

    /// <summary>Fog is computed per pixel, as on the ground: a long face such as a river has to fade with the land beside it.</summary>
    public const string PartFragment = shared + """
        flat in vec4 lit;
        in float shade, depth;
        out vec4 pixel;
        void main() { pixel = vec4(sqrt(mix(lit.rgb * shade * shade, fog, fogAt(depth))), 1) * lit.a; }
        """;

    /// <summary>Inverted-hull outline: the same mesh, slightly larger, with only its back faces drawn.</summary>
    public const string OutlineVertex = part + """
        uniform float width;                            // of the outline, as a fraction of the view's height
        uniform vec2 widthLimits;                       // in the world
        flat out vec3 line;

        void main()
        {
            vec3 w = toWorld(position);
            float depth = (toClip * vec4(w, 1)).w, size = max(length(rowX.xyz), .001);
            vec3 outwards = turned(hull.xyz) * 2.016 / size;
            w += outwards * clamp(depth * width, widthLimits.x, widthLimits.y);
            w += normalize(w - eye) * .03;                  // a little farther, so that no line breaks through a flush neighbour
            gl_Position = toClip * vec4(w, 1);
            float f = fogAt(gl_Position.w);
            line = sqrt(mix(edge.rgb * edge.rgb, fog, f));
        }
        """;

    /// <summary>
    /// Writes the colour as it comes, without a root: OutlineVertex has already squared it, mixed
    /// in the fog and taken the root, and a second root would make the lines too pale. Fog is
    /// therefore constant within each triangle of the outline. The vertex shader multiplies the
    /// width by the depth, which cancels the perspective and keeps lines equally thick on the
    /// screen until widthLimits stops them. SceneView gives that width from the picture's height:
    /// at 800 pixels 2.4 / 800 = .003, at 1200 the minimum of .0022.
    /// </summary>
    public const string OutlineFragment = """
        #version 330
        flat in vec3 line;
        out vec4 pixel;
        void main() { pixel = vec4(line, 1); }
        """;

    /// <summary>Planar shadows: projects every mesh onto the ground along the sun's direction.</summary>
    public const string ShadowVertex = part + """
        void main()
        {
            vec3 w = toWorld(position);
            w.xz -= sun.xz / max(sun.y, .2) * max(w.y, 0.);
            w.y = 0.;
            gl_Position = toClip * vec4(w, 1);
        }
        """;

    /// <summary>
    /// Marks each covered pixel of the mask, which DrawShadows has cleared to 0. Blending is off
    /// there, so where shadows overlap the value stays 1 and the ground gets no darker patches.
    /// ShadowVertex has moved the points: with the sun at (.6, .8, 0), a corner 4 units up lands .6
    /// / .8 * 4 = 3 units further along negative x. Its divisor is at least .2, so a low sun cannot
    /// stretch shadows without limit, and corners below the ground are lifted to it without a
    /// shift.
    /// </summary>
    public const string ShadowFragment = """
        #version 330
        out vec4 pixel;
        void main() { pixel = vec4(1); }
        """;

    /// <summary>A full-screen triangle.</summary>
    public const string FullVertex = """
        #version 330
        out vec2 at;
        void main()
        {
            at = vec2(gl_VertexID == 1 ? 2. : 0., gl_VertexID == 2 ? 2. : 0.);
            gl_Position = vec4(at * 2. - 1., .99999, 1);
        }
        """;

    /// <summary>Billboards; a vertex attribute selects the shape.</summary>
    public const string SpriteVertex = shared + """
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec4 within;            // x and y from -1 to 1, look, glow
        layout(location = 2) in vec4 colour;
        out vec2 at;
        flat out vec4 tone;
        flat out vec2 kind;
        void main()
        {
            gl_Position = toClip * vec4(position, 1);
            at = within.xy;
            kind = within.zw;
            float f = fogAt(gl_Position.w);
            tone = vec4(mix(colour.rgb, sqrt(fog), f * (1. - kind.y)), colour.a * (1. - f * kind.y));
        }
        """;

    /// <summary>The inputs from <see cref="SpriteVertex"/>, and an anti-aliased edge from a signed distance.</summary>
    const string shapeFragmentHead = """
        #version 330
        in vec2 at;
        flat in vec4 tone;
        flat in vec2 kind;
        out vec4 pixel;

        float edge(float inside) { return clamp(inside / max(fwidth(inside), .001) + .5, 0., 1.); }

        """;

    /// <summary>
    /// Kind.x selects the look, compared halfway between whole numbers so that rounding cannot
    /// change the choice. Kind.y is the glow: the output is premultiplied, so at 1 its alpha is 0
    /// and the colour is added to what lies behind, while at 0 it covers it. This needs the
    /// AlphaPremultiply blending that SceneView sets. The corners of the square have r = 1.41,
    /// hence the max before pow, whose result is undefined for a negative base. In the star, .95493
    /// is 3 / pi, so a full turn gives six periods and six points, with a radius from .42 between
    /// them to 1 at the tips.
    /// </summary>
    public const string SpriteFragment = shapeFragmentHead + """
        void main()
        {
            float r = length(at), a;
            vec3 c = tone.rgb;
            if (kind.x < 2.5) a = pow(max(0., 1. - r), 1.4);                            // soft
            else if (kind.x < 3.5)                                                      // flame: a drop with a bright heart
            {
                float y = at.y * .5 + .5, wide = sqrt(max(y, 0.)) * (1. - y) * 2.2;
                a = edge(wide - abs(at.x));
                c = mix(c, vec3(1., .95, .7), edge(wide * .5 - .1 - abs(at.x) - y * .12) * .8);
            }
            else if (kind.x < 4.5)                                                      // spark
            {
                float inside = 1. - abs(at.y) - abs(at.x) * 1.02;
                a = edge(inside);
                c = mix(mix(c * c * .8, mix(c, vec3(1), edge(inside - .62)), edge(inside - .25)), c, kind.y);
            }
            else if (kind.x < 5.5)                                                      // star
            {
                float ray = abs(fract(atan(at.y, at.x) * .95493 + .25) - .5) * 2.;
                float inside = mix(.42, 1., ray * ray) - r;
                a = edge(inside);
                c = mix(c * c * .8, c, max(edge(inside - .13), kind.y));
                c = mix(c, vec3(1), edge(mix(.12, .5, ray * ray) - r));
            }
            else if (kind.x < 6.5) a = edge(.96 - r) * smoothstep(.55, .95, r);         // ring
            else if (kind.x < 8.5)                                                      // border, bubble: a line around a faint area
                a = edge(1. - r) * max(edge(r - .975), .08 + .3 * pow(r, 6.));
            else                                                                        // puff: lit from above, like the models
            {
                a = clamp((1. - r) * 9., 0., 1.);
                float fromLight = length(at - vec2(-.16, .26)), heat = max(c.r - c.b - .2, 0.);
                c *= mix(vec3(.8, .8, .87) + vec3(.2, -.25, 0) * heat, vec3(1), clamp((.92 - fromLight) * 9., 0., 1.));
                c = min(c + vec3(.3, .36, .26) * heat * clamp((.55 - fromLight) * 9., 0., 1.), 1.);     // fire has a hot core
            }
            a *= tone.a;
            if (a <= .004) discard;
            pixel = vec4(c * a, a * (1. - kind.y));
        }
        """;

    /// <summary>Lines and areas, after <see cref="SpriteVertex"/>. Their textures are computed: x runs along a line, y across it.</summary>
    public const string FlatFragment = shapeFragmentHead + """
        void main()
        {
            float a = edge(1. - abs(at.y));
            vec3 c = tone.rgb;
            if (kind.x > 2.5)                                                           // border: a line that fades out to the left
                a = edge(at.y + .07) * max(edge(.17 - at.y), .6 * (1. - at.y) * (1. - at.y));      // .07 covers dashes on the same edge
            else if (kind.x > 1.5)                                                      // white arrows on the colour, between dark rims
            {
                c = mix(c, vec3(1), edge(.19 - abs(fract(at.x + abs(at.y) * .42) - .5)) * .9);
                c = mix(c, vec3(.1, .125, .22), edge(abs(at.y) - .7));
            }
            else if (kind.x > .5) a *= edge(.3 - abs(fract(at.x) - .5));                // dashes
            pixel = vec4(c, 1) * a * tone.a;
        }
        """;

    /// <summary>Edge anti-aliasing: blends along high-contrast edges.</summary>
    public const string SmoothFragment = """
        #version 330
        uniform sampler2D scene;
        uniform vec2 pixelSize;
        in vec2 at;
        out vec4 pixel;

        float bright(vec3 c) { return dot(c, vec3(.3, .59, .11)); }
        vec3 look(vec2 way) { return texture(scene, at + way).rgb; }

        void main()
        {
            vec3 c = look(vec2(0));
            vec2 half_ = pixelSize * .5;
            float nw = bright(look(vec2(-half_.x, half_.y))), ne = bright(look(half_));
            float sw = bright(look(-half_)), se = bright(look(vec2(half_.x, -half_.y)));
            float low = min(min(nw, ne), min(sw, se)), high = max(max(nw, ne), max(sw, se));
            vec2 along = vec2(sw + se - nw - ne, nw + sw - ne - se);
            along = clamp(along / (min(abs(along.x), abs(along.y)) + .03), -4., 4.) * pixelSize;
            vec3 near = (look(along * .1667) + look(along * -.1667)) * .5, wide = near * .5 + (look(along * .5) + look(along * -.5)) * .25;
            float mean = bright(wide);
            pixel = vec4(high - low < .05 + high * .06 ? c : mean < low || mean > high ? near : wide, 1);
        }
        """;

    /// <summary>Scales the finished scene to the window's size.</summary>
    public const string PresentFragment = """
        #version 330
        uniform sampler2D scene;
        in vec2 at;
        out vec4 pixel;
        void main() { pixel = texture(scene, at); }
        """;
}
