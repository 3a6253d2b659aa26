namespace Convoy.DataTool;

/// <summary>One rule about the authored tables. Every class of this kind is found by itself and runs in each build.</summary>
public interface IDataCheck
{
    /// <param name="tables">The tables as far as they could be read.</param>
    /// <param name="report">Takes the row, map or object of a map with the fault, or the place in another file, and says what is wrong.</param>
    void Run(Tables tables, Action<object, string> report);
}
