using System.Globalization;

namespace Convoy.Game;

/// <summary>Switches for a developer who looks into a battle. Nothing in the game sets them.</summary>
public sealed class XGameDebug : Component
{
    static XGameDebug? self;

    /// <summary>When not empty, only units with this id shoot.</summary>
    public string only_can_shoot_obj_id = "";

    /// <summary>Only the player's units shoot.</summary>
    public bool only_can_shoot_is_good;

    /// <summary>Projectiles leave a trail of their colliders.</summary>
    public bool is_show_zidan_path;

    /// <summary>Nobody takes damage.</summary>
    public bool is_wudi;

    /// <summary>Buildings send a soldier only while no enemy soldier lives.</summary>
    public bool is_only_one_enemy;

    public bool is_car_no_move;

    /// <summary>The section's timer is held.</summary>
    public bool is_no_time;

    /// <summary>The perk that <see cref="AddRouGe"/> gives.</summary>
    public string? rouge_id;

    public static XGameDebug instance => self == null ? self = XInstance.getInstance<XGameDebug>("XGameDebug", true)! : self;

    public bool MayShoot(XBaseObject unit) =>
        (unit.isGood || !only_can_shoot_is_good) && (only_can_shoot_obj_id == "" || unit.sdata.id == only_can_shoot_obj_id);

    public void AddRouGe()
    {
        bool isNumber = int.TryParse(rouge_id, CultureInfo.InvariantCulture, out int id);
        if (isNumber) BattleController.Current.Alive()?.rouGe.AddRouGe(id, true);
        XNewTipsUi.Tip(isNumber ? "已添加" : "请输入数字");
    }
}
