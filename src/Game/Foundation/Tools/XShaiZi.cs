using System.Runtime.InteropServices;

namespace Convoy.Game;

/// <summary>The random numbers of all game rules. <see cref="Device.Seed"/> makes them repeatable.</summary>
public static class XShaiZi
{
    static Random r => Device.RuleRandom;

    /// <summary>From <paramref name="min"/> up to, but not including, <paramref name="max"/>.</summary>
    public static int Range(int min, int max) => r.Next(min, max);

    public static float Range(float min, float max) => min + (max - min) * (float)r.NextDouble();

    /// <summary>A chance in percent.</summary>
    public static bool isProb100(int prob) => Range(0, 100) < prob;

    /// <summary>A chance in percent.</summary>
    public static bool isProb100(float prob) => prob > 0 && Range(0f, 100f) <= prob;

    /// <summary>A chance from 0 to 1.</summary>
    public static bool isProb1(float prob) => prob > 0 && Range(0f, 1f) <= prob;

    public static bool RandBool() => Range(0, 2) != 0;

    /// <summary>A weighted random index, or -1 when the weights sum to zero.</summary>
    public static int RandProb(int[] prob_s)
    {
        int sum = prob_s.Sum();
        if (sum <= 0) return -1;
        int a = Range(0, sum);
        for (int i = 0; i < prob_s.Length; i++)
            if ((a -= prob_s[i]) < 0) return i;
        return -1;
    }

    /// <summary>A weighted random key, or the default when the weights sum to zero.</summary>
    public static K? WeightRandom<K>(IReadOnlyDictionary<K, int> list_weight)
    {
        int sum = list_weight.Values.Sum();
        if (sum <= 0) return default;
        int draw = Range(0, sum), total = 0;
        foreach (var (key, weight) in list_weight)
        {
            total += weight;
            if (total > draw) return key;
        }
        return default;
    }

    /// <summary>A uniformly random key; null for an empty dictionary.</summary>
    public static K? RandDictionaryOne<K>(IReadOnlyDictionary<K, int> dict) =>
        dict.Count == 0 ? default : dict.Keys.ElementAt(Range(0, dict.Count));

    /// <summary><paramref name="c"/> elements drawn without replacement, in the order drawn; null when it holds fewer.</summary>
    public static List<T>? NoRepeatRandom<T>(IReadOnlyCollection<T> bag, int c)
    {
        if (bag.Count < c) return null;
        List<T> left = [.. bag], drawn = [];
        while (drawn.Count < c)
        {
            int at = Range(0, left.Count);
            drawn.Add(left[at]);
            left.RemoveAt(at);
        }
        return drawn;
    }

    /// <summary>Shuffles in place.</summary>
    public static List<T> KnuthDurstenfeldShuffle<T>(List<T> array)
    {
        r.Shuffle(CollectionsMarshal.AsSpan(array));
        return array;
    }

    /// <summary>Shuffles in place without touching the random sequence of the game rules.</summary>
    public static void Shuffle<T>(List<T> list) => Device.Random.Shuffle(CollectionsMarshal.AsSpan(list));
}
