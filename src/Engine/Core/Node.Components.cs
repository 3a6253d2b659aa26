namespace Convoy.Engine;

public sealed partial class Node
{
    readonly List<Component> components = [];

    public IReadOnlyList<Component> Components => components;

    /// <summary>Adds a component. On an active object its <c>Awake</c> runs before this returns.</summary>
    public T Add<T>() where T : Component, new() => (T)Attach(new T());

    public Component Add(Type type) => Attach((Component)Activator.CreateInstance(type)!);

    /// <summary>The first component of that type, or of a type that derives from it.</summary>
    public T? Get<T>() where T : class
    {
        for (int i = 0; i < components.Count; i++)
            if (components[i] is T found) return found;
        return null;
    }

    public Component? Get(Type type)
    {
        for (int i = 0; i < components.Count; i++)
            if (type.IsInstanceOfType(components[i])) return components[i];
        return null;
    }

    /// <summary>A required component: throws if it is missing, naming the object and the type.</summary>
    public T Need<T>() where T : class => Get<T>() ?? throw new InvalidOperationException($"'{PathName}' has no {typeof(T).Name}");

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Searches this object, then its descendants depth first.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveInTree) return null;
        if (Get<T>() is { } own) return own;
        for (int i = 0; i < children.Count; i++)
            if (children[i].GetBelow<T>(inactiveToo) is { } found) return found;
        return null;
    }

    /// <summary>All matches on this object and its descendants, parents first.</summary>
    public List<T> GetAllBelow<T>(bool inactiveToo = false) where T : class
    {
        var found = new List<T>();
        CollectBelow(found, inactiveToo);
        return found;
    }

    /// <summary>The same into a list that the caller reuses.</summary>
    public void CollectBelow<T>(List<T> into, bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !ActiveInTree) return;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is T found) into.Add(found);
        for (int i = 0; i < children.Count; i++) children[i].CollectBelow(into, inactiveToo);
    }

    /// <summary>Searches this object, then its ancestors.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var node = this; node is not null; node = node.parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    internal Component Attach(Component component)
    {
        component.Node = this;
        if (Ended)
        {
            component.Ended = true;
            return component;
        }
        component.Joining();
        components.Add(component);
        if (ActiveInTree) Lifecycle.Settle(component);
        return component;
    }

    internal void Drop(Component component)
    {
        components.Remove(component);
        if (ReferenceEquals(Rect, component)) Rect = null;
    }
}
