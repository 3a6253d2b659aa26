namespace Convoy.Game;

// What is answered within the call.
public sealed partial class XSdk
{
    /// <summary>Hands an analytics event over.</summary>
    /// <param name="parameters">Texts, ints and floats.</param>
    public void Log(string name, Dictionary<string, object> parameters)
    {
        if (platform != null) platform.Log(platform.GetLogEventStr(name), parameters);
    }

    public string GetLogEventStr(string name) => platform == null ? name : platform.GetLogEventStr(name);

    /// <summary>The slot under which the platform counts adverts of a type.</summary>
    public string GetADRitId(string type) => platform == null ? "" : platform.GetADRitId(type);

    public string GetUserUniqueID() => platform == null ? "" : platform.GetUserUniqueID();

    public string GetDeviceID()
    {
        Engine.Log.Info("XSdk GetDeviceID");
        return platform == null ? "" : platform.GetDeviceID();
    }

    public void SetUserUniqueID()
    {
        if (platform != null) platform.SetUserUniqueID();
    }
}
