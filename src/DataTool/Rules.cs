namespace Convoy.DataTool;

/// <summary>All classes of one kind: a new rule is a new file and nothing else.</summary>
static class Rules
{
    public static IEnumerable<T> All<T>() =>
        from type in typeof(Rules).Assembly.GetTypes()
        where type.IsClass && type.IsAssignableTo(typeof(T))
        orderby type.Name
        select (T)Activator.CreateInstance(type)!;
}
