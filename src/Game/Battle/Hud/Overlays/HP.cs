using System.Numerics;

namespace Convoy.Game;

/// <summary>The hit-point bar of a unit: green for the player's side and red for the enemy's. A unit at full health shows no bar.</summary>
public sealed class HP : UnitOverlay
{
    /// <summary>The bars of the player's side and of the enemy's.</summary>
    public Image hp, hp2;

    public Text? hpnum;

    Vector3 initScale;

    public static HP Create() => Create<HP>(XGameConsts.k_hp_slider_ui);

    protected override void Awake()
    {
        initScale = Node.LocalScale;
        base.Awake();
    }

    public void ShowHp(int cur, int max, float x, float y, float z, bool isGood)
    {
        if (this == null) return;
        bool wounded = cur < max;
        (isGood ? hp : hp2).Fill = (float)cur / max;
        Node.Active = wounded;
        hp.Node.Active = wounded && isGood;
        hp2.Node.Active = wounded && !isGood;
        if (!wounded) return;
        Place(Node, x, y, z);
        if (Node.LocalScale != initScale) Node.LocalScale = initScale;
    }
}
