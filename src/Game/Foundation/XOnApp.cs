/*
 * Keeps a list of save callbacks on a host object that outlives scene loads, and runs them in the
 * order they were registered. The first registration creates the component, and its Awake
 * subscribes it to three device events that all end in SaveAll.
 */
namespace Convoy.Game;

/// <summary>Runs the registered saves when the window is minimised, loses focus or closes.</summary>
public sealed class XOnApp : Component
{
    static XOnApp? self;

    readonly List<Action> saveCbS = [];

    public static XOnApp instance => self == null ? self = XInstance.getInstance<XOnApp>(true)! : self;

    /// <summary>Registering the same callback again changes nothing.</summary>
    public static void RegSave(Action cb)
    {
        if (!instance.saveCbS.Contains(cb)) instance.saveCbS.Add(cb);
    }

    public static void UnRegSave(Action cb)
    {
        // Reads the field rather than the property, so unregistering never creates the component.
        if (self != null) self.saveCbS.Remove(cb);
    }

    protected override void Awake()
    {
        Device.Paused += OnPaused;
        Device.FocusChanged += OnFocus;
        Device.Quitting += OnQuit;
    }

    protected override void OnDestroy()
    {
        Device.Paused -= OnPaused;
        Device.FocusChanged -= OnFocus;
        Device.Quitting -= OnQuit;
    }

    void OnPaused(bool paused)
    {
        if (paused) SaveAll("暂停 存档");
    }

    void OnFocus(bool focused)
    {
        if (!focused) SaveAll("失活 存档");
    }

    void OnQuit() => SaveAll("退出 存档");

    void SaveAll(string why)
    {
        Log.Info(why);
        // Loops over a copy, so a save may register or unregister callbacks meanwhile.
        foreach (var save in saveCbS.ToArray())
        {
            // Caught per callback, so one failing save does not keep the later ones from running.
            try { save(); }
            catch (Exception fault) { Log.Error(why, fault); }
        }
    }
}
