namespace Convoy.Game;

/// <summary>The open pop-ups by name. Code that must wait for them, such as the lobby's own pop-ups, asks here.</summary>
public sealed class XDialogMgr
{
    readonly Dictionary<string, XDialog> dialogs = [];

    public static XDialogMgr Instance { get; private set; } = new();

    public void OnDialogOn(XDialog? dialog)
    {
        if (dialog == null || dialog.dialog_name == "") return;
        if (!dialogs.TryAdd(dialog.dialog_name, dialog)) Log.Warning("重复打开Dialog name:" + dialog.dialog_name);
    }

    /// <summary>Frees the name, also when another dialog holds it.</summary>
    public void OnDialogOff(XDialog? dialog)
    {
        if (dialog != null && dialog.dialog_name != "") dialogs.Remove(dialog.dialog_name);
    }

    public bool isAnyDialogOn() => dialogs.Count > 0;
    public bool IsDialogOpened(string name) => dialogs.ContainsKey(name);
}
