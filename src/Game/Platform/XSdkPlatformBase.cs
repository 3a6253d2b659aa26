namespace Convoy.Game;

/// <summary>An adapter to one platform. What it does not override does nothing and answers nothing.</summary>
public abstract partial class XSdkPlatformBase : Component
{
    public virtual void SetUserUniqueID() { }
    public virtual string GetUserUniqueID() => "";
    public virtual string GetDeviceID() => "";

    /// <param name="parameters">Texts, ints and floats.</param>
    public virtual void Log(string name, Dictionary<string, object> parameters) { }

    /// <summary>The platform's own name for an analytics event.</summary>
    public virtual string GetLogEventStr(string name) => name;

    public virtual string GetADRitId(string type) => "";
}
