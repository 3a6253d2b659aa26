namespace Convoy.Engine;

/// <summary>
/// Resolves a template's @name references. It searches the descendants of the component's object, then those of each ancestor, and
/// takes the shallowest match. So "@icon" means the icon of the same row, even if other rows have one too.
/// </summary>
static class References
{
    public static EngineObject Find(Type type, string reference, Node? scope) => Part(FindNode(reference, scope), type);

    /// <summary>For a list: "@bar/*" are all children of bar, in their order.</summary>
    public static IEnumerable<EngineObject> FindChildren(Type type, string reference, Node? scope) =>
        FindNode(reference[..^2], scope).Children.Select(child => Part(child, type));

    public static Node FindNode(string reference, Node? scope)
    {
        if (!reference.StartsWith('@')) throw new FormatException($"'{reference}' is not an object reference; write @{reference}");
        if (reference == "@." && scope is not null) return scope;
        string path = reference[1..];
        for (var top = scope; top is not null; top = top.Parent)
            if (FindBelow(top, path) is { } found) return found;
        throw new FormatException($"there is no object '{path}'");
    }

    /// <summary>The shallowest match at or below an object, or null.</summary>
    public static Node? FindBelow(Node top, string path)
    {
        int slash = path.IndexOf('/');
        var (first, rest) = slash <= 0 || slash == path.Length - 1 ? (path, "") : (path[..slash], path[(slash + 1)..]);
        for (List<Node> level = [top]; level.Count > 0; level = [.. level.SelectMany(node => node.Children)])
        {
            var matches = level.Where(node => node.Name == first).Select(node => rest == "" ? node : node.Find(rest)).OfType<Node>().ToList();
            if (matches.Count == 1) return matches[0];
            if (matches.Count > 1)
                throw new FormatException($"'{path}' could be {string.Join(" or ", matches.Select(node => node.PathName))}; write more of the path");
        }
        return null;
    }

    /// <summary>Binds each object or component field that the items don't mention to the object with the field's name.</summary>
    public static void FillByName(Component component, IReadOnlyList<Item> items, Action<string> report)
    {
        foreach (var setting in Settings.Of(component.GetType()))
        {
            var element = ValueReader.ElementType(setting.Type);
            if (!(element ?? setting.Type).IsAssignableTo(typeof(EngineObject))) continue;
            if (items.Any(item => item.Key is { } key && Settings.Find(component.GetType(), key) == setting)) continue;
            try
            {
                var value = new Value([[new Element(element is null ? $"@{setting.Name}" : $"@{setting.Name}/*")]]);
                setting.Set(component, ValueReader.Read(setting.Type, value, component.Node));
            }
            catch (FormatException fault)
            {
                report($"{component.GetType().Name}.{setting.Name}: {fault.Message}; to leave it null, write {setting.Name}=none");
            }
        }
    }

    /// <summary>Reports each reference that may not be null, is null, and that the items don't mention.</summary>
    public static void ReportUnbound(Component component, IReadOnlyList<Item> items, Action<string> report)
    {
        if (items.Any(item => item.Is("@*"))) return;                // FillByName has reported them
        var type = component.GetType();
        foreach (var setting in Settings.Of(type))
        {
            if (!setting.Type.IsAssignableTo(typeof(EngineObject)) || setting.Get(component) is not null || setting.AllowsNull) continue;
            if (!items.Any(item => item.Key is { } key && Settings.Find(type, key) == setting))
                report($"{type.Name}.{setting.Name} is not bound; to leave it null, write {setting.Name}=none");
        }
    }

    static EngineObject Part(Node node, Type type) =>
        type == typeof(Node) ? node : (EngineObject?)node.Get(type) ?? throw new FormatException($"'{node.PathName}' has no {type.Name}");
}
