namespace Convoy.Game;

/// <summary>Loads and creates player records.</summary>
static class PlayerRecord
{
    /// <summary>The saved one; its defaults where nothing was saved.</summary>
    public static T Load<T>(string key) where T : IRecord, new()
    {
        var record = new T();
        RecordText.Load(key, record);
        record.Create();
        return record;
    }

    /// <summary>A new one in place of what he had, saved at once.</summary>
    public static T Renew<T>() where T : IRecord, new()
    {
        var record = new T();
        record.Create();
        record.Save();
        return record;
    }
}
