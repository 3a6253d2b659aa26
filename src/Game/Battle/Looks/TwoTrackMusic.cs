namespace Convoy.Game;

/// <summary>A piece of two looping tracks that play at the same time: the music, and a layer over it.</summary>
public sealed class TwoTrackMusic
{
    const float k_calm_volume = .98f, k_fight_volume = .95f;

    XSound? bgm_1;

    public void PlayCalm() => Play(XGameConsts.k_bgm_main_0, XGameConsts.k_bgm_main_1, k_calm_volume);

    public void PlayFight() => Play(XGameConsts.k_bgm_fight_0, XGameConsts.k_bgm_fight_1, k_fight_volume);

    /// <summary>Brings the layer back over the fight music, which has played on.</summary>
    public void PlayFightLayer() => PlayLayer(XGameConsts.k_bgm_fight_1, k_fight_volume);

    public void StopLayer()
    {
        if (bgm_1 != null) bgm_1.ToDestroy();
    }

    /// <summary>Loops a piece without a layer, at any game speed.</summary>
    public static void PlayMusic(string path, float volume) => XAudioLoader.LoadRes(path, clip =>
    {
        XMusic.Play(clip, volume, true);
        XMusic.SetRealtime(true);
    });

    void Play(string music, string layer, float volume)
    {
        PlayMusic(music, volume);
        PlayLayer(layer, volume);
    }

    void PlayLayer(string path, float volume)
    {
        StopLayer();
        bgm_1 = XSound.PlayNoDestroy(path, volume, true);
    }
}
