namespace Convoy.DataTool;

/// <summary>
/// One rule about the authored files other than the tables. Every implementation is found by reflection and runs in each build.
/// </summary>
public interface IFileCheck
{
    void Run(AuthoredFiles files);
}
