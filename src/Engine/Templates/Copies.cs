/*
 * Decides from a type how a clone receives a value, and makes that copy. Each Setting stores
 * ModeOf of its declared type, while Of asks again with the runtime type. Settings.Copy and Of
 * call each other, so authored classes inside lists or other authored classes are copied too.
 */
using System.Collections;

namespace Convoy.Engine;

static class Copies
{
    public static CopyMode ModeOf(Type type)
    {
        if (type.IsValueType || type == typeof(string) || AssetKinds.Has(type)) return CopyMode.Same;
        if (type.IsAssignableTo(typeof(EngineObject)) || type.IsDefined(typeof(AuthoredAttribute), false)) return CopyMode.Own;
        return ValueReader.ElementType(type) is { } element && ModeOf(element) != CopyMode.None ? CopyMode.Own : CopyMode.None;
    }

    /// <summary>While a tree is copied, its objects know their <see cref="EngineObject.Twin"/>; those outside it stay the same.</summary>
    public static object? Of(object? value)
    {
        if (value is EngineObject target) return target.Twin ?? target;
        if (value is null || ModeOf(value.GetType()) == CopyMode.Same) return value;
        if (value is Array array)
        {
            // Clone is shallow, which is enough for value types; elements of reference types still
            // point at the source until Of replaces them.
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
