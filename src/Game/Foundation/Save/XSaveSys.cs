namespace Convoy.Game;

/// <summary>The device's own preferences. Each value is stored under the user id, "_" and its key, with its time beside it.</summary>
public sealed class XSaveSys : AutosavedStorage
{
    /// <summary>The player knows that saving fails. He is not told again before a save has worked.</summary>
    bool isFailureTold;

    protected override float k_save_invoke_time => 180;

    public override int SysSetOne(string k, string? v)
    {
        if (v is null) return SysDelOne(k);                         // deleted, and it must not come back as an empty string
        string key = getUIDFunc() + "_" + k;
        Prefs.Set(key, v);
        Prefs.Set(key + "_" + k_key_save_dt, XTime.TimeStampMs.ToString());
        return 0;
    }

    public override int SysGetOne(string k, out string? v)
    {
        string key = getUIDFunc() + "_" + k;
        v = null;
        if (!Prefs.Has(key)) return 0;
        v = Prefs.GetText(key);
        int number = Prefs.GetInt(key);
        if (v == "" && number == Prefs.GetInt(key, -1)) v = number.ToString();      // written as a number outside the store
        return 0;
    }

    public override int SysDelOne(string k)
    {
        Prefs.Delete(getUIDFunc() + "_" + k);
        return 0;
    }

    /// <summary>Also deletes what other code keeps there: the player's id and the sound settings.</summary>
    protected override int SysDelAll(Action? onDelAll)
    {
        Prefs.DeleteAll();
        return 0;
    }

    protected override int SysSave()
    {
        bool isSaved = Prefs.Flush();
        if (!isSaved) Log.Error("the game could not be saved; the last good save stays, and the next one tries again");
        isFailureTold = !isSaved && (isFailureTold || XSave.instance.tellSaveFailed?.Invoke() == true);
        return isSaved ? 0 : -1;
    }
}
