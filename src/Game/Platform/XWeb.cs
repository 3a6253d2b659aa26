namespace Convoy.Game;

#pragma warning disable CS8981 // the classes are named like the backend's paths, in lower case

/// <summary>The requests of <see cref="XWMgr"/>, grouped as the backend groups them.</summary>
public static class XWeb
{
    public static class save
    {
        public static void saveData(string uid, string saveKey, string saveData, Action<int>? compFunc) =>
            XWMgr.saveData(uid, saveKey, saveData, compFunc);

        public static void loadDataS(string uid, string saveKeyS,
            Action<int, Dictionary<string, string>?, Dictionary<string, string>?>? compFunc) =>
            XWMgr.loadDataS(uid, saveKeyS, compFunc);

        public static void delDataS(string uid, string saveKeyS, Action<int>? compFunc) => XWMgr.delDataS(uid, saveKeyS, compFunc);
    }

    public static class turnon
    {
        public static void is_on(Action<int, List<string>?>? compFunc) => XWMgr.is_on(XGameConsts.game, XGameConsts.version, compFunc);
    }

    public static class sdklog
    {
        /// <summary>Switched off in this build: it looks up who is logging, and sends nothing.</summary>
        public static void log(string name, string paramS) => _ = (XSdkHelper.UseBPack, XSdkHelper.GetDeviceID());
    }
}
