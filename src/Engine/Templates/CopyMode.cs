namespace Convoy.Engine;

/// <summary>How a field's value is copied to a clone.</summary>
enum CopyMode
{
    /// <summary>Not copied: no template can set it, so it is runtime state.</summary>
    None,

    /// <summary>Shared: numbers, strings, sprites and styles.</summary>
    Same,

    /// <summary>Remapped or deep-copied: objects, components, lists and plain classes.</summary>
    Own,
}
