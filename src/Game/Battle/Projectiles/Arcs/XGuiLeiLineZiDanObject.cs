namespace Convoy.Game;

/// <summary>The shell of a tank or a shell gun. It leaves the barrel level and drops onto its target.</summary>
public sealed class XGuiLeiLineZiDanObject : ArcProjectile
{
    const float k_landing_height = .03f;

    bool IsTankShell => sdata.id == XStaticIdS.k_tanke_zidan_id;

    public static XGuiLeiLineZiDanObject? Create(string zidan_id, in Shot shot)
    {
        var shell = Spawn<XGuiLeiLineZiDanObject>(zidan_id, shot.isGood, shot.from);
        if (shell != null) shell.Shoot(shot, shell.sdata.bullet_flying_speed);
        return shell;
    }

    /// <summary>A tank's shell flies past soldiers, but not through buildings.</summary>
    protected override void OnTriggerEnter(Collider other)
    {
        if (IsTankShell && Victim(other, [])?.sdata.type is XStaticEnum.k_obj_type_build or XStaticEnum.k_obj_type_collider) DestroyMySelf();
    }

    protected override void PaoWu(float height, float distance) =>
        g = 2 * (height - k_landing_height) / (bullet_flying_time * bullet_flying_time);

    protected override void Explode()
    {
        if (IsTankShell) XTankZiDan.Create(isGood, Node.Position, atk, atk_per, source);
        else XGuiLeiZiDan.Create(isGood, Node.Position, atk, atk_per, needExplode: true, XGameConsts.k_liudan_atk_effect, source);
    }
}
