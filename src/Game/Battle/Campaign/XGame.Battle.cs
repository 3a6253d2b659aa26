namespace Convoy.Game;

public sealed partial class XGame
{
    /// <summary>The player starts the stage: the convoy breaks camp.</summary>
    public void RealStart() => HideOutlook();
}
