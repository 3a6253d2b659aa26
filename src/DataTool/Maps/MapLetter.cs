using System.Globalization;

namespace Convoy.DataTool;

/// <summary>What a letter on a map stands for.</summary>
sealed record MapLetter
{
    const int any = -1;

    int turn;

    public string Unit { get; private init; } = "";                 // SattributeTable
    public string Troop { get; private init; } = "";                // SBingZhongTable: whom a building sends out or shelters

    /// <summary>Degrees. With "any" the angle depends on the position, so that no two rocks in a row look alike.</summary>
    public int TurnAt(int column, int row) => turn == any ? (column * 7 + row * 3) % 4 * 90 : turn;

    /// <summary>The same with one value changed; null when there is no such value.</summary>
    public MapLetter? With(string item) => item.Split('=', 2) switch
    {
        ["unit", var unit] => this with { Unit = unit },
        ["troop", var troop] => this with { Troop = troop },
        ["turn", "any"] => this with { turn = any },
        ["turn", var degrees and ("0" or "90" or "180" or "270")] => this with { turn = int.Parse(degrees, CultureInfo.InvariantCulture) },
        _ => null,
    };
}
