namespace Convoy.Game;

// Each piece has two tracks that play at the same time: the music, and a layer over it.
public sealed partial class XGame
{
    const float k_calm_volume = .98f;

    XSound? bgm_1;

    /// <summary>The calm music of the camp.</summary>
    public void StartPlayBgm()
    {
        XAudioLoader.LoadRes(XGameConsts.k_bgm_main_0, clip =>
        {
            XMusic.Play(clip, k_calm_volume, true);
            XMusic.SetRealtime(true);
        });
        StopPlayBgm();
        bgm_1 = XSound.PlayNoDestroy(XGameConsts.k_bgm_main_1, k_calm_volume, true);
    }

    /// <summary>Ends the layer.</summary>
    public void StopPlayBgm()
    {
        if (bgm_1 != null) bgm_1.ToDestroy();
    }
}
