namespace Convoy.Game;

/// <summary>
/// Runs the tutorial: a chain of guides from data/Jsons/Guide3s.json, each a list of talks, clicks, pauses and commands.
/// Only the guide is saved, not the step, so a restart repeats the guide from its first step.
/// A guide that the player has left behind, has fulfilled already or can't fulfil is passed over.
/// </summary>
public sealed class XGuide
{
    const string k_pp_guide_id = "guide_id", k_pp_guide_cond_finish_s = "guide_cond_finish_s";

    /// <summary>A movie step of more seconds than this blocks input until another movie step ends the block.</summary>
    const float k_lasting_movie = 3600;

    /// <summary>Seconds of real time for which a click step may wait for a widget that can't be pressed.</summary>
    const float k_max_unreachable = 3;

    readonly Dictionary<string, Action<string, string>> on_command_s = [];
    readonly Dictionary<string, Func<string, bool>> on_where_s = [];
    readonly Dictionary<string, Node> clickKeyTransS = [], clickShowTransS = [];

    /// <summary>Results of <see cref="LookupName"/>: a waiting step asks for its condition in every frame.</summary>
    readonly Dictionary<string, string> lookupNames = [];

    List<int> guide_cond_finish_s = [];

    /// <summary>The guide whose closing steps run, or 0.</summary>
    int pre_id;

    int idx;
    bool isDebug;

    /// <summary>For how long the widget of the running click step has been out of reach.</summary>
    float unreachableSeconds;

    /// <summary>The list around that widget. It is switched off meanwhile, or the player could scroll the widget out of reach.</summary>
    ScrollView? heldList;

    /// <summary>The input block of movie steps, and its scheduled end.</summary>
    XLoadingUiBase? loading;
    Routine? iT_loading;

    public static XGuide instance { get; private set; } = new();

    /// <summary>The guide whose main steps run or come next; 0 or less is the end of the tutorial.</summary>
    public int guide_id { get; private set; }

    /// <summary>A step has started and not yet ended.</summary>
    public bool isStart { get; private set; }

    /// <summary>What the running click step waits for; empty at all other times.</summary>
    public string curClickKey { get; private set; } = "";

    /// <summary>The running conditional guide. No such guide is ever started, so it stays 0.</summary>
    public int guide_cond_id { get; }

    SGuide3? Script => is_guide() ? XStaticMgr.instance.GetGuide(pre_id > 0 ? pre_id : guide_id) : null;

    List<SGuide3.SGuideBase?>? Steps => pre_id > 0 ? Script?.ends : Script?.datas;

    public bool is_guide() => pre_id > 0 || guide_id > 0;

    /// <summary>Loads the player's tutorial progress.</summary>
    /// <param name="isDebug">Colours the frame of click steps.</param>
    public void Init(bool isDebug)
    {
        this.isDebug = isDebug;
        guide_id = XSave.instance.GetInt(k_pp_guide_id, XStaticIdS.guide_id_default);
        guide_cond_finish_s = XSave.instance.GetList<int>(k_pp_guide_cond_finish_s) ?? [];
        XStaticMgr.instance.Guide3CondsAfterLoad(guide_cond_finish_s);
        Save();
    }

    /// <summary>Called in each frame of the campaign's scene.</summary>
    public void Update()
    {
        WatchAwaitedWidget();
        Start();
        CheckCondS();
    }

    /// <summary>Begins the current step if its condition holds, or passes over a guide that does not fit the player.</summary>
    public void Start()
    {
        while (Script is { skip: not "" } behind && CheckWhere(behind.skip)) PassOver();
        if (isStart || Steps is not { } steps || idx >= steps.Count || steps[idx] is not { } step) return;
        if (step.skip != "" && CheckWhere(step.skip)) CurGuideOver();
        else if (CheckWhere(step)) RunOrPassOver(step);
    }

    /// <summary>What a guide needs is checked only when its first step is due: the player may earn it on the way there.</summary>
    void RunOrPassOver(SGuide3.SGuideBase step)
    {
        if (pre_id > 0 || idx > 0 || CheckWhere(Script!.needs)) Run(step);
        else
        {
            PassOver();
            Start();
        }
    }

    /// <summary>Ends the current step and tries the next one.</summary>
    public void CurGuideOver()
    {
        if (Steps is not { } steps) return;
        if (++idx >= steps.Count)
        {
            idx = 0;
            if (pre_id > 0) pre_id = 0;
            else NextGuide(XStaticMgr.instance.GetGuide(guide_id)!);
        }
        isStart = false;
        Start();
    }

    /// <summary>Ends the guide at once. Its remaining commands still run, so the switches end up as if it had been played.</summary>
    void PassOver()
    {
        var script = Script!;
        var rest = pre_id > 0 ? script.ends.Skip(idx) : script.datas.Skip(idx).Concat(script.ends);
        if (isStart && XNewHandTalkUi.self != null) XNewHandTalkUi.self.Node.DestroyNow();
        if (curClickKey != "") EndClick();
        XInstance.StopInvokeAfter(iT_loading);
        EndBlock();
        foreach (var command in rest.OfType<SGuideCommand>()) RunCommand(command);
        if (pre_id == 0) NextGuide(script);
        (pre_id, idx, isStart) = (0, 0, false);
    }

    /// <summary>A click step refuses all other input, so it must not wait for a missing, hidden, covered or disabled widget.</summary>
    void WatchAwaitedWidget()
    {
        if (curClickKey == "") return;
        var widget = getClickKeyTrans(curClickKey);
        if (widget != null && widget.GetAbove<ScrollView>() is { Enabled: true } list) (heldList, list.Enabled) = (list, false);
        unreachableSeconds = widget != null && UiLocator.CanPress(widget) ? 0 : unreachableSeconds + Time.RealDelta;
        if (unreachableSeconds < k_max_unreachable) return;
        Log.Warning($"Guide {Script!.id} is passed over: \"{curClickKey}\" can't be pressed.");
        PassOver();
    }

    /// <summary>The position is saved before the closing steps run, so a restart never repeats those.</summary>
    void NextGuide(SGuide3 finished)
    {
        if (finished.ends.Count > 0) pre_id = guide_id;
        guide_id = finished.next_id;
        XSdkHelper.Log_guide(guide_id, XStaticMgr.instance.GetGuide(guide_id)?.desc ?? "");
        XSdkHelper.Log_pass_id(guide_id);
        Save();
    }

    void Save()
    {
        Log.Warning("XGuide Save.");
        XSave.instance.SetInt(k_pp_guide_id, guide_id);
        XSave.instance.SetList(k_pp_guide_cond_finish_s, guide_cond_finish_s);
    }

    // The four kinds of step.

    void Run(SGuide3.SGuideBase step)
    {
        isStart = true;
        switch (step)
        {
            case SGuideText talk:
                XNewHandTalkUi.Open(talk.icon, talk.name, [.. talk.texts], CurGuideOver, XNewHandTalkUi.k_dir_default, true);
                break;
            case SGuideClick click:
                (curClickKey, unreachableSeconds) = (click.key, 0);
                XTouch.RegCheckBan(CheckBan);
                XTouch.RegClickNotify(ClickNotify);
                XGuideUi.Open(click, isDebug);
                break;
            case SGuideMovie movie:
                RunMovie(movie);
                break;
            case SGuideCommand command:
                RunCommand(command);
                CurGuideOver();
                break;
        }
    }

    void RunCommand(SGuideCommand command)
    {
        if (on_command_s.TryGetValue(command.cmd, out var handler)) handler(command.cmd, command.param);
        else Log.Error("unkown guide command : " + command.cmd);
    }

    void RunMovie(SGuideMovie movie)
    {
        XInstance.StopInvokeAfter(iT_loading);
        if (movie.time <= 0)
        {
            EndMovie();
            return;
        }
        if (loading is null)
        {
            loading = XLoadingUiAlpha.Open(0, false);
            loading.flag = pre_id > 0 ? $"XGuide.Movie.{pre_id}.end.{idx}" : $"XGuide.Movie.{guide_id}.{idx}";
            XLoadingMgr.Instance.OnLoadingOff(loading, isOnlyNum: true);
        }
        if (movie.time > k_lasting_movie) CurGuideOver();
        else iT_loading = XInstance.StartInvokeAfter(EndMovie, movie.time, movie.is_realtime != 0);     // survives a scene load
    }

    void EndMovie()
    {
        EndBlock();
        CurGuideOver();
    }

    void EndBlock()
    {
        loading?.Close();
        (loading, iT_loading) = (null, null);
    }

    /// <summary>True for every object but the widget that the click step waits for.</summary>
    public bool CheckBan(Node? go) => go == null || go != getClickKeyTrans(curClickKey);

    /// <summary>A click on the awaited widget ends the click step. The widget's own action has run by then.</summary>
    public void ClickNotify(Node go, ETouchType kind)
    {
        if (kind != ETouchType.click || CheckBan(go)) return;
        EndClick();
        CurGuideOver();
    }

    void EndClick()
    {
        if (heldList != null) heldList.Enabled = true;
        (curClickKey, heldList) = ("", null);
        XGuideUi.Close();
        XTouch.UnRegCheckBan(CheckBan);
        XTouch.UnRegClickNotify(ClickNotify);
    }

    // Commands and conditions. The game registers its own in XImGuide.

    /// <param name="handler">Receives the command and its parameter.</param>
    public void RegCommand(string cmd, Action<string, string> handler) => on_command_s[cmd] = handler;

    /// <param name="predicate">Receives the step's whole condition string, numbers included.</param>
    public void RegWhere(string where, Func<string, bool> predicate) => on_where_s[where] = predicate;

    public bool CheckWhere(SGuide3.SGuideBase step) => CheckWhere(step.where);

    public bool CheckWhere(string where)
    {
        if (where == "") return true;
        if (on_where_s.TryGetValue(where, out var predicate)) return predicate(where);
        if (!lookupNames.TryGetValue(where, out string? name)) lookupNames[where] = name = LookupName(where);
        if (on_where_s.TryGetValue(name, out predicate)) return predicate(where);
        Log.Error("unkown guide where : " + where);
        return false;
    }

    /// <summary>A condition without its numbers: 章节抵达 for 1_2_1|章节抵达, and 级的主界面 for 3级的主界面.</summary>
    public static string LookupName(string where) =>
        where.Split('|') is [_, var name, ..] ? name : string.Concat(where.Where(letter => !char.IsAsciiDigit(letter)));

    // Condition guides, which would start outside the chain. They are loaded and their progress is kept, but none is run.

    public void CheckCondS() { }

    /// <summary>Marks the running condition guide as finished.</summary>
    public void FinishCondGuide()
    {
        if (!XStaticIdS.guide_cond_use || guide_cond_id <= 0 || guide_cond_finish_s.Contains(guide_cond_id)) return;
        guide_cond_finish_s.Add(guide_cond_id);
        Save();
    }

    // Click keys: the names under which screens register the widgets that a tutorial step may wait for.

    /// <param name="frame">What the tutorial's frame is drawn around, if not the widget itself.</param>
    public void regClickKey(string key, Node? widget, Node? frame = null)
    {
        if (widget == null) return;
        clickKeyTransS[key] = widget;
        clickShowTransS[key] = frame == null ? widget : frame;
    }

    public void regClickKey(string key, Component? widget, Component? frame = null) =>
        regClickKey(key, widget == null ? null : widget.Node, frame == null ? null : frame.Node);

    /// <summary>Null when the key has no widget, or the widget was destroyed.</summary>
    public Node? getClickKeyTrans(string key) => Living(clickKeyTransS, key);

    public Node? getClickShowTrans(string key) => Living(clickShowTransS, key);

    static Node? Living(Dictionary<string, Node> widgets, string key)
    {
        if (!widgets.TryGetValue(key, out var widget)) return null;
        if (widget != null) return widget;
        widgets.Remove(key);
        return null;
    }
}
