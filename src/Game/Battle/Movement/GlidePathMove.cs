using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// Carries an object along a designed path, with ramps for starting and braking. It sits on a clone of the path's template, below
/// a holder that places the path.
/// </summary>
public sealed class GlidePathMove : Component
{
    WayPath? path;
    Tween? pathStartStopTween;
    Action? onPathCompleteCB;
    Node? parent;
    Vector3 lastPos;
    float speedTimeScale = 1;

    /// <summary>The object is a child of the path instead of copying its pose.</summary>
    bool isSetChild;

    /// <summary>The object faces its direction of travel.</summary>
    bool setAhead;

    /// <summary>The end of the path is still to come.</summary>
    bool moveOnPath;

    /// <summary>The object follows the path in this frame.</summary>
    bool onMove;

    /// <summary>The object that is carried.</summary>
    [Live] public Node? transNeedPath { get; set; }

    public bool IsMoveOnPath => moveOnPath;
    public WayPath? MyPath => path;
    public Tween? MyPathTween => path.Alive()?.Tween;

    /// <summary>Puts the object at the start of the path. Null without an object or a path.</summary>
    /// <param name="position">Of the path, in the space of the object's parent; the same for the rotation.</param>
    /// <param name="runSpeedPer">Factor on the speed that the path was designed with.</param>
    public static GlidePathMove? Create(Node? moved, string? path_res, Vector3 position, Quaternion rotation, bool isSetChild = false,
        Action? onPathComplete = null, float runSpeedPer = 1, bool setAhead = false)
    {
        if (moved == null || string.IsNullOrEmpty(path_res) || XTools.Clone(path_res) is not { } clone) return null;
        if (clone.Get<WayPath>() is not { } route)
        {
            Log.Info("path_res has no GlidePath path_res:" + path_res);
            clone.Destroy();
            return null;
        }
        var holder = new Node(clone.Name + "PathParent");
        holder.SetParent(moved.Parent, keepWorldPose: false);
        (holder.LocalPosition, holder.LocalRotation) = (position, rotation);
        PutAtOrigin(clone, holder);
        clone.Name += "_pathmove";

        var mover = clone.Add<GlidePathMove>();
        mover.SetMoveOnPath(route, moved, isSetChild, onPathComplete, runSpeedPer);
        (mover.parent, mover.setAhead) = (holder, setAhead);
        return mover;
    }

    /// <summary>Like <see cref="Create"/>, but the path is destroyed at its end, after the callback.</summary>
    public static GlidePathMove? CreateOnce(Node? moved, string? path_res, Vector3 position, Quaternion rotation, bool isSetChild = false,
        Action? onPathComplete = null, float runSpeedPer = 1, bool setAhead = false)
    {
        var mover = Create(moved, path_res, position, rotation, isSetChild, null, runSpeedPer, setAhead);
        if (mover != null) mover.SetOnPathCompleteCB(() => mover.StopPathMove(0, onPathComplete));
        return mover;
    }

    /// <summary>The path runs at once, and its speed follows a ramp. Even a ramp of 0 seconds calls back only in the next frame.</summary>
    public void StartPathMove(float startup_time = 0, float speed_scale = 1, Action? onStartUpOver = null)
    {
        if (path == null) return;
        Ramp(path.Tween, speedTimeScale * speed_scale, startup_time, onStartUpOver);
        path.Play();
        onMove = true;
    }

    /// <summary>Without a brake time it calls back inside the call.</summary>
    public void PausePathMove(float brake_time = 0, Action? onBrakeOver = null)
    {
        if (path == null) return;
        StopPathStartStopTween();
        if (brake_time <= 0) Halt();
        else Ramp(path.Tween, 0, brake_time, Halt);

        void Halt()
        {
            onMove = false;
            path.Pause();
            onBrakeOver?.Invoke();
        }
    }

    /// <summary>Brakes, calls back, and destroys the path.</summary>
    public void StopPathMove(float stop_time = 0, Action? onStopOver = null) => PausePathMove(stop_time, () =>
    {
        onStopOver?.Invoke();
        onMove = false;
        DestroyPath();
    });

    /// <summary>Adds a callback for the end of the path, after those that are there.</summary>
    public void SetOnPathCompleteCB(Action? callback) => onPathCompleteCB += callback;

    public void SetPathTimeScale(float scale)
    {
        speedTimeScale = scale;
        if (path != null) path.Tween.Speed = scale;
    }

    public void SetPathduration(float duration)
    {
        if (path != null) path.Duration = duration;
    }

    protected override void Update()
    {
        if (!onMove) return;
        if (!isSetChild) SyncPosAndRot();
        if (setAhead) SetAhead();
    }

    protected override void OnDestroy() => StopPathStartStopTween();

    static void PutAtOrigin(Node child, Node parent)
    {
        child.SetParent(parent, keepWorldPose: false);
        (child.LocalPosition, child.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    void SetMoveOnPath(WayPath route, Node moved, bool asChild, Action? onPathComplete, float runSpeedPer)
    {
        (path, transNeedPath, isSetChild) = (route, moved, asChild);
        if (isSetChild) PutAtOrigin(moved, Node);
        else SyncPosAndRot();
        route.Tween.OnDone(OnPathComplete);
        onPathCompleteCB = onPathComplete;
        moveOnPath = true;
        SetPathTimeScale(runSpeedPer);
    }

    void SyncPosAndRot()
    {
        if (transNeedPath != null) (transNeedPath.Position, transNeedPath.Rotation) = (Node.Position, Node.Rotation);
    }

    void SetAhead()
    {
        if (transNeedPath == null) return;
        var position = transNeedPath.Position;
        if (lastPos != Vector3.Zero) transNeedPath.LookAlong((position - lastPos) with { Y = 0 });
        lastPos = position;
    }

    void Ramp(Tween route, float toSpeed, float seconds, Action? onOver)
    {
        StopPathStartStopTween();
        pathStartStopTween = Tween.Value(this, () => route.Speed, speed => route.Speed = speed, toSpeed, seconds).OnDone(() =>
        {
            pathStartStopTween = null;
            onOver?.Invoke();
        });
    }

    void StopPathStartStopTween()
    {
        pathStartStopTween?.Kill();
        pathStartStopTween = null;
    }

    void OnPathComplete()
    {
        if (!moveOnPath) return;
        if (!isSetChild) SyncPosAndRot();                           // a callback may stop the path before this frame's update
        onPathCompleteCB?.Invoke();
        onPathCompleteCB = null;
        moveOnPath = false;
    }

    void DestroyPath()
    {
        onPathCompleteCB = null;
        StopPathStartStopTween();
        path.Alive()?.Kill();
        (parent.Alive() ?? Node).Destroy();
        moveOnPath = false;
    }
}
