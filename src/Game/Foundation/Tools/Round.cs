namespace Convoy.Game;

/// <summary>Rounding for the battle rules. It stays in single precision: 1.1 x 100 rounds up to 110 here, but to 111 as a double.</summary>
public static class Round
{
    public static int Up(float value) => (int)MathF.Ceiling(value);
    public static int Down(float value) => (int)MathF.Floor(value);
}
