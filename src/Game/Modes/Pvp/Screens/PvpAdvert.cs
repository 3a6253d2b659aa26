namespace Convoy.Game;

/// <summary>The rewarded adverts of a match.</summary>
static class PvpAdvert
{
    /// <summary>Switches the button off, and on again only if the advert gives no reward.</summary>
    public static void Show(Button button, string position, string positionType, Action onReward)
    {
        button.Interactable = false;
        XSdkHelper.GuangGaoReward(onReward, position, positionType, fail_cb: SwitchOn, load_fail_cb: SwitchOn);

        void SwitchOn() => button.Alive()?.Interactable = true;
    }
}
