/*
 * Adds up frame time and calls the subclass's Heal each time the interval is reached, until Close
 * has run or the battle is over.
 */
namespace Convoy.Game;

/// <summary>Heals at a steady beat while the battle runs.</summary>
public abstract class HealTicker(float intervalSeconds) : Component
{
    float cur_timer;

    public bool isstop { get; private set; }

    public virtual void Close()
    {
        isstop = true;
        Node.Destroy();
    }

    protected override void Update()
    {
        if (isstop || XBaseObject.BattleIsOver || (cur_timer += Time.Delta) < intervalSeconds) return;
        cur_timer = 0;
        Heal();
    }

    protected abstract void Heal();
}
