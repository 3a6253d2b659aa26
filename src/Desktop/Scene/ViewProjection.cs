using System.Numerics;

namespace Convoy.Desktop;

/// <summary>The view of one frame: the camera's matrices, what it can see, and the light that all shaders share.</summary>
sealed class ViewProjection
{
    const int lampCount = 2;

    readonly Vector4[] lampPlaces = new Vector4[lampCount], lampColours = new Vector4[lampCount];
    Matrix4x4 toView;
    Vector2 reach, shift, widening;
    float near, far;
    int lamps;

    public Light Light;
    public Matrix4x4 ToClip { get; private set; }
    public Vector3 Position { get; private set; }
    public Vector3 Forward { get; private set; }
    public Vector3 Right { get; private set; }
    public Vector3 Up { get; private set; }
    public Vector2 Reach => reach;
    public int Layer { get; private set; }

    /// <summary>Direction to the centre of the view, at a depth of 1.</summary>
    public Vector3 Middle => Forward + Right * shift.X + Up * shift.Y;

    /// <summary>False for a camera with a backdrop: it shows no ground, shadows or sky.</summary>
    public bool SeesGround { get; private set; }

    public bool Draws(Component component) => component.Node.Layer == Layer;

    public void Look(Camera camera)
    {
        (Layer, SeesGround) = (camera.Node.Layer, camera.Backdrop is null);
        toView = camera.ToView;
        reach = camera.Reach;
        shift = 2 * camera.LensShift * reach;
        var farthest = reach + Vector2.Abs(shift);
        widening = Vector2.SquareRoot(Vector2.One + farthest * farthest);
        (near, far) = (camera.Near, camera.Far);
        Position = camera.Node.Position;
        (Forward, Right, Up) = (camera.Node.Forward, camera.Node.Right, camera.Node.Up);
        // View-space z becomes w unchanged: this converts our left-handed world to OpenGL's clip space.
        ToClip = toView * new Matrix4x4(
            1 / reach.X, 0, 0, 0,
            0, 1 / reach.Y, 0, 0,
            -shift.X / reach.X, -shift.Y / reach.Y, (far + near) / (far - near), 1,
            0, 0, -2 * far * near / (far - near), 0);
        Light = Lighting.Now;
        TakeLamps();
    }

    /// <summary>Depth in front of the camera.</summary>
    public float Depth(Vector3 point) => Vector3.Dot(point - Position, Forward);

    /// <summary>Frustum test: the sphere may be partly visible.</summary>
    public bool Sees(Vector3 middle, float radius)
    {
        var at = Vector3.Transform(middle, toView);
        return at.Z + radius > near && at.Z - radius < far
            && MathF.Abs(at.X - at.Z * shift.X) < at.Z * reach.X + radius * widening.X
            && MathF.Abs(at.Y - at.Z * shift.Y) < at.Z * reach.Y + radius * widening.Y;
    }

    /// <summary>Sets the shared uniforms on the program in use.</summary>
    public void SetUniforms(GpuProgram program)
    {
        program.Set("toClip", ToClip);
        program.Set("eye", Position);
        program.Set("sun", Light.Sun);
        program.Set("sunColour", Light.SunColour);
        program.Set("sky", Light.Sky);
        program.Set("bounce", Light.Bounce);
        program.Set("rim", Light.Rim);
        program.Set("fog", Light.Fog);
        program.Set("fogReach", new Vector2(Light.FogFrom, 1 / MathF.Max(Light.FogTo - Light.FogFrom, .01f)));
        program.Set("lamps", lamps);
        program.Set("lampPlaces", lampPlaces);
        program.Set("lampColours", lampColours);
    }

    /// <summary>Selects the lamps that contribute most to this view.</summary>
    void TakeLamps()
    {
        Array.Clear(lampPlaces);
        Array.Clear(lampColours);
        Span<float> best = stackalloc float[lampCount];
        foreach (var lamp in Lamp.Shown)
        {
            var place = lamp.Node.Position;
            float power = lamp.Power;
            if (power <= 0 || !Draws(lamp) || !Sees(place, lamp.Range)) continue;
            float weight = power * lamp.Range / MathF.Max(Vector3.Distance(place, Position), 1);
            int at = weight > best[0] ? 0 : weight > best[1] ? 1 : -1;
            if (at < 0) continue;
            if (at == 0) (best[1], lampPlaces[1], lampColours[1]) = (best[0], lampPlaces[0], lampColours[0]);
            best[at] = weight;
            lampPlaces[at] = new Vector4(place, 1 / MathF.Max(lamp.Range, .01f));
            lampColours[at] = new Vector4(Light.Linear(lamp.Colour) * power, 0);
        }
        lamps = best[1] > 0 ? 2 : best[0] > 0 ? 1 : 0;
    }
}
