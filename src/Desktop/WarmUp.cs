using System.Reflection;
using System.Runtime.CompilerServices;
using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>
/// Uses the start for what the lobby and a battle would otherwise do at their first frame, shot or explosion: compiling
/// the code and reading the templates and icons. Each of these cost a frame of 20 to 35 ms.
/// </summary>
sealed class WarmUp
{
    const string extension = ".tree";
    const BindingFlags declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    static readonly string[] folders =
    [
        "XUIs/fight", "prefabs/zidan", "prefabs/effects", "prefabs/item", "prefabs/Soldiers", "prefabs/obstacles", "prefabs/events",
        "prefabs/Zombies",
    ];

    /// <summary>All folders with pictures, those of the lobby first.</summary>
    static readonly string[] iconFolders = ["icons/kit", "icons", "XUIs", "Static/figures"];

    readonly Queue<string> templates;

    /// <summary>Starts the background threads.</summary>
    public WarmUp()
    {
        var source = Resources.Source;
        new Thread(Compile) { IsBackground = true }.Start();
        new Thread(() => ParseIcons(source)) { IsBackground = true }.Start();
        templates = new(folders.SelectMany(source.List).Where(file => file.EndsWith(extension, StringComparison.Ordinal)));
    }

    /// <summary>Reads one template. Call once a frame.</summary>
    public void Step()
    {
        if (templates.TryDequeue(out string? file)) _ = Resources.Template(file[..^extension.Length]);
    }

    /// <summary>Runs none of the code, so it is safe beside the game's thread.</summary>
    static void Compile()
    {
        foreach (var type in typeof(World).Assembly.GetTypes().Concat(typeof(XGame).Assembly.GetTypes()))
        {
            if (type.IsSubclassOf(typeof(Delegate))) continue;
            foreach (var method in type.GetMethods(declared))
                if (!method.IsAbstract && !method.ContainsGenericParameters) RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }

    static void ParseIcons(IResourceSource source)
    {
        foreach (string file in iconFolders.SelectMany(source.List).Distinct())
            if (Path.GetExtension(file) == ".svg") Drawings.Preload(Path.ChangeExtension(file, null), source);
    }
}
