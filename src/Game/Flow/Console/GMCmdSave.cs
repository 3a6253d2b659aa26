/*
 * Holds the command history in memory and stores it through an XPlayerLoaderBase. The console
 * calls Load as it opens, then edits histroy_list in place and calls Save, which writes the whole
 * list again.
 */
namespace Convoy.Game;

/// <summary>Keeps the console's history between runs.</summary>
public sealed class GMCmdSave
{
    /// <summary>
    /// Both strings become part of the stored key, so changing either, even the spelling, leaves
    /// the saved history behind.
    /// </summary>
    const string k_cur_version = "0.1", k_history = "histroy_list";

    public static GMCmdSave instance { get; private set; } = new();

    /// <summary>Oldest first.</summary>
    public List<string> histroy_list { get; private set; } = [];

    XPlayerLoaderBase tmpLoader { get => field ??= new(k_cur_version); set; }

    public void Load()
    {
        tmpLoader = new(k_cur_version);
        histroy_list = GetList<string>(k_history);
    }

    public void Save() => SetList(k_history, histroy_list);

    public List<T> GetList<T>(string name) => tmpLoader.GetList<T>(name);
    public void SetList<T>(string name, IReadOnlyList<T> list) => tmpLoader.SetList(name, list);
    public object[][] GetArray(string name) => tmpLoader.GetArray(name);
    public void SetArray(string name, object[][] rows) => tmpLoader.SetArray(name, rows);
    public List<T> MakeArray<T>(T[] array) => XPlayerLoaderBase.MakeArray(array);
}
