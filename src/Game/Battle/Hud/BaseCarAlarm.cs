namespace Convoy.Game;

/// <summary>Warns while the base car is being hurt and shows its hit points: the camera is often far ahead of it.</summary>
public sealed class BaseCarAlarm : Component
{
    /// <summary>How long the warning stays after the last hit, and the shortest time between two sirens.</summary>
    const float k_shown_seconds = 3, k_siren_pause_seconds = 10;

    public Node warning;
    public Image health;

    int lastHp;
    double hideAt, nextSirenAt;

    protected override void Update()
    {
        if (XGame.instance.Alive() is not { isOverOrIng: false } game || game.baseCar.Alive() is not { } car)
        {
            (lastHp, hideAt, warning.Active) = (0, 0, false);
            return;
        }
        if (car.hp < lastHp) Raise();
        lastHp = car.hp;
        warning.Active = Time.Now < hideAt;
        if (warning.Active) health.Fill = (float)car.hp / car.TotalHp;
    }

    void Raise()
    {
        hideAt = Time.Now + k_shown_seconds;
        if (Time.Now < nextSirenAt) return;
        nextSirenAt = Time.Now + k_siren_pause_seconds;
        XSound.Play(XGameConsts.k_base_car_alarm);
    }
}
