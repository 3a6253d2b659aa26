namespace Convoy.Game;

/// <summary>Cells that are created on demand and reused by position, for lists that are refreshed while they are open.</summary>
/// <param name="create">Turns a new copy of the template into a cell; runs once for each copy.</param>
public sealed class CellList<T>(Node template, Node parent, Func<Node, T> create) where T : Component
{
    readonly List<T> cells = [];

    /// <summary>For cells that need nothing but the view holder of their template.</summary>
    public CellList(Node template, Node parent) : this(template, parent, cell => cell.Need<T>()) { }

    /// <summary>The number of visible cells.</summary>
    public int Count { get; private set; }

    public T this[int index] => cells[index];

    /// <summary>Shows that many cells and hides the rest.</summary>
    public void Resize(int count)
    {
        while (cells.Count < count) cells.Add(create(Cells.Add(template, parent)));
        for (int i = Math.Min(count, Count); i < cells.Count; i++) cells[i].Node.Active = i < count;
        Count = count;
    }
}
