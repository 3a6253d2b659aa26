using System.Numerics;

namespace Convoy.Game;

/// <summary>The camera over a flat map that lies in the x-y plane: dragged with one finger or the mouse, zoomed with two.</summary>
public sealed class XCameraControlTo2D : Component
{
    const int k_reference_width = 1080;

    public float mouseY_speed = .1f, mouseX_speed = .1f, scrollWheel_speed = 100, touch_speed = 30;

    // Limits of the camera's own position.
    public float max_posZ = 97, min_posZ = -12, max_posX = 25, min_posX, max_posY = 335, min_posY = -335;

    public bool isBanLimit, isBanMove, isStop;

    /// <summary>Null while nothing is being dragged.</summary>
    Vector2? lastMousePos;

    Vector3 clickcampos;
    bool istowtouch, isonetouch;
    float last_towtouchdis;

    /// <summary>A move of <see cref="MoveToPos"/> is under way.</summary>
    public bool isEaseMove { get; private set; }

    protected override void LateUpdate()
    {
        if (XLoadingMgr.Instance.isAnyLoadingOn() || XDialogMgr.Instance.isAnyDialogOn() || isStop || isEaseMove)
        {
            lastMousePos = null;
            return;
        }
        var touches = Pointer.Touches;
        if (touches.Count == 0)
        {
            istowtouch = isonetouch = false;
            OnMove();
        }
        else if (touches.Count == 2 && !isonetouch) Pinch(touches[0], touches[1]);
        else if (touches.Count > 1) istowtouch = true;
        else if (!istowtouch)
        {
            isonetouch |= touches[0].Phase == TouchPhase.Moved;
            OnMove();
        }
    }

    public Vector3 ClampPos(Vector3 pos) =>
        isBanLimit ? pos : Vector3.Clamp(pos, new Vector3(min_posX, min_posY, min_posZ), new Vector3(max_posX, max_posY, max_posZ));

    /// <summary>Glides to x and y and keeps its distance. Refused, without the callback, while the camera is held or moving.</summary>
    public void MoveToPos(float x, float y, float z, Action? cb, float seconds)
    {
        if (isStop || isBanMove || isEaseMove) return;
        isEaseMove = true;
        Tween.Move(Node, ClampPos(new Vector3(x, y, Node.Position.Z)), seconds).With(Ease.Linear).OnDone(() =>
        {
            isEaseMove = false;
            cb?.Invoke();
        });
    }

    /// <summary>Zooms by the mouse wheel's steps in this frame.</summary>
    public void OnDragView(float speed) => Node.Position = ClampPos(Node.Position + Node.Forward * (Pointer.Wheel * speed * Time.Scale));

    void OnMove()
    {
        if (isBanMove) return;
        var now = XTouch.GetMousePosition();
        if (XTouch.GetMouseButtonDown(true)) (lastMousePos, clickcampos) = (now, Node.Position);
        else if (!XTouch.GetMouseButton(true)) lastMousePos = null;
        if (lastMousePos is not { } last) return;

        var delta = (now - last) * Math.Max(1, k_reference_width / (int)Screen.Width) * new Vector2(mouseX_speed, mouseY_speed) * Time.Scale;
        lastMousePos = now;
        Node.Position = ClampPos((Node.Position - Node.Right * delta.X - Node.Up * delta.Y) with { Z = clickcampos.Z });
    }

    void Pinch(Touch first, Touch second)
    {
        float distance = Vector2.Distance(first.Position, second.Position);
        if (first.Phase == TouchPhase.Began || second.Phase == TouchPhase.Began) last_towtouchdis = distance;
        if (first.Phase != TouchPhase.Moved && second.Phase != TouchPhase.Moved) return;
        istowtouch = true;
        var pos = Node.Position + Node.Forward * (Time.Delta * (distance - last_towtouchdis) * touch_speed);
        Node.Position = pos with { Z = Math.Clamp(pos.Z, min_posZ, max_posZ) };
        last_towtouchdis = distance;
    }
}
