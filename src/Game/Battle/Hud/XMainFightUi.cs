namespace Convoy.Game;

// TODO: placeholder.
/// <summary>What the player sees and uses in a battle of the campaign.</summary>
public sealed class XMainFightUi : XFightBaseUi
{
    /// <summary>None while the screen is closed.</summary>
    public static XMainFightUi? instance { get; private set; }

    /// <summary>Seconds in which the lobby has left, and the convoy is seen alone.</summary>
    const float k_look_around = 1.2f;

    /// <summary>Without a battle there is only the way back to a fresh camp.</summary>
    public static void Open()
    {
        if (XUIManager.Open<XMainFightUi>(XGameConsts.k_main_fight_ui) == null)
            XInstance.StartInvokeAfter(() => XMainGame.instance.ToMain(null, isCut: true, XMainUi.guanka), k_look_around, false);
    }
}
