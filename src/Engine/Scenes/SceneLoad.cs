namespace Convoy.Engine;

/// <summary>One load of a scene. Set <see cref="Allowed"/> to false to hold it back at <see cref="Ready"/>.</summary>
public sealed class SceneLoad(string name) : IOperation
{
    /// <summary>Progress at which a load waits for <see cref="Allowed"/>.</summary>
    public const float Ready = .9f;

    public string Name => name;
    public bool Allowed { get; set; } = true;
    public float Progress { get; private set; }
    public bool Done { get; private set; }

    /// <summary>The scene is missing or could not be built; the old one stays loaded.</summary>
    public bool Failed { get; private set; }

    internal Node? Template { get; private set; }

    /// <summary>True once the scene can be switched.</summary>
    internal bool Advance()
    {
        if (Progress < Ready)
        {
            Template = Scenes.TemplateOf(name);
            Progress = Ready;
            return false;
        }
        return Allowed;
    }

    internal void Finish(bool loaded)
    {
        Failed = !loaded;
        Progress = 1;
        Done = true;
    }
}
