namespace Convoy.Game;

/// <summary>The feature switches: named parts of the game that open step by step. All are off until something turns them on.</summary>
public sealed class XTurnOn
{
    readonly Dictionary<string, int> on_dic = [];

    public static XTurnOn instance { get; private set; } = new();

    public bool IsOn(string key)
    {
        if (!on_dic.TryGetValue(key, out int on)) on_dic[key] = on = GetInt(key);
        return on != 0;
    }

    /// <param name="isSave">Keep it for later runs.</param>
    public void TurnOn(string key, bool isSave) => Turn(key, 1, isSave);

    public void TurnOff(string key, bool isSave) => Turn(key, 0, isSave);

    /// <summary>Discards the unsaved switches, and loads the given ones.</summary>
    public void Load(IEnumerable<string> keys)
    {
        on_dic.Clear();
        foreach (string key in keys) IsOn(key);
    }

    public static int GetInt(string key) => XSave.instance.GetInt(key, 0);
    public static void SetInt(string key, int value) => XSave.instance.SetInt(key, value);

    void Turn(string key, int on, bool isSave)
    {
        on_dic[key] = on;
        if (isSave) SetInt(key, on);
    }
}
