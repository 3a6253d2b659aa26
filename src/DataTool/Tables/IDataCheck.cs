namespace Convoy.DataTool;

/// <summary>One rule about the authored tables. Every implementation is found by reflection and runs in each build.</summary>
public interface IDataCheck
{
    /// <param name="tables">The tables as far as they could be read.</param>
    /// <param name="report">Receives the faulty row, map or map object (or a location in another file) and a message.</param>
    void Run(Tables tables, Action<object, string> report);
}
