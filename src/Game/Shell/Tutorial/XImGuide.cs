namespace Convoy.Game;

/// <summary>What the game adds to the tutorial engine.</summary>
public static partial class XImGuide
{
    /// <summary>Without a tutorial, what it would open is open from the start.</summary>
    public static void Init()
    {
        if (XStaticIdS.guide_id_default > 0) return;
        foreach (string name in XGameConsts.k_turn_on_guide_over_save_s) XTurnOn.instance.TurnOn(name, true);
    }
}
