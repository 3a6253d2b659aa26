/*
 * Stateless wrappers over the file system; the pack loader refuses names for which LeavesFolder is
 * true, and opening a pack turns the faults that IsFileFault accepts into null.
 */
namespace Convoy.Game;

/// <summary>Whole files on the device. Failures throw as those of <see cref="File"/> do.</summary>
public static class IOTool
{
    public static byte[] LoadFileBytes(string path) => File.ReadAllBytes(path);
    public static string LoadFileString(string path) => File.ReadAllText(path);
    public static void CreateFileBytes(string path, byte[] data) => File.WriteAllBytes(path, data);
    public static void MoveFile(string sourcePath, string targetPath) => File.Move(sourcePath, targetPath);

    /// <summary>Also creates the file's folder.</summary>
    public static void CreateFileString(string path, string content)
    {
        // WriteAllText creates a missing file but not a missing folder.
        new FileInfo(path).Directory?.Create();
        File.WriteAllText(path, content);
    }

    public static void DeleteFile(string path)
    {
        if (File.Exists(path)) File.Delete(path);
    }

    /// <summary>
    /// Compares whole segments: "a/../b" counts, "a..b" does not.
    /// </summary>
    internal static bool LeavesFolder(string path) => path.Split('/', '\\').Contains("..");
    internal static bool IsFileFault(Exception fault) => fault is IOException or UnauthorizedAccessException or ArgumentException;
}
