namespace Convoy.Engine;

/// <summary>The shared asset types that a template can refer to by name, each with its loader.</summary>
static class AssetKinds
{
    static readonly Dictionary<Type, Func<string, object?>> kinds = new()
    {
        [typeof(Sprite)] = Resources.Sprite,
        [typeof(AudioClip)] = Resources.Clip,
        [typeof(AnimationSet)] = Resources.Animations,
        [typeof(PanelStyle)] = name => Resources.Style.Panel(name),
        [typeof(TextStyle)] = name => Resources.Style.Text(name),
        [typeof(Material)] = name => Material.Named(name) ?? Material.Tinted(name),
        [typeof(SolidMesh)] = _ => null,                            // written as solids below the object
        [typeof(UiMesh)] = _ => null,                               // made by code
    };

    public static bool Has(Type type) => kinds.ContainsKey(type);

    public static object Read(Type type, string name) =>
        kinds[type](name) ?? throw new FormatException($"there is no {type.Name} '{name}'");
}
