namespace Convoy.Game;

/// <summary>The range of everything that a player owns a number of. A save is clamped to it when it is read.</summary>
public static class Balance
{
    // Small enough that sums of several balances can't overflow.
    public const long k_largest_long = 1_000_000_000_000_000;
    public const int k_largest_int = 1_000_000_000, k_most_troops = 1_000_000;

    /// <summary>False for an amount of 0, and for one that would take the balance below 0 or above its limit.</summary>
    public static bool CanChange(long balance, long amount, long limit = k_largest_long) =>
        amount > 0 ? amount <= limit - balance : amount < 0 && balance + amount >= 0;

    /// <inheritdoc cref="CanChange(long, long, long)"/>
    public static bool CanChange(int balance, long amount) => CanChange(balance, amount, k_largest_int);
}
