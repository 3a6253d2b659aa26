namespace Convoy.Engine;

/// <summary>
/// Stores the values in a per-user folder. <see cref="Flush"/> writes a complete new file and then renames it, so a crash always leaves
/// one good file.
/// </summary>
public sealed class FilePrefs : IPrefsStore, IDisposable
{
    const string running = "running";

    readonly string folder;
    FileStream? owner;

    /// <summary>The last known contents of the file, plus this process's changes.</summary>
    Dictionary<string, object> values;
    long generation;

    /// <summary>What this process changed since the last flush; null for a deleted key.</summary>
    readonly Dictionary<string, object?> changes = new(StringComparer.Ordinal);
    bool wiped;

    /// <summary>
    /// Throws an <see cref="IOException"/> or <see cref="UnauthorizedAccessException"/> when the folder can't be used: a game
    /// that began without its saved values would replace them.
    /// </summary>
    public FilePrefs(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        owner = TryLock(running);
        try
        {
            using var turn = WaitForOthers();
            // Existing lock files open in a read-only folder too, so only a new file shows that saving will work.
            File.Create(Path.Combine(folder, "writable.tmp"), 1, FileOptions.DeleteOnClose).Dispose();
            (generation, values) = LoadBest();
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>Another run of the game uses the same folder.</summary>
    public bool Shared => owner is null;

    public static string GameFolder => UserFolder("convoy");

    /// <summary>The folder of the present user, where the system wants such files: below XDG_DATA_HOME, AppData or Application Support.</summary>
    public static string UserFolder(string game)
    {
        string data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(data == "" ? AppContext.BaseDirectory : data, game);
    }

    public bool Has(string key) => values.ContainsKey(key);
    public object? Get(string key) => values.GetValueOrDefault(key);

    public void Set(string key, object value)
    {
        if (value.Equals(values.GetValueOrDefault(key))) return;
        values[key] = value;
        changes[key] = value;
    }

    public void Delete(string key)
    {
        if (values.Remove(key)) changes[key] = null;
    }

    public void DeleteAll()
    {
        values.Clear();
        changes.Clear();
        wiped = true;
    }

    public bool Flush()
    {
        if (changes.Count == 0 && !wiped) return true;
        try
        {
            RestoreFolder();
            using var turn = WaitForOthers();
            var found = LoadBest();
            if (found.Generation > generation) TakeOver(found);
            Write(new PrefsFile(generation + 1, values));
            generation++;
            changes.Clear();
            wiped = false;
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"the saved values could not be written to {folder}; the previous file is kept", fault);
            return false;
        }
    }

    /// <summary>Somebody may delete the folder while the game runs, and with it the mark that the game is running.</summary>
    void RestoreFolder()
    {
        if (File.Exists(LockFile(running))) return;
        Directory.CreateDirectory(folder);
        owner?.Dispose();
        owner = TryLock(running);
    }

    /// <summary>Merges what another process has written since; this process's own changes win.</summary>
    void TakeOver(PrefsFile found)
    {
        (generation, values) = found;
        if (wiped) values.Clear();
        foreach (var (key, value) in changes)
            if (value is null) values.Remove(key);
            else values[key] = value;
    }

    public void Dispose() => owner?.Dispose();

    string Current => Path.Combine(folder, "prefs.json");
    string Last => Path.Combine(folder, "prefs.last.json");
    string Next => Path.Combine(folder, "prefs.next.json");
    string LockFile(string name) => Path.Combine(folder, $"{name}.lock");

    void Write(PrefsFile file)
    {
        using (var stream = new FileStream(Next, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            stream.Write(file.ToBytes());
            stream.Flush(flushToDisk: true);
        }
        if (File.Exists(Current)) File.Move(Current, Last, overwrite: true);
        File.Move(Next, Current);
    }

    /// <summary>The readable file that was written last, whatever its name: a process can end between any two steps of writing.</summary>
    PrefsFile LoadBest()
    {
        PrefsFile? best = null;
        string damaged = "";
        foreach (string path in (string[])[Current, Next, Last])
        {
            if (!File.Exists(path)) continue;
            var found = PrefsFile.Read(path);
            // An incomplete Next file is just an interrupted write.
            if (found is null && path != Next) damaged += $" {KeepAside(path)}";
            if (found is not null && (best is null || found.Generation > best.Generation)) best = found;
        }
        if (damaged != "") Log.Error($"saved values could not be read and were backed up as{damaged}; "
            + (best is null ? "there is no earlier state" : "the last good state was restored"));
        return best ?? new PrefsFile(0, new Dictionary<string, object>(StringComparer.Ordinal));
    }

    static string KeepAside(string path)
    {
        string aside;
        int number = 1;
        do aside = Path.ChangeExtension(path, $"unreadable{number++}.json");
        while (File.Exists(aside));
        File.Move(path, aside);
        return aside;
    }

    FileStream? TryLock(string name)
    {
        string path = LockFile(name);
        try { return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
        catch (IOException) when (File.Exists(path)) { return null; }
    }

    /// <summary>Reading and writing take some milliseconds. The system frees the lock of a process that ended.</summary>
    FileStream WaitForOthers()
    {
        for (int tries = 0; tries < 300; tries++)
        {
            if (TryLock("writing") is { } turn) return turn;
            Thread.Sleep(10);
        }
        throw new IOException("another instance of the game has locked the saved values");
    }
}
