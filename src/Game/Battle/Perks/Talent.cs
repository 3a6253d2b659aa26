namespace Convoy.Game;

/// <summary>A talent as it counts for one unit. All values of an inactive talent are 0, so most rules need no test.</summary>
public readonly struct Talent(STalentTable? row)
{
    public bool IsActive => row is not null;

    public float Value => row?.value ?? 0;
    public float Value2 => row?.value2 ?? 0;
    public float Value3 => row?.value3 ?? 0;
    public float Value4 => row?.value4 ?? 0;
    public float Value5 => row?.value5 ?? 0;

    /// <summary><see cref="Value"/> as a fraction: 25 gives 0.25.</summary>
    public float Per => Value / 100;

    public float Per2 => Value2 / 100;

    /// <summary>A random roll with <see cref="Value"/> as the chance in percent.</summary>
    public bool Roll() => XShaiZi.isProb100(Value);
}
