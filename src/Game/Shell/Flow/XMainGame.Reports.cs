namespace Convoy.Game;

// What the analytics may be told now and then. Times are seconds of real time.
public sealed partial class XMainGame
{
    const float k_online_every = 60, k_fps_every = 180;

    double startCheckTime, fpsStartLogTime;

    /// <summary>Adverts may be offered twice in a row.</summary>
    public bool IsNeedTwiceAD => XTurnOn.instance.IsOn(XGameConsts.k_turn_on_twice_guanggao) && XSdkHelper.UseBPack;

    public void StartCheckLogTotalOnlineTime() => startCheckTime = Time.RealNow;
    public void StartLogFPS() => fpsStartLogTime = Time.RealNow;

    /// <summary>Reports the time played, once a minute.</summary>
    public void UpdateCheckLogTotalOnlineTime()
    {
        if (Time.RealNow - startCheckTime <= k_online_every) return;
        XPlayerController.actionLogOnlineTime();
        StartCheckLogTotalOnlineTime();
    }

    /// <summary>Reports the frame rate and the machine, every three minutes.</summary>
    public void UpdateLogFPS()
    {
        if (FPS == null || Time.RealNow - fpsStartLogTime <= k_fps_every || XDataMgr.instance.playerChapter is not { } at) return;
        var (width, height, rate) = Device.Displays[0];
        XSdkHelper.Log_fps(at.chapter, at.stage, at.section.ToString(), "", FPS.Fps, "", Device.ProcessorName, Device.GraphicsName,
            $"{width} x {height} @ {rate}Hz", (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20), 0, 0, 0);
        StartLogFPS();
    }
}
