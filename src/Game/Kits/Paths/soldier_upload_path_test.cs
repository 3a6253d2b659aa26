using System.Numerics;

namespace Convoy.Game;

/// <summary>A bench for authoring paths: soldiers run along them, and each press of the pointer starts them again.</summary>
public sealed class soldier_upload_path_test : Component
{
    // Paired by index.
    public WayPath?[] paths = [];
    public Node?[] test_soldiers = [];

    protected override void Start()
    {
        foreach (var soldier in test_soldiers) soldier.Alive()?.GetBelow<Animator>()?.Play("run");
    }

    protected override void Update()
    {
        for (int i = 0; i < paths.Length; i++)
        {
            if (paths[i].Alive() is not { } path) continue;
            if (Pointer.Pressed)
            {
                if (path.Node.Parent != null) path.Node.Parent.LocalRotation = Quaternion.Identity;
                path.Restart();
            }
            if (i < test_soldiers.Length && test_soldiers[i].Alive() is { } soldier)
                (soldier.Position, soldier.Rotation) = (path.Node.Position, path.Node.Rotation);
        }
    }
}
