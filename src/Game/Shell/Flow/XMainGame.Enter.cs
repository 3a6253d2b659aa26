namespace Convoy.Game;

// What the player finds when he comes in.
public sealed partial class XMainGame
{
    /// <summary>Gives music and sounds the player's settings.</summary>
    public void SetSound()
    {
        bool sound = XSettingSave.GetSoundPlay();
        XMusic.ban = XSettingSave.GetBGMPlay() ? 0 : 1;
        XSound.isOn = sound;
        XSound.PauseAllSound(!sound);
        XSettingSave.SetSoundPlay(sound);
    }

    /// <summary>The loading screen has gone: begins the tutorial, or offers to go on with an interrupted battle.</summary>
    public void OnEnter()
    {
        XGuide.instance.Start();
        if (XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_1_guide) || XTurnOn.instance.IsOn(XGameConsts.k_turn_on_section_2_guide)) PlayGame();
        else if (X4XController.On4XPve) XContinueGameUi.Open(false, PlayGame, GiveUpRegion);
        else if (XDataMgr.instance.playerChapter is { stage_attacking: not 0 } campaign)
        {
            int section = campaign.section;
            XContinueGameUi.Open(true, PlayGame, () => GiveUpStage(section));
        }
        isEnter = true;
    }

    static void PlayGame()
    {
        if (XMainStartUi.instance != null) XMainStartUi.instance.PlayGame();
    }

    /// <summary>Back to the first section; from a later one the battlefield has to change too.</summary>
    void GiveUpStage(int section)
    {
        XChapterController.actionResetSection();
        if (section >= 2) ToMain(null, true, XMainUi.guanka);
    }

    /// <summary>The troops go home, and the campaign's battlefield comes back.</summary>
    void GiveUpRegion()
    {
        foreach (var (id, count) in XDataMgr.instance.x4x!.x4x_pve_bings) X4XController.actionAddFreeBing(id, count);
        X4XController.actionResetPveData(true);
        ToMain(null, true, XMainUi.guanka);
    }
}
