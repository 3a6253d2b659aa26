using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// The camera over a battlefield: it keeps its distance to the point of the ground that it looks at, follows the player's
/// drags within limits, and flies where the battle sends it.
/// </summary>
public sealed class XCameraControl : Component
{
    const float mouseX_speed = .01f, mouseY_speed = .05f;
    const int k_reference_width = 1080;
    const string plane_name = "camera_plane";

    static readonly Vector2 k_none = new(float.NegativeInfinity);

    // Limits of the camera's own position.
    public float max_posZ = 97, min_posZ = -12, max_posX = 25, min_posX;

    /// <summary>The point that it looks at first.</summary>
    public float default_posx, default_posz;

    public bool isBanLimit, isBanMove;

    /// <summary>While it is dragged, it keeps this height instead of its own.</summary>
    public bool isBanHeight;
    public float newHeight;

    /// <summary>From the point that it looks at to the camera.</summary>
    Vector3 newpos;

    float cam_posY;
    Vector2 lastMousePos = k_none;

    // State of the camera's flight; drags are ignored until it is over.
    bool isEnd;
    Vector3 end_dir;
    float end_speed, move_dt, tiemr;

    /// <summary>All four limits at once, for a mode that borrows the camera and gives it back.</summary>
    [Live]
    public CameraLimits Limits
    {
        get => new(min_posX, max_posX, min_posZ, max_posZ);
        set => (min_posX, max_posX, min_posZ, max_posZ) = value;
    }

    protected override void Awake()
    {
        InitNewPos();
        SetPosToDefault();
    }

    protected override void Update()
    {
        if (isEnd || isBanMove) lastMousePos = k_none;              // a later press must not continue the interrupted drag
        else OnMove();
        if (isEnd) Fly();
    }

    /// <summary>The point of the ground that it looks at.</summary>
    public Vector3 GetPos() => Node.Position - newpos;

    /// <summary>Where the camera would be to look at the point.</summary>
    public Vector3 GerPos(float x, float y, float z) => ClampPos(new Vector3(x, y, z) + newpos);

    public void SetPos(float x, float y, float z)
    {
        EndOver();
        cam_posY = Node.Position.Y;
        Node.Position = GerPos(x, y, z);
    }

    public void SetPosToDefault() => SetPos(default_posx, 0, default_posz);

    public Vector3 ClampPos(Vector3 pos) =>
        isBanLimit ? pos : new Vector3(Math.Clamp(pos.X, min_posX, max_posX), pos.Y, Math.Clamp(pos.Z, min_posZ, max_posZ));

    /// <summary>Flies in a straight line until it looks at the point.</summary>
    /// <param name="time">Seconds of game time.</param>
    /// <param name="back">How far it stays behind, towards lower z.</param>
    public void MoveToPos(float time, float x, float y, float z, float back)
    {
        var goal = GerPos(x, y, z - back);
        if (time <= 0)
        {
            SetPos(x, y, z - back);
            return;
        }
        var delta = goal - Node.Position;
        (move_dt, tiemr, isEnd) = (time, 0, true);
        end_dir = delta.LengthSquared() > 0 ? Vector3.Normalize(delta) : Vector3.Zero;
        end_speed = new Vector3(delta.X, cam_posY - Node.Position.Y, delta.Z).Length() / time;
    }

    /// <summary>Ends a flight where the camera is.</summary>
    public void EndOver() => (isEnd, tiemr) = (false, 0);

    void Fly()
    {
        tiemr += Time.Delta;
        Node.Position += end_dir * (Time.Delta * end_speed);
        if (tiemr >= move_dt) EndOver();
    }

    void OnMove()
    {
        if (XTouch.GetMouseButtonDown(false)) lastMousePos = XTouch.GetMousePosition();
        else if (!XTouch.GetMouseButton(true)) lastMousePos = k_none;
        if (lastMousePos == k_none) return;

        var now = XTouch.GetMousePosition();
        var delta = (now - lastMousePos) * Math.Max(1, k_reference_width / (int)Screen.Width)
            * new Vector2(mouseX_speed, mouseY_speed) * Time.Scale;
        lastMousePos = now;
        var pos = Node.Position - Node.Right * delta.X - Node.Up * delta.Y;
        Node.Position = ClampPos(pos with { Y = isBanHeight ? newHeight : cam_posY });
    }

    void InitNewPos() => newpos = Node.Position - LookPoint();

    Vector3 LookPoint()
    {
        List<CastHit> hits = [];
        Casts.Line(new Ray(Node.Position, Node.Forward), hits);
        foreach (var hit in hits)
            if (hit.Collider.Node.Name.Contains(plane_name)) return hit.Point;
        return Vector3.Zero;
    }
}
