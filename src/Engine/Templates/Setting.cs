/*
 * Gives fields and properties one form, so that Settings, References and the readers need not tell
 * them apart. Exactly one of the two members is set, by the constructor used, and Get and Set
 * choose by it.
 */
using System.Reflection;

namespace Convoy.Engine;

/// <summary>A public field or get/set property: what a template fills and a clone copies.</summary>
sealed class Setting
{
    readonly FieldInfo? field;
    readonly PropertyInfo? property;
    /// <summary>
    /// Null until AllowsNull is first read, which keeps the answer for later calls.
    /// </summary>
    bool? allowsNull;

    public Setting(FieldInfo field) =>
        (this.field, Name, Type, CopyMode) = (field, field.Name, field.FieldType, Copies.ModeOf(field.FieldType));
    public Setting(PropertyInfo property) =>
        (this.property, Name, Type, CopyMode) = (property, property.Name, property.PropertyType, Copies.ModeOf(property.PropertyType));

    public string Name { get; }
    public Type Type { get; }
    public CopyMode CopyMode { get; }

    /// <summary>Declared as nullable.</summary>
    public bool AllowsNull => allowsNull ??=
        (property is null ? new NullabilityInfoContext().Create(this.field!) : new NullabilityInfoContext().Create(property)).ReadState
        != NullabilityState.NotNull;

    public object? Get(object owner) => field is null ? property!.GetValue(owner) : field.GetValue(owner);

    /// <summary>
    /// An exception from a property's setter arrives wrapped in a TargetInvocationException, which
    /// Settings.Copy expects.
    /// </summary>
    public void Set(object owner, object? value)
    {
        if (field is null) property!.SetValue(owner, value);
        else field.SetValue(owner, value);
    }
}
