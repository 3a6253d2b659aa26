namespace Convoy.Game;

/// <summary>
/// A row of a table file. Its public fields are the columns, in the order in which they are in the file; the first one
/// is the row's key. <see cref="TableColumn"/> reads this description for everyone who reads, writes or checks rows.
/// </summary>
public interface ITableLoad
{
    /// <summary>Fills the row from the file and returns its key: a string, an int or a uint.</summary>
    object Load(ByteBuffer buffer) => TableColumn.ReadRow(this, buffer);
}
