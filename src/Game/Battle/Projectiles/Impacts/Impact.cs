using System.Numerics;

namespace Convoy.Game;

/// <summary>Shared code for explosions: effect, sound, camera shake, and who is credited with the blast.</summary>
static class Impact
{
    /// <summary>The missile and the air strike also hit the player's own units, unless he is being helped.</summary>
    public static bool AreItemsNeutral => !XTurnOn.instance.IsOn(XGameConsts.k_turn_on_need_help);

    /// <summary>Shows a pooled effect at a point.</summary>
    public static void Show(string effect, Vector3 at)
    {
        if (XTools.ClonePoolEff(effect) is { } shown) shown.Position = at;
    }

    public static void Explode(Vector3 at, string effect = XGameConsts.k_liudan_atk_effect, string sound = XGameConsts.k_bobm_liudan)
    {
        Show(effect, at);
        XSound.Play(sound);
    }

    public static void Shake(Node cause) => XGameCameraShake.ShowPosShack(cause, XGameConsts.small_shake_dt, XGameConsts.small_shake_power);

    /// <summary>A bonus of the zombie mode's week as a fraction; 0 in other battles.</summary>
    public static float ZombieBonus(string entry) => XZombieController.GetEntryValueZombieGame(entry, 0) / 100;

    /// <summary>The shooter under the id of a unit or an item. An item has neither a unit kind nor a unit behind it.</summary>
    public static Shooter Named(string fromObjId, in Shooter shooter) =>
        XStaticMgr.instance.GetSattributeTabl(fromObjId) is { } row
            ? shooter with { fromObjId = fromObjId, fromObjType = row.type }
            : shooter with { fromObjId = fromObjId, fromObjType = -1, fromObj = null };

    /// <summary>The same for a unit that may be null, which stands for the player at level 1.</summary>
    public static Shooter Named(string fromObjId, XBaseObject? fromObj) =>
        Named(fromObjId, fromObj == null ? new Shooter(fromObjId, true, 1, -1, null) : Shooter.Of(fromObj));
}
