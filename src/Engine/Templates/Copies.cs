using System.Collections;

namespace Convoy.Engine;

/// <summary>How a field's value is copied to a clone.</summary>
enum CopyWay
{
    /// <summary>Not copied: no template can set it, so it is runtime state.</summary>
    None,

    /// <summary>Shared: numbers, strings, sprites and styles.</summary>
    Same,

    /// <summary>Remapped or deep-copied: objects, components, lists and plain classes.</summary>
    Own,
}

static class Copies
{
    public static CopyWay WayOf(Type type)
    {
        if (type.IsValueType || type == typeof(string) || AssetKinds.Has(type)) return CopyWay.Same;
        if (type.IsAssignableTo(typeof(EngineObject)) || type.IsDefined(typeof(AuthoredAttribute), false)) return CopyWay.Own;
        return ValueReader.ElementType(type) is { } element && WayOf(element) != CopyWay.None ? CopyWay.Own : CopyWay.None;
    }

    /// <summary>While a tree is copied, its objects know their <see cref="EngineObject.Twin"/>; those outside it stay the same.</summary>
    public static object? Of(object? value)
    {
        if (value is EngineObject target) return target.Twin ?? target;
        if (value is null || WayOf(value.GetType()) == CopyWay.Same) return value;
        if (value is Array array)
        {
            var copy = (Array)array.Clone();
            if (!array.GetType().GetElementType()!.IsValueType)
                for (int i = 0; i < copy.Length; i++) copy.SetValue(Of(copy.GetValue(i)), i);
            return copy;
        }
        object made = Activator.CreateInstance(value.GetType())!;
        if (value is IList list) foreach (object? one in list) ((IList)made).Add(Of(one));
        else Settings.Copy(value, made);
        return made;
    }
}
