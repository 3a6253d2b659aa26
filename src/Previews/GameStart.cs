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
}
