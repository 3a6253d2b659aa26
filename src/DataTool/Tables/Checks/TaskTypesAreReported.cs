using System.Reflection;

namespace Convoy.DataTool;

/// <summary>Task types must be strings that the game reports, with one condition value for each [placeholder] except the count.</summary>
sealed class TaskTypesAreReported : IDataCheck
{
    static readonly HashSet<string> known =
        [.. typeof(XTaskStaticS).GetFields(BindingFlags.Public | BindingFlags.Static).Where(field => field.Name.StartsWith("t_"))
            .Select(field => (string)field.GetValue(null)!)];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var type in tables.Rows<STaskTypeTable>())
        {
            if (!known.Contains(type.type)) report(type, $"the game never reports '{type.type}'");
            // Here the placeholder is for the number of troops, and the battles are counted.
            int values = type.type == XTaskStaticS.t_win_by_types_soldier ? 1 : type.type.Count(letter => letter == '【') - 1;
            if (type.condis_num != values) report(type, $"condis_num must be {values}");
        }
    }
}
