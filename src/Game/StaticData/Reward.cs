using System.Globalization;

namespace Convoy.Game;

/// <summary>One entry of a reward string, "type,id,level,count". A reward string joins its entries with "|".</summary>
/// <param name="Type">One of the reward types in <see cref="XStaticTypeS"/>.</param>
/// <param name="Count">0 when the field is not an integer, which every action refuses.</param>
public readonly record struct Reward(string Type, string Id, string Level, long Count)
{
    /// <summary>Null unless the entry has exactly four fields.</summary>
    public static Reward? Parse(string? entry) => entry?.Split(',') is [var type, var id, var level, var count]
        ? new Reward(type, id, level, long.TryParse(count, NumberStyles.Integer, CultureInfo.InvariantCulture, out long number) ? number : 0)
        : null;

    /// <summary>Like <see cref="Parse"/>, but ignores further fields, such as the maximum count of a lottery entry.</summary>
    public static Reward? ParseFirstFields(string entry) => Parse(string.Join(',', entry.Split(',').Take(4)));

    /// <summary>The entries of a reward string in order, unparsed and without empty ones.</summary>
    public static string[] Entries(string? rewards) => (rewards ?? "").Split('|', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The entries of a reward string in order, without empty and malformed ones.</summary>
    public static List<Reward> ParseAll(string? rewards) => [.. Entries(rewards).Select(Parse).OfType<Reward>()];

    /// <summary>Adds up the entries that differ only in their count, at the position of the first.</summary>
    public static List<Reward> Merge(IEnumerable<Reward> rewards) =>
        [.. rewards.GroupBy(reward => reward with { Count = 0 }, (kind, same) => kind with { Count = same.Sum(reward => reward.Count) })];

    public static string Join(IEnumerable<Reward> rewards) => string.Join('|', rewards);

    public override string ToString() => $"{Type},{Id},{Level},{Count}";
}
