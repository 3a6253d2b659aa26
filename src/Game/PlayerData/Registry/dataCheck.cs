namespace Convoy.Game;

/// <summary>Whether something can be upgraded or recruited. Screens ask before they act.</summary>
/// <param name="ret">0, or -1 when it does not apply at all.</param>
/// <param name="is_ok">1 when the costs are met.</param>
public readonly record struct dataCheck(int ret, int is_ok)
{
    public static readonly dataCheck Refused = new(-1, 0);

    public static dataCheck Costs(bool met) => new(0, met ? 1 : 0);
}
