namespace Convoy.DataTool;

/// <summary>A shot that is due after the next attack has begun would be lost.</summary>
sealed class ShotsFallWithinTheirAnimation : IDataCheck
{
    public void Run(Tables tables, Action<object, string> report)
    {
        foreach (var unit in tables.Rows<SattributeTable>())
        {
            float last = unit.atk_ani_time > 0 ? unit.atk_ani_time : unit.attack_cd;
            if (unit.atk_ani_shoot_time > last) report(unit, $"atk_ani_shoot_time must be at most {last}");
        }
    }
}
