namespace Convoy.Game;

/// <summary>
/// The doorway to the device's platform. It lives on an object of its own that survives every scene load, and passes what the
/// game asks on to the registered adapter. Without one it answers by itself, so that the game can be played all the same.
/// </summary>
public sealed partial class XSdk : Component
{
    const string k_object_name = "Sdk";

    static XSdk? found;

    public XSdkPlatformBase? platform;

    /// <summary>Made on first use, and again after a full restart.</summary>
    public static XSdk instance
    {
        get
        {
            if (found != null) return found;
            var host = Node.FindActive(k_object_name);
            if (host == null)
            {
                host = new Node(k_object_name);
                host.Persist();
            }
            return found = host.GetOrAdd<XSdk>();
        }
    }

    /// <summary>Makes the platform's adapter, once.</summary>
    public void Reg<T>() where T : XSdkPlatformBase, new()
    {
        if (Node.Get<T>() == null) platform = Node.Add<T>();
    }
}
