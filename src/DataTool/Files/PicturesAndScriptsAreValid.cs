using System.Text.Json;
using System.Xml;

namespace Convoy.DataTool;

/// <summary>Parses images and scripts completely: loading reads only an image's header, and scripts only when the game starts.</summary>
sealed class PicturesAndScriptsAreValid : IFileCheck
{
    public void Run(AuthoredFiles files)
    {
        foreach (string path in files.Paths(".svg"))
        {
            try
            {
                using var reader = XmlReader.Create(new MemoryStream(files.Read($"{path}.svg")));
                while (reader.Read()) { }
            }
            catch (XmlException fault) { files.Report($"{path}.svg", Math.Max(1, fault.LineNumber), fault.Message); }
        }
        foreach (string path in files.Paths(".json"))
        {
            try { using var json = JsonDocument.Parse(files.Read($"{path}.json")); }
            catch (JsonException fault) { files.Report($"{path}.json", (int)(fault.LineNumber ?? 0) + 1, fault.Message); }
        }
    }
}
