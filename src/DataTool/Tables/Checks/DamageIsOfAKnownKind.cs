namespace Convoy.DataTool;

/// <summary>The kind of damage is one of the names that resistances, tasks and icons use.</summary>
sealed class DamageIsOfAKnownKind : IDataCheck
{
    static readonly string[] kinds =
    [
        "",                                                          // does no damage
        XStaticTypeS.k_zidan_type_normal, XStaticTypeS.k_zidan_type_bomb, XStaticTypeS.k_zidan_type_chuantou,
        XStaticTypeS.k_zidan_type_fire, XStaticTypeS.k_zidan_type_jinzhan,
    ];

    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var shot in tables.Rows<SZiDanTable>())
            if (!kinds.Contains(shot.type)) report(shot, $"'{shot.type}' is not a damage type");
    }
}
