namespace Convoy.Desktop;

/// <summary>Sky and ground.</summary>
static partial class SceneShaders
{
    /// <summary>Sky, sun and two ridges of mountains at the horizon: all that is too far away to move.</summary>
    public const string SkyFragment = shared + """
        uniform vec3 zenith, forward, right, up, disc;
        in vec2 at;
        out vec4 pixel;

        float hash(float n, float row) { return fract(sin(n * 12.9898 + row * 78.233) * 43758.5453); }

        /// The highest of the nearest peaks here, and whether it shows its sunny side.
        vec2 ridge(float around, float peaks, float row)
        {
            float x = around * peaks, n = floor(x);
            vec2 best = vec2(0);
            for (float i = -1.; i <= 1.; i++)
            {
                float k = mod(n + i, peaks), middle = n + i + .5 + (hash(k, row) - .5) * .5;
                float high = .45 + hash(k, row + 7.) * .55 - abs(x - middle) * .8;
                if (high > best.x) best = vec2(high, step(x, middle));
            }
            return best;
        }

        void main()
        {
            vec3 way = normalize(forward + right * (at.x * 2. - 1.) + up * (at.y * 2. - 1.));
            float around = atan(way.x, way.z) * .1591549 + .5, high = way.y, near = max(dot(way, disc), 0.);
            float rise = clamp(high * 2.1, 0., 1.);
            vec3 c = mix(fog, zenith, rise * (2. - rise));
            c += sunColour * (pow(near, 24.) * .12 + pow(near, 220.) * .2);
            c = mix(c, sunColour / max(sunColour.r, 1.) + .3, smoothstep(.99925, .99945, near));

            float soft = fwidth(high) + .0004, haze = clamp(1. - high * 13., 0., 1.);
            vec2 far = ridge(around, 64., 1.), close = ridge(around, 44., 2.);
            vec3 stone = mix(zenith, fog, .5) * (.78 + far.y * .11);
            c = mix(c, mix(stone, fog, haze), clamp((far.x * .115 - high) / soft, 0., 1.));
            stone = mix(zenith, fog, .34) * (.66 + close.y * .14);
            c = mix(c, mix(stone, fog, haze), clamp((close.x * .08 - high) / soft, 0., 1.));
            pixel = vec4(sqrt(c), 1);
        }
        """;

    /// <summary>Two triangles that reach to the horizon on all sides.</summary>
    public const string GroundVertex = shared + """
        out vec2 place;
        out float depth;
        const vec2 corners[6] = vec2[6](vec2(-1, -1), vec2(1, 1), vec2(1, -1), vec2(-1, -1), vec2(-1, 1), vec2(1, 1));
        void main()
        {
            place = eye.xz + corners[gl_VertexID] * 400.;
            gl_Position = toClip * vec4(place.x, 0, place.y, 1);
            depth = gl_Position.w;
        }
        """;

    /// <summary>
    /// The map holds distances and tones, not colours: edges drawn from them stay sharp however near the camera is. r: distance into
    /// the soil, g: tone, b: prints, a: burns and craters.
    /// </summary>
    public const string GroundFragment = shared + """
        uniform sampler2D map, detail, mask;
        uniform vec4 area;                              // minimum x and z, 1 / size
        uniform vec2 pixelSize, maskPixel;
        uniform vec3 grass, grassDark, border, soil, soilDark, shadow, daylight;
        in vec2 place;
        in float depth;
        out vec4 pixel;

        float over(float value, float limit, float soft) { return clamp((value - limit) / soft + .5, 0., 1.); }

        /// Four bilinear samples average sixteen pixels, which softens the shadows.
        float shaded(vec2 at)
        {
            return (texture(mask, at - maskPixel).r + texture(mask, at + maskPixel).r
                + texture(mask, at + maskPixel * vec2(-1, 1)).r + texture(mask, at + maskPixel * vec2(1, -1)).r) * .25;
        }

        void main()
        {
            vec4 m = texture(map, (place - area.xy) * area.zw);
            vec2 marks = texture(detail, place * .16).rg;
            float s = (m.r - .5) * 2.4, soft = max(fwidth(s) * 1.2, .024), toneSoft = max(fwidth(m.g) * 1.2, .02);

            vec3 green = mix(grassDark, grass, .5 * over(m.g, .42, toneSoft) + .5 * over(m.g, .56, toneSoft));
            green = mix(green, grassDark * .93, marks.r * .55);
            green = mix(green, grassDark * .82, over(s, -.16, soft));           // the grass hangs over its edge
            vec3 brown = mix(soilDark, soil, .35 + .35 * over(m.g, .40, toneSoft) + .3 * over(m.g, .57, toneSoft));
            brown = mix(brown, border, 1. - over(s, .34, soft));
            brown = mix(brown, soilDark * .8, max(over(m.b, .5, max(fwidth(m.b) * 1.5, .12)) * .5, marks.g * .5));
            vec3 c = mix(green, brown, over(s, 0., soft)) * (.35 + max(m.a, .5) * 1.3);
            float burnSoft = max(fwidth(m.a) * 1.2, .008);                      // scorched earth in two tones: rust, then soot
            c = mix(c, soilDark * vec3(.8, .68, .6), (1. - over(m.a, .455, burnSoft)) * .85);
            c = mix(c, soilDark * vec3(.55, .45, .42), (1. - over(m.a, .32, burnSoft)) * .85);

            float f = fogAt(depth), dark = shaded(gl_FragCoord.xy * pixelSize);
            vec3 lit = c * c * (daylight * mix(vec3(1), shadow * shadow, dark) + lampsAt(vec3(place.x, 0, place.y), vec3(0, 1, 0), .5));
            pixel = vec4(sqrt(mix(lit, fog, f)), 1);
        }
        """;
}
