namespace Convoy.Game.BigNumber;

/// <summary>The value <see cref="iInt"/> x 2^<see cref="iPow"/>, with about 20 to 30 significant bits. Operators return new numbers.</summary>
public sealed class IntMultiplyBigNumber1024 : IComparable<IntMultiplyBigNumber1024>
{
    public const int k_1024_pow = 10, k_int_1024_num = 3, k_int_1024_pow = k_1024_pow * k_int_1024_num;
    public const int k_1024 = 1 << 10, k_1024_1024 = 1 << 20, k_1024_1024_1024 = 1 << 30, k_1023 = k_1024 - 1, k_8192 = 8192;
    public const int k_xiaoshu_num = 6;
    public const float k_xiaoshu_max = 1000000;

    /// <summary>From here on a number is shown as 1 of the next unit.</summary>
    const int k_next_unit = 1000;

    /// <summary>The cached text; null after a change.</summary>
    string? str;

    public IntMultiplyBigNumber1024() { }
    public IntMultiplyBigNumber1024(int pow) => Set(pow);
    public IntMultiplyBigNumber1024(int factor, int pow) => Set(factor, pow);
    public IntMultiplyBigNumber1024(IntMultiplyBigNumber1024 other) => Set(other);
    public IntMultiplyBigNumber1024(BigNumber1024 other) => Set(other);

    public int iInt { get; private set; }

    /// <summary>A multiple of 10.</summary>
    public int iPow { get; private set; }

    /// <summary>The text shows decimals.</summary>
    public bool isXiaoShu { get; private set; }

    bool IsShownInFull => iPow == 0 && iInt <= k_8192;

    /// <summary>Becomes 2^<paramref name="pow"/>.</summary>
    public void Set(int pow)
    {
        int units = pow / k_1024_pow * k_1024_pow, inFactor = Math.Min(units, k_int_1024_pow - k_1024_pow);
        Set(pow < 0 ? 0 : 1 << inFactor + pow % k_1024_pow, units - inFactor);
    }

    public void Set(int factor, int pow) => (iInt, iPow, str) = (factor, pow, null);
    public void Set(BigNumber1024 other) => Set(other.iPow);
    public void Set(IntMultiplyBigNumber1024 other) => (iInt, iPow, str, isXiaoShu) = (other.iInt, other.iPow, other.str, other.isXiaoShu);
    public void SetXiaoShu(bool showDecimals) => (isXiaoShu, str) = (showDecimals, null);

    public override string ToString() => str ??= IsShownInFull ? $"{iInt}" : WithSuffix();

    /// <summary>Drops what would be shown as decimals.</summary>
    public void DelXiaoShu()
    {
        int shift = UnitShift();
        if (!IsShownInFull && iInt >> shift < k_next_unit) Set(iInt >> shift << shift, iPow);
    }

    /// <summary>Subtracts 2^<paramref name="right_iPow"/>, down to zero. An amount below the number's precision changes nothing.</summary>
    public static IntMultiplyBigNumber1024 operator -(IntMultiplyBigNumber1024 left, int right_iPow)
    {
        int bit = right_iPow - left.iPow;
        if (bit < 0) return left.With(left.iInt, left.iPow);
        if (bit >= k_int_1024_pow || left.iInt <= 1 << bit) return left.With(0, 0);
        var (factor, pow) = (left.iInt - (1 << bit), left.iPow);
        for (; pow >= k_1024_pow && factor <= k_1024_1024; pow -= k_1024_pow) factor *= k_1024;
        return left.With(factor, pow);
    }

    public static IntMultiplyBigNumber1024 operator +(IntMultiplyBigNumber1024 left, int right_iPow) =>
        left + new IntMultiplyBigNumber1024(right_iPow);

    public static IntMultiplyBigNumber1024 operator +(IntMultiplyBigNumber1024 left, IntMultiplyBigNumber1024 right)
    {
        var (large, small) = left.iPow >= right.iPow ? (left, right) : (right, left);
        int gap = large.iPow - small.iPow;
        long sum = (long)large.iInt + (gap < k_int_1024_pow ? small.iInt >> gap : 0);
        return sum < k_1024_1024_1024 ? left.With((int)sum, large.iPow) : left.With((int)(sum / k_1024), large.iPow + k_1024_pow);
    }

    /// <summary>Compares the values, however they are split into factor and exponent.</summary>
    public int CompareTo(IntMultiplyBigNumber1024? other)
    {
        if (other is null) return 1;
        int gap = Math.Clamp(iPow - other.iPow, -32, 32);           // beyond that no factor can make up for it
        return ((long)iInt << Math.Max(gap, 0)).CompareTo((long)other.iInt << Math.Max(-gap, 0));
    }

    IntMultiplyBigNumber1024 With(int factor, int pow) => new(factor, pow) { isXiaoShu = isXiaoShu };

    /// <summary>The multiple of 10 bits to drop from the factor so that less than 1024 is left.</summary>
    int UnitShift()
    {
        int shift = 0;
        while (iInt >> shift > k_1023) shift += k_1024_pow;
        return shift;
    }

    string WithSuffix()
    {
        int shift = UnitShift(), whole = iInt >> shift;
        if (whole >= k_next_unit) return $"1{BigNumber1024.getHouZhuiByPow(iPow + shift + k_1024_pow)}";
        string suffix = BigNumber1024.getHouZhuiByPow(iPow + shift);
        int millionths = isXiaoShu ? (int)((iInt - (whole << shift)) * k_xiaoshu_max / (1 << shift)) : 0;
        millionths = Math.Min(millionths, (int)k_xiaoshu_max - 1);  // a float rounds the largest remainders up to a whole unit
        string decimals = XTools.str00(millionths, k_xiaoshu_num)[..(suffix == "K" ? 3 : k_xiaoshu_num)].TrimEnd('0');
        return decimals == "" ? $"{whole}{suffix}" : $"{whole}.{decimals}{suffix}";
    }
}
