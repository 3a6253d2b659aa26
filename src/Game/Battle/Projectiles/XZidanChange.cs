using System.Numerics;

namespace Convoy.Game;

/// <summary>Stretches a bullet's box back over the last two frames of its flight, so that it cannot skip a thin collider.</summary>
public sealed class XZidanChange : Component
{
    /// <summary>The boxes of the latest shot, left behind while the debug switch is on.</summary>
    static readonly List<Node> debug_zidan_path_list = [];

    BoxCollider myCollider;

    /// <summary>The box's length in the template.</summary>
    float i_default_height;

    Vector3 i_last_pos, i_last_last_pos;
    float maxDis;

    protected override void Awake()
    {
        myCollider = Node.Need<BoxCollider>();
        i_default_height = myCollider.Size.Z;
    }

    /// <summary>Starts a new flight where the bullet is.</summary>
    public void Reset()
    {
        i_last_pos = i_last_last_pos = Node.Position;
        maxDis = 0;
        SetLength(i_default_height);
        ClearDebugPath();
    }

    /// <summary>Called by the bullet after each move.</summary>
    public void Stretch()
    {
        maxDis = MathF.Max(maxDis, Vector3.Distance(Node.Position, i_last_last_pos));
        SetLength(MathF.Max(i_default_height, maxDis));
        (i_last_last_pos, i_last_pos) = (i_last_pos, Node.Position);
        if (XGameDebug.instance.is_show_zidan_path) LeaveDebugBox();
        else ClearDebugPath();
    }

    static void ClearDebugPath()
    {
        foreach (var box in debug_zidan_path_list) box.Alive()?.Destroy();
        debug_zidan_path_list.Clear();
    }

    void SetLength(float length)
    {
        myCollider.Size = myCollider.Size with { Z = length };
        myCollider.Center = myCollider.Center with { Z = (i_default_height - length) / 2 };
    }

    void LeaveDebugBox()
    {
        var copy = new Node("debug_zidan_path") { Position = Node.Position, Rotation = Node.Rotation };
        var box = copy.Add<BoxCollider>();
        (box.IsTrigger, box.Size, box.Center) = (true, myCollider.Size, myCollider.Center);
        debug_zidan_path_list.Add(copy);
    }
}
