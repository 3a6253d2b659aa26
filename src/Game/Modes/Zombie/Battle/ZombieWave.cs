using System.Globalization;

namespace Convoy.Game;

/// <summary>One wave of a zombie stage.</summary>
/// <param name="latetime">Seconds since the previous wave began, or since the stage did.</param>
public sealed record ZombieWave(float latetime, IReadOnlyList<ZombieWave.ZombieS> zombies)
{
    public readonly record struct ZombieS(string id, int lv, int num);

    /// <summary>Reads a stage's waves: "12;zz4,3;zz5_2,1|20;zz4_3,6". An entry is a delay, or id, optional level and count.</summary>
    /// <exception cref="FormatException">A number is malformed. The build checks the shipped table for that.</exception>
    public static List<ZombieWave> ParseAll(string text) =>
        [.. text.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(Parse)];

    static ZombieWave Parse(string wave)
    {
        float latetime = 0;
        List<ZombieS> zombies = [];
        foreach (string entry in wave.Split(';'))
        {
            string[] fields = entry.Split(',');
            if (fields.Length != 2) latetime = float.Parse(fields[0], CultureInfo.InvariantCulture);
            else if (fields[0].Split('_') is [var id, var lv]) zombies.Add(new(id, Number(lv), Number(fields[1])));
            else zombies.Add(new(fields[0], 1, Number(fields[1])));
        }
        return new(latetime, zombies);
    }

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
