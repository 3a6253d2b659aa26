namespace Convoy.Game.BigNumber;

/// <summary>A power of two, shown with a suffix for each factor of 1024: 16K, 512G, 1AA.</summary>
public sealed class BigNumber1024
{
    public const int k_1024_pow = 10, k_8192_pow = 13, k_houzhui_default_count = 2;
    public const string k_a_to_z = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    static readonly string[] k_houzhui_base = ["", "K", "M", "G", "T"];

    /// <summary>The cached text; null after a change.</summary>
    string? str;

    public BigNumber1024() { }
    public BigNumber1024(int pow) => Set(pow);
    public BigNumber1024(BigNumber1024 other) => Set(other);

    /// <summary>The exponent.</summary>
    public int iPow { get; private set; }

    public void Set(int pow) => (iPow, str) = (pow, null);
    public void Set(BigNumber1024 other) => (iPow, str) = (other.iPow, other.str);

    public override string ToString() =>
        str ??= iPow <= k_8192_pow ? $"{Math.Pow(2, iPow)}" : $"{1 << iPow % k_1024_pow}{getHouZhuiByPow(iPow)}";

    /// <summary>"", K, M, G, T, then AA to ZZ, AAA and so on. Empty for a negative exponent.</summary>
    public static string getHouZhuiByPow(int pow)
    {
        int unit = Math.Max(0, pow / k_1024_pow);
        if (unit < k_houzhui_base.Length) return k_houzhui_base[unit];
        var (rounds, letter) = Math.DivRem(unit - k_houzhui_base.Length, k_a_to_z.Length);
        return new string(k_a_to_z[letter], rounds + k_houzhui_default_count);
    }
}
