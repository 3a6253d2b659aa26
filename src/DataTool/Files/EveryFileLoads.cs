namespace Convoy.DataTool;

/// <summary>The game can read each file. Loading writes the faults to the log, with file and line.</summary>
sealed class EveryFileLoads : IFileCheck
{
    public void Run(AuthoredFiles files)
    {
        _ = Resources.Style.Colour("");
        foreach (string path in files.Paths(".svg")) Resources.Sprite(path);
        foreach (string path in files.Paths(".anim")) Resources.Animations(path);
        foreach (string path in files.Paths(".sound").Concat(files.Paths(".music"))) Resources.Clip(path);
        foreach (string path in files.Paths(".tree")) Resources.Template(path);
    }
}
