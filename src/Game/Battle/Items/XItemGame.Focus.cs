namespace Convoy.Game;

// The two focus targets, of the soldiers and of the assault car. Each lasts for a time, or until the next one is set.
public sealed partial class XItemGame
{
    // Ids of the delayed calls that end them.
    int iT_jiHuo, iT_tuJiCarJiHuo;

    public void SetJiHuoTarget(XBaseObject target, float time)
    {
        ClearJiHuoTarget();
        XMainGame.instance.GameJiHuoObj = target;
        iT_jiHuo = XLater.Do(ClearJiHuoTarget, time);
    }

    public void ClearJiHuoTarget()
    {
        XMainGame.instance.GameJiHuoObj = null;
        XLater.Cancel(iT_jiHuo);
        iT_jiHuo = 0;
    }

    public void SetTuJiCarJiHuoTarget(XBaseObject target, float time)
    {
        if (XMapFinder.game.Alive() is not { } game || game.GetTuJiCar() == null) return;
        ClearTuJiCarJiHuoTarget();
        game.tuJiCarJiHuoObj = target;
        iT_tuJiCarJiHuo = XLater.Do(ClearTuJiCarJiHuoTarget, time);
    }

    public void ClearTuJiCarJiHuoTarget()
    {
        if (XMapFinder.game.Alive() is { } game) game.tuJiCarJiHuoObj = null;
        XLater.Cancel(iT_tuJiCarJiHuo);
        iT_tuJiCarJiHuo = 0;
    }
}
