namespace Convoy.Bench;

/// <summary>One soldier comes and goes: what each reinforcement costs.</summary>
public sealed class CloneSoldiers : IMeasuredRun
{
    Node template = null!;

    public void Prepare() => template = Resources.Template("prefabs/Soldiers/bu_blue")!;

    public void Step() => Node.Clone(template, null).DestroyNow();
}
