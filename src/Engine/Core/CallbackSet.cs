namespace Convoy.Engine;

/// <summary>Which per-frame callbacks a component type overrides, so that the others cost nothing.</summary>
[Flags]
enum CallbackSet { None = 0, Update = 1, LateUpdate = 2, Trigger = 4 }
