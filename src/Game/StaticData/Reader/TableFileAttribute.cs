using System.Reflection;

namespace Convoy.Game;

/// <summary>Names the table file of a record class that does not follow the convention by which SItemTable reads SItemData.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TableFileAttribute(string name) : Attribute
{
    public static string NameOf(Type row) =>
        row.GetCustomAttribute<TableFileAttribute>(false)?.name ?? row.Name[..^"Table".Length] + "Data";

    readonly string name = name;
}
