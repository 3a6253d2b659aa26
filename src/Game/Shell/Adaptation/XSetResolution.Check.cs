namespace Convoy.Game;

public sealed partial class XSetResolution
{
    const float f_UpdateInterval = .5f;
    const int fpsArrayLen = 8;

    /// <summary>Frames a second at which all is well, and below which it takes two levels at once.</summary>
    static readonly int[] FPS_lv = [45, 20];

    /// <summary>Seconds after which each of the three grades counts.</summary>
    static readonly float[] checkTimeLv = [3, 4, 6];

    readonly float[] fpsArray = new float[fpsArrayLen];
    int fpsIndex, i_Frames;
    double f_LastInterval, startCheckTime;
    bool onCheck;

    public void StopCheck()
    {
        if (use_set) onCheck = false;
    }

    /// <summary>The game is played from here on.</summary>
    public void StartCheck()
    {
        if (!use_set) return;
        if (curMainLv != curLv) SetReso(curMainLv);
        startCheckTime = Time.RealNow;
        onCheck = true;
    }

    protected override void Update()
    {
        if (!onCheck) return;
        Sample();
        float average = 0;
        foreach (float fps in fpsArray) average += fps / fpsArrayLen;
        int grade = average >= FPS_lv[0] ? 0 : average >= FPS_lv[1] ? 1 : 2;
        if (Time.RealNow - startCheckTime <= checkTimeLv[grade]) return;
        if (grade > 0 && curLv < widthlv.Length - 1)
        {
            Log.Info($"checklv:{grade}");
            Log.Info($"curlv:{curLv}");
            SetReso(Math.Min(widthlv.Length - 1, curLv + grade));
        }
        StartCheck();
    }

    void Sample()
    {
        i_Frames++;
        double since = Time.RealNow - f_LastInterval;
        if (since <= f_UpdateInterval) return;
        fpsArray[fpsIndex] = (float)(i_Frames / since);
        fpsIndex = (fpsIndex + 1) % fpsArrayLen;
        i_Frames = 0;
        f_LastInterval = Time.RealNow;
    }
}
