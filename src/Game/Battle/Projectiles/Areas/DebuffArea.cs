namespace Convoy.Game;

/// <summary>An area that stays for a while and renews a debuff in every frame on those who are inside.</summary>
public abstract class DebuffArea : Projectile
{
    readonly List<XBaseObject> hitS = [];

    protected abstract string Debuff { get; }

    protected abstract bool Affects(XBaseObject unit);

    protected sealed override void ZidanReset() => hitS.Clear();

    protected sealed override void Fly()
    {
        if (!IsFirstFrame && IsTimeUp)
        {
            DestroyMySelf();
            return;
        }
        for (int i = 0; i < hitS.Count; i++)
            if (hitS[i].IsAlive()) hitS[i].AddDebuff(Debuff, 0, 0);
    }

    protected sealed override void OnTriggerEnter(Collider other)
    {
        if (Victim(other, []) is { } unit && Affects(unit)) hitS.Add(unit);
    }

    protected sealed override void OnTriggerExit(Collider other)
    {
        if (Victim(other, []) is { } unit) hitS.Remove(unit);
    }
}
