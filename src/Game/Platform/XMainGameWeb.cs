namespace Convoy.Game;

/// <summary>The game's backend requests for the current player.</summary>
public static class XMainGameWeb
{
    public static void Server_InitUrl() => XWTools.setAjaxServerUrl(XGameConsts.server_url);

    public static void Server_Save(string uid, string saveKey, string saveData, Action<int>? compFunc) =>
        XWMgr.saveData(uid, saveKey, saveData, compFunc);

    /// <param name="succCB">Gets the values by key, and the time at which each was written.</param>
    public static void Server_Load(string allkeys, Action<Dictionary<string, string>, Dictionary<string, string>>? succCB, Action? failCB) =>
        XWMgr.loadDataS(XSdkHelper.GetUserUniqueID(), allkeys, (ret, values, times) =>
        {
            if (ret == 0) succCB?.Invoke(values!, times!);
            else Fail("Server_Load failed", failCB);
        });

    public static void Server_Del_All(string allkeys, Action? succCB, Action? failCB) =>
        XWMgr.delDataS(XSdkHelper.GetUserUniqueID(), allkeys, ret =>
        {
            if (ret == 0) succCB?.Invoke();
            else Fail("Server_Del failed", failCB);
        });

    /// <summary>Turns on the feature switches that the backend names, for this run only.</summary>
    public static void Server_CheckTurnOn() => XWeb.turnon.is_on((ret, names) =>
    {
        if (ret != 0) return;
        Log.Info("Server_CheckTurnOn get ok");
        foreach (string name in names!)
        {
            Log.Info(name);
            XTurnOn.instance.TurnOn(name, false);
        }
    });

    /// <summary>Uploads a file as the backup of the saves. It blocks until the transfer ends.</summary>
    public static void FTP_Upload(string localPath, Action? succCB, Action? failCB)
    {
        if (!UPLoadFTP.UpLoadFiles.UploadFiles(localPath, XGameConsts.k_debug_save_json_file_name))
        {
            failCB?.Invoke();
            return;
        }
        XTips.Tip("^-^ ^-^ ^-^ ^-^");
        succCB?.Invoke();
    }

    static void Fail(string message, Action? failCB)
    {
        Log.Info(message);
        failCB?.Invoke();
    }
}
