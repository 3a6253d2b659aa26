namespace Convoy.Game;

/// <summary>An <see cref="Award"/> ready to be shown.</summary>
public sealed class XShowAward
{
    public string name = "";
    public int num;

    /// <summary>The path of the picture.</summary>
    public string spStr = "";
}
