namespace Convoy.DataTool;

/// <summary>What a letter on a map stands for.</summary>
sealed record MapLetter
{
    public string Unit { get; private init; } = "";                 // SattributeTable
    public int Turn { get; private init; }                          // degrees
    public string Troop { get; private init; } = "";                // SBingZhongTable: whom a building sends out or shelters

    /// <summary>The same with one value changed; none when there is no such value.</summary>
    public MapLetter? With(string item) => item.Split('=', 2) switch
    {
        ["unit", var unit] => this with { Unit = unit },
        ["turn", var turn] when turn is "0" or "90" or "180" or "270" => this with { Turn = int.Parse(turn, System.Globalization.CultureInfo.InvariantCulture) },
        ["troop", var troop] => this with { Troop = troop },
        _ => null,
    };
}
