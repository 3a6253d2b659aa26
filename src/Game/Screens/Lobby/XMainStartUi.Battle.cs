namespace Convoy.Game;

// Starting the battle.
public sealed partial class XMainStartUi
{
    /// <summary>A delay, so that whatever the start opens is visible before the tab slides out.</summary>
    const float k_hide_after = .01f;

    static bool IsZaijuIn => Data.player_shangzhen_zaiju_s.Count > 0;

    /// <summary>A vehicle of the line-up needs petrol. The order is taken once.</summary>
    void OnClickStart()
    {
        if (isStarted) return;
        if (IsZaijuIn && XPlayerController.actionQiyou(-XShuZhi.k_qiyou_use, isSave: true, isForce: true) != 0)
            XNewTipsUi.Tip(XLanguage.GetText(XGameTexts.k_lack_qiyou));
        else PlayGame();
    }

    /// <summary>Starts the battle of the current section, without checking the petrol.</summary>
    public void PlayGame()
    {
        if (isStarted) return;
        isStarted = true;
        Node.GetOrAdd<UiGroup>().CatchesPointer = false;            // nothing may open over the battle while the tab slides out
        if (isInitShowUi) this.Later(() => xMainAni.ShowAni(false, Close), k_hide_after);
        else
        {
            isInitShowUi = true;
            Close();
        }
        CloseFlyAwrad();
        if (XMainUi.self != null) XMainUi.self.HideAndClose();
        if (XGame.instance != null) XGame.instance.RealStart();
        XMainFightUi.Open();
        XSound.Play(XGameConsts.k_start_game);
    }
}
