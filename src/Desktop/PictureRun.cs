using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>
/// Shows one scene or screen, presses what it is told to, and saves screenshots. Frames follow one another without waiting.
/// </summary>
sealed class PictureRun(GameWindow window, FrameView view, bool tutorial)
{
    const float frame = 1f / Time.TargetFrameRate;

    /// <summary>False when something could not be shown or pressed; the log says what.</summary>
    public bool Play(string subject, List<PictureStep> steps)
    {
        XStaticMgr.instance.Init();
        XMain.InitLanguage();
        if (!Show(subject)) return false;
        bool inSpace = Resources.Template(subject) is { } template && template.Get<UiRect>() == null;
        Hand.Wait(inSpace ? frame : .5f);                   // lets a screen open; an effect could be over by then
        try { steps.ForEach(Run); }
        catch (InvalidOperationException fault) { Log.Error(fault.Message); }
        return Log.Errors.Count == 0;
    }

    void Run(PictureStep step)
    {
        switch (step.Kind)
        {
            case StepKind.Wait: Hand.Wait(step.Seconds); break;
            case StepKind.Tap: Hand.Tap(step.Name); break;
            case StepKind.Drag: Hand.Drag(step.Name, step.To); break;
            case StepKind.Player: SamplePlayer.Named(step.Name)!.Enter(); break;
            case StepKind.Open:
                Hand.WaitUntil(() => XMainGame.instance.isEnter);
                PreviewCatalog.Open(step.Name);
                break;
            case StepKind.Command: RunCommand(step.Name); break;
            case StepKind.Save: view.Save(window.Viewport, step.Name); break;
        }
    }

    /// <summary>Returns when a scene change that the command started is over.</summary>
    static void RunCommand(string line)
    {
        Hand.WaitUntil(() => XMainGame.instance.isEnter);
        SamplePlayer.SkipSignIn();
        string[] words = line.Split(' ');
        string reply = XImGM.OnCmd(words);
        if (words[0] != "help" && !reply.StartsWith(XImGM.k_success, StringComparison.Ordinal))
            throw new InvalidOperationException($"{line}: {reply}");
        Console.WriteLine(reply);
        if (words[0] == "jump") SamplePlayer.DismissPopUps();       // or the rewards of the skipped chapters would cover the lobby
        Hand.WaitUntil(() => !XLoadingMgr.Instance.isAnyLoadingOn());
    }

    bool Show(string subject)
    {
        Device.Now = Device.Now;                                    // a clock that was set runs with the frames, as do badges and marches
        if (subject == "game") GameStart.Load(tutorial);
        else if (subject == "territory")
        {
            Device.Seed(1);                                         // the outposts are at the same places in every run
            GameStart.Load();
            SamplePlayer.Late.Enter();
            TerritoryPreviews.TerritoryMap();
        }
        else if (Resources.Template($"scenes/{subject}") is not null) Scenes.Load(subject);
        else if (Resources.Template(subject) is { } template)
        {
            var shown = Node.Clone(template, null);
            if (shown.Get<UiRect>() == null)
            {
                if (Camera.Main == null) ModelStage.Build(shown);
            }
            else if (shown.Get<Canvas>() == null) ShowOnScreen(shown);
        }
        else if (typeof(XMain).Assembly.GetType($"Convoy.Game.{subject}") is { } screen && screen.IsSubclassOf(typeof(Component)))
            new Node(subject).Add(screen);
        else
        {
            Log.Error($"there is neither a scene nor a template '{subject}', nor a screen that builds itself");
            return false;
        }
        return true;
    }

    /// <summary>A UI part is drawn only inside a canvas.</summary>
    static void ShowOnScreen(Node part)
    {
        var screen = new Node("screen");
        screen.Add<Canvas>();
        screen.Add<CanvasScaler>();
        part.SetParent(screen, false);
    }
}
