namespace Convoy.Game;

/// <summary>One column of each kind, and the only unsigned key.</summary>
public sealed class ExampleTable : ITableLoad
{
    public uint Id;
    public byte byteName;
    public short shortName;
    public ushort ushortName;
    public int intName;
    public uint uintName;
    public float floatName;
    [Width(64)] public string stringName = "";
    [Width(128)] public string arrayName = "";  // integers: 1,2,3
}
