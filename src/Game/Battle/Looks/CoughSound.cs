namespace Convoy.Game;

/// <summary>One sound for all units that cough: of a single man, or of many.</summary>
public sealed class CoughSound
{
    XSound? kesouDan, kesouDuo;

    /// <summary>Units that cough now; never below 0. A sound that has ended starts again only when this is set.</summary>
    public int kesouCount
    {
        get;
        set
        {
            field = Math.Max(0, value);
            UpdateKesou();
        }
    }

    void UpdateKesou()
    {
        if (kesouCount == 1 && kesouDan != null || kesouCount > 1 && kesouDuo != null) return;
        kesouDan.Alive()?.ToDestroy();
        kesouDuo.Alive()?.ToDestroy();
        kesouDan = kesouCount == 1 ? XSound.Play(XGameConsts.k_kesou_onlyone) : null;
        kesouDuo = kesouCount > 1 ? XSound.Play(XGameConsts.k_kesou_more) : null;
    }
}
