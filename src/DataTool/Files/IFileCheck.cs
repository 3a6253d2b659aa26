namespace Convoy.DataTool;

/// <summary>One rule about the authored files other than the tables. Every class of this kind is found by itself and runs in each build.</summary>
public interface IFileCheck
{
    void Run(AuthoredFiles files);
}
