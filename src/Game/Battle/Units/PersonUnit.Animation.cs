using System.Numerics;
using static Convoy.Game.XGameConsts;

namespace Convoy.Game;

public abstract partial class PersonUnit
{
    /// <summary>The run animation is playing.</summary>
    bool isRunIng;

    /// <summary>Moves the unit while it enters the field; null when it does not.</summary>
    protected Tween? jump;

    /// <summary>The speed at which the run animation matches the ground.</summary>
    public float runSpeedPer => GetRunSpeed() / (sdata.move_ani_move_dis / sdata.move_ani_time);

    /// <summary>The speed at which the reload animation lasts as long as the reload.</summary>
    public float reloadSpeedPer => sdata.reload_ani_time / sdata_loading_time;

    protected virtual string DeathAnimation => dead_com_ani_name[Device.Random.Next(dead_com_ani_name.Length)];

    public void AnimIdle() => Fade(k_anim_name_person_idle);
    public void AnimLookAt() => Fade(k_anim_name_person_lookat);
    public void AnimShoot() => Play(k_anim_name_person_shoot, atkSpeedPer);
    public void AnimReload() => Fade(k_anim_name_person_reload, reloadSpeedPer);
    public void AnimShiheng() => Fade(k_anim_name_person_shiheng);
    public void AnimKesou() => Fade(k_anim_name_person_kesou);

    /// <summary>Paralysis has no animation: its effect replaces the model.</summary>
    public void AnimMabi() { }

    /// <summary>Puts the unit on the ground at its full size.</summary>
    public void CancelAnimJump()
    {
        jump?.Kill();
        jump = null;
        (Node.LocalPosition, Node.LocalScale) = (Node.LocalPosition with { Y = 0 }, Vector3.One);
    }

    /// <summary>Runs the callback after that many seconds, unless the unit has died by then.</summary>
    protected void LaterIfAlive(Action? cb, float seconds) => this.Later(() =>
    {
        if (!IsDead()) cb?.Invoke();
    }, seconds);

    protected void Play(string state, float speed = 1)
    {
        (anim.Speed, isRunIng) = (speed, false);
        anim.Play(state);
    }

    protected void Fade(string state, float speed = 1)
    {
        (anim.Speed, isRunIng) = (speed, false);
        anim.CrossFade(state);
    }

    void UpdateRun()
    {
        if (!IsMoving)
        {
            if (isRunIng) AnimIdle();
            return;
        }
        if (IsCanRun()) SetRunSpeed(sdata_move_speed);
        if (!isRunIng) Fade(k_anim_name_person_run);
        (anim.Speed, isRunIng) = (runSpeedPer, true);
    }

    void ShowDeath()
    {
        if (is_long_dead)
        {
            var blast = long_dead_v3 - Node.Position;
            mn.modelBoom.v3ExplosionPosition = blast with { Y = mn.modelBoom.v3ExplosionPosition.Y - Node.Position.Y };
            mn.modelBoom.Explode();
            return;
        }
        Fade(DeathAnimation);
        XSoundSLimit.instance.Play(k_tiji_dead[Device.Random.Next(k_tiji_dead.Length)]);
    }
}
