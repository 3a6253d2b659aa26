/*
 * Checks the model of each unit that isn't a person: PartsOf lists the parts that its type calls
 * for, and Run looks for them and then measures the first collider against the unit's width and
 * height.
 */
namespace Convoy.DataTool;

/// <summary>A model has the parts that the battle looks for, and its body fits within the cells of its unit.</summary>
sealed class ModelsSuitTheirUnits : IDataCheck
{
    /// <summary>
    /// Allows for float error in the bounds, so a body of 2.0005 still fits a width of 2, but one
    /// of 2.002 doesn't.
    /// </summary>
    const float rounding = .001f;

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var unit in tables.Rows<SattributeTable>())
        {
            if (unit.type == XStaticEnum.k_obj_type_person || Resources.Template(unit.res) is not { } model) continue;
            // A part may hang directly on the model or on its rotating part.
            foreach (string part in PartsOf(unit))
                if (model.Find(part) == null && model.Find($"{XGameConsts.k_rotate_trans_name}/{part}") == null)
                    report(unit, $"res: '{unit.res}' has no part '{part}'");

            // A unit uses the first collider as its body.
            if (model.GetBelow<Collider>(inactiveToo: true) is not { IsTrigger: false } body)
                report(unit, $"res: '{unit.res}' needs a collider before its triggers");
            else if (body.Bounds.Size.X > unit.width + rounding || body.Bounds.Size.Z > unit.height + rounding)
                report(unit, $"res: '{unit.res}' is larger than {unit.width} x {unit.height} cells");
        }
    }

    /// <summary>
    /// A building that shoots needs all four parts, one with an empty zidan_id the first two, a
    /// collider only the rotating one, and other types none.
    /// </summary>
    static IEnumerable<string> PartsOf(SattributeTable unit)
    {
        if (unit.type is XStaticEnum.k_obj_type_build or XStaticEnum.k_obj_type_collider) yield return XGameConsts.k_rotate_trans_name;
        if (unit.type != XStaticEnum.k_obj_type_build) yield break;
        yield return XGameConsts.k_dead_trans_name;
        if (unit.zidan_id == "") yield break;
        yield return nameof(XCarObjectMono.fire_point);
        yield return "shootCollider";
    }
}
