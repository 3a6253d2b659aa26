namespace Convoy.Previews;

/// <summary>Starts the game for tools and tests, most of which want the lobby and not the first lesson.</summary>
public static class GameStart
{
    /// <summary>The switches of the build. A change lasts as long as the world.</summary>
    public static XMain Switches => Resources.Template($"scenes/{XGameConsts.k_loading_scene}")!.GetBelow<XMain>(inactiveToo: true)!;

    /// <param name="tutorial">Whether a new player gets it. A saved player goes on where he was.</param>
    public static void Load(bool tutorial = false)
    {
        if (!tutorial) Switches.isguide = false;
        Scenes.Load(XGameConsts.k_loading_scene);
    }

    /// <summary>Ends the world as the end of the process would, and starts the game again. The clock goes on.</summary>
    /// <param name="saves">What the new run finds; null for what the old one has written.</param>
    public static void Restart(int seed, bool tutorial = false, IPrefsStore? saves = null)
    {
        var (store, now, language, printFrom, tables) = (saves ?? Prefs.Store, Device.Now, Device.Language, Log.PrintFrom, XStaticMgr.instance);
        World.End();
        (Prefs.Store, Device.Now, Device.Language, Log.PrintFrom) = (store, now, language, printFrom);
        Device.Seed(seed);
        tables.Init();                                              // reading them again would take most of the time
        tables.Guide3CondsAfterLoad([]);
        XStaticMgr.instance = tables;
        Load(tutorial);
    }
}
