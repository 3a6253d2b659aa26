namespace Convoy.Game;

/// <summary>
/// Chooses the scene's render resolution from three levels; a higher level is coarser. When the frame rate stays low for a few seconds
/// of play, the resolution drops. Each launch tries one level finer than the last.
/// </summary>
public sealed class XSetResolution : Component
{
    const string k_pref = "XSetResolution";

    static readonly int[] widthlv = [1080, 720, 540];

    static XSetResolution? self;
    static int savelv;

    /// <summary>The level of the first launch; below 0 is the finest.</summary>
    public static int default_lv = -1;

    /// <summary>Adapt to the frame rate.</summary>
    public static bool use_set = true;

    int curMainLv, curLv;

    const float f_UpdateInterval = .5f;
    const int fpsArrayLen = 8;

    /// <summary>Frame-rate thresholds: the one that is good enough, and the one below which it drops two levels at once.</summary>
    static readonly int[] FPS_lv = [45, 20];

    /// <summary>How many seconds each of the three frame-rate grades must last to take effect.</summary>
    static readonly float[] checkTimeLv = [3, 4, 6];

    readonly float[] fpsArray = new float[fpsArrayLen];
    int fpsIndex, i_Frames;
    double f_LastInterval, startCheckTime;
    bool onCheck;

    public static XSetResolution instance => self == null ? self = XInstance.getInstance<XSetResolution>(k_pref, true)! : self;

    public static void InitSet1080() => instance.Init();

    /// <summary>How much coarser the scene is than at the finest level.</summary>
    public float GetCurRateBy1080() => 1080f / widthlv[curLv];

    public void SetReso(int lv)
    {
        if (lv < 0 || lv >= widthlv.Length) return;
        float width = MathF.Min(Screen.Width, Screen.RenderWidth), height = width * Screen.Height / Screen.Width;
        Log.Info($"Screen.width   {width}");
        Log.Info($"Screen.height   {height}");
        Log.Info($"SetResolution lv:{lv}  {widthlv[lv]}  {(int)(height / width * widthlv[lv])}");
        Screen.RenderWidth = widthlv[lv];
        curMainLv = curLv = lv;
        Prefs.Set(k_pref, lv);
    }

    void Init()
    {
        savelv = Prefs.GetInt(k_pref, -1);
        Log.Info($"setreso savelv: {savelv}");
        default_lv = Math.Max(0, savelv >= 0 ? savelv - 1 : default_lv);
        Log.Info($"setreso default_lv: {default_lv}");
        if (default_lv >= widthlv.Length) return;
        var display = Device.Displays[0];
        if (widthlv[default_lv] < Math.Min(display.Width, display.Height)) SetReso(default_lv);
        curMainLv = default_lv;
    }

    protected override void Start()
    {
        Log.Info("SystemInfo");
        Log.Info($"{Device.Model}, {Environment.ProcessorCount} x {Device.ProcessorName}, {Device.GraphicsName}");
        var (nowWidth, nowHeight, nowRate) = Device.Displays[0];
        Log.Info($"currentResolution width:{nowWidth}  height:{nowHeight}  refreshRate:{nowRate}");
        Log.Info("Show All Resolutions");
        for (int i = 0; i < Device.Displays.Count; i++)
        {
            var (width, height, rate) = Device.Displays[i];
            Log.Info($"Reso:{i}  width:{width}  height:{height}  refreshRate:{rate}");
        }
    }

    public void StopCheck()
    {
        if (use_set) onCheck = false;
    }

    /// <summary>Starts watching the frame rate; call it when play begins.</summary>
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
        if (!Device.HasFocus) startCheckTime = Time.RealNow;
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
