/*
 * Reflection collects the previews and the screen classes once, in static initializers; Open then
 * finds a preview by its exact, case-sensitive name and runs it.
 */
using System.Reflection;

namespace Convoy.Previews;

/// <summary>All methods marked with <see cref="PreviewAttribute"/>, by name.</summary>
public static class PreviewCatalog
{
    /// <summary>
    /// Only public methods are found. Two marked methods of one name, even in different classes, or
    /// one with parameters or a result, make this throw, and then the whole class is unusable.
    /// </summary>
    static readonly Dictionary<string, Action> previews = typeof(PreviewCatalog).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
        .Where(method => method.IsDefined(typeof(PreviewAttribute)))
        .ToDictionary(method => method.Name, method => method.CreateDelegate<Action>());

    public static IEnumerable<string> Names => previews.Keys.Order(StringComparer.Ordinal);

    /// <summary>All classes that derive from <see cref="GameScreen{TSelf, TUi}"/>.</summary>
    public static IReadOnlySet<Type> Screens { get; } =
        typeof(XMain).Assembly.GetTypes().Where(type => !type.IsAbstract && IsScreen(type)).ToHashSet();

    /// <exception cref="InvalidOperationException">There is no such preview.</exception>
    public static void Open(string name)
    {
        if (!previews.TryGetValue(name, out var open))
            throw new InvalidOperationException($"there is no preview '{name}'; there are: {string.Join(", ", Names)}");
        open();
    }

    /// <summary>
    /// Climbs the base classes until null, which lies beyond object. A base is a closed type such
    /// as GameScreen&lt;A, B&gt;, so its open definition is compared.
    /// </summary>
    static bool IsScreen(Type? type) =>
        type is not null && (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(GameScreen<,>) || IsScreen(type.BaseType));
}
