using System.Reflection;
using System.Runtime.CompilerServices;
using Convoy.Game;

namespace Convoy.Desktop;

/// <summary>
/// Uses the first seconds in the lobby for what a battle would otherwise do at its first shot, drop or explosion: compiling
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

    /// <summary>What the HUD and the perk pick show.</summary>
    static readonly string[] iconFolders = ["icons/kit", "icons/fight", "icons/result", "icons/perk", "icons/item", "icons/building"];

    Queue<string>? templates;

    /// <summary>Reads one template. Call once a frame.</summary>
    public void Step()
    {
        if (!XMainGame.instance.isEnter) return;
        if (templates is null)
        {
            templates = new(folders.SelectMany(Resources.Source.List).Where(file => file.EndsWith(extension, StringComparison.Ordinal)));
            new Thread(Compile) { IsBackground = true }.Start();
            var source = Resources.Source;
            new Thread(() => ParseIcons(source)) { IsBackground = true }.Start();
        }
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
        foreach (string file in iconFolders.SelectMany(source.List))
            if (Path.GetExtension(file) == ".svg") Drawings.Preload(Path.ChangeExtension(file, null), source);
    }
}
