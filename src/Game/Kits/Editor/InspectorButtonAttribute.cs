namespace Convoy.Game;

/// <summary>Asks an editor to show a button with this name. It does nothing at run time.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Method)]
public sealed class InspectorButtonAttribute(string name) : Attribute
{
    public string Name => name;
}
