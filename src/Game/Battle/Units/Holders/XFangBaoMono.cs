namespace Convoy.Game;

/// <summary>The parts of the riot guard's model.</summary>
public sealed class XFangBaoMono : WusaShieldMono
{
    /// <summary>His shield while it holds, and what is left of it.</summary>
    public Node Shield, Shield_broke;
}
