namespace Convoy.Bench;

/// <summary>One soldier of twelve objects comes and goes: what each reinforcement costs.</summary>
sealed class CloneSoldiers : IMeasuredRun
{
    Node template = null!;

    public void Prepare()
    {
        template = Node.NewTemplate("soldier");
        template.Add<CharacterCapsule>();
        var body = new Node("body", template);
        body.Add<Animator>();
        for (int i = 0; i < 10; i++)
        {
            var part = new Node($"part{i}", body);
            part.Add<SolidModel>();
        }
    }

    public void Step() => Node.Clone(template, null).DestroyNow();
}
