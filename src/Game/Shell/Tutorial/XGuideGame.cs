namespace Convoy.Game;

// TODO: placeholder.
/// <summary>The scripted tutorial inside the first battles.</summary>
public sealed class XGuideGame
{
    public static XGuideGame instance { get; private set; } = new();

    /// <summary>Closes the soft hints.</summary>
    public void CloseRuan() { }

    /// <summary>Each frame of a chapter battle's scene.</summary>
    public void Update() { }

    /// <summary>A section has begun.</summary>
    public void CheckGuideGameStart() { }
}
