/*
 * Shows up to four debuff icons over a unit: ShowHpDebuff sets which are visible and ShowHp where
 * they float, independently of each other.
 */
namespace Convoy.Game;

/// <summary>The icons of the debuffs on a unit.</summary>
public sealed class DebuffBingUi : UnitOverlay
{
    /// <summary>Blinded, weakened, slowed, exposed.</summary>
    public Node debuff_zhimang, debuff_xuruo, debuff_chihuan, debuff_kangxing;

    public static DebuffBingUi Create() => Create<DebuffBingUi>(XGameConsts.k_debuff_slider_ui);

    protected override void Awake()
    {
        base.Awake();
        // Hides all four icons until the first report.
        ShowHpDebuff(false, false, false, false);
    }

    /// <summary>
    /// Only moves the widget to a world point; no hit points are involved.
    /// </summary>
    public void ShowHp(float x, float y, float z) => Place(Node, x, y, z);

    public void ShowHpDebuff(bool blind, bool weak, bool slow, bool exposed)
    {
        debuff_zhimang.Active = blind;
        debuff_xuruo.Active = weak;
        debuff_chihuan.Active = slow;
        debuff_kangxing.Active = exposed;
    }
}
