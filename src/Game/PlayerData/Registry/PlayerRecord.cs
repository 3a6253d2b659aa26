namespace Convoy.Game;

/// <summary>Loads and creates player records.</summary>
static class PlayerRecord
{
    /// <summary>Loads the record; defaults are used where nothing was saved.</summary>
    public static T Load<T>(string key) where T : IRecord, new()
    {
        var record = new T();
        RecordText.Load(key, record);
        record.Create();
        return record;
    }

    /// <summary>Replaces the record by a new one and saves it at once.</summary>
    public static T Renew<T>() where T : IRecord, new()
    {
        var record = new T();
        record.Create();
        record.Save();
        return record;
    }
}
