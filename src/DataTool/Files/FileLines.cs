using System.Text;

namespace Convoy.DataTool;

static class FileLines
{
    /// <summary>The first line that holds the text, or 0.</summary>
    public static int LineOf(this IResourceSource source, string file, string text) =>
        Array.FindIndex(Encoding.UTF8.GetString(source.Read(file)!).Split('\n'), line => line.Contains(text, StringComparison.Ordinal)) + 1;
}
