using System.Reflection;

namespace Convoy.Engine;

/// <summary>A public field or get/set property: what a template fills and a clone copies.</summary>
sealed class Setting
{
    readonly FieldInfo? field;
    readonly PropertyInfo? property;
    bool? allowsNull;

    public Setting(FieldInfo field) => (this.field, Name, Type, CopyWay) = (field, field.Name, field.FieldType, Copies.WayOf(field.FieldType));
    public Setting(PropertyInfo property) =>
        (this.property, Name, Type, CopyWay) = (property, property.Name, property.PropertyType, Copies.WayOf(property.PropertyType));

    public string Name { get; }
    public Type Type { get; }
    public CopyWay CopyWay { get; }

    /// <summary>Declared as nullable.</summary>
    public bool AllowsNull => allowsNull ??=
        (property is null ? new NullabilityInfoContext().Create(this.field!) : new NullabilityInfoContext().Create(property)).ReadState
        != NullabilityState.NotNull;

    public object? Get(object owner) => field is null ? property!.GetValue(owner) : field.GetValue(owner);

    public void Set(object owner, object? value)
    {
        if (field is null) property!.SetValue(owner, value);
        else field.SetValue(owner, value);
    }
}
