namespace Convoy.DataTool;

/// <summary>One rule about the authored tables. Every class of this kind is found by itself and runs in each build.</summary>
public interface IDataCheck
{
    /// <param name="tables">The tables as far as they could be read.</param>
    /// <param name="report">Takes the row with the fault and says what is wrong with it.</param>
    void Run(Tables tables, Action<object, string> report);
}
