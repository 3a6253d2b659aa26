namespace Convoy.DataTool;

/// <summary>Finds all implementations of a rule interface, so adding a rule is just adding a file.</summary>
static class Rules
{
    public static IEnumerable<T> All<T>() =>
        from type in typeof(Rules).Assembly.GetTypes()
        where type.IsClass && type.IsAssignableTo(typeof(T))
        orderby type.Name
        select (T)Activator.CreateInstance(type)!;
}
