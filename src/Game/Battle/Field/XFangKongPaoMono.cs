namespace Convoy.Game;

/// <summary>The parts of an anti-aircraft gun's model.</summary>
public sealed class XFangKongPaoMono : Component
{
    /// <summary>The mount, which turns left and right.</summary>
    public Node dizuo;

    /// <summary>The barrels on the mount, which pitch.</summary>
    public Node pao;

    /// <summary>The muzzles.</summary>
    public Node[] paokou = [];
}
