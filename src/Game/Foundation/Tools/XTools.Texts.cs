using System.Globalization;
using System.Security.Cryptography;

namespace Convoy.Game;

/// <summary>General helper functions.</summary>
public static partial class XTools
{
    const string k_code_characters = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>Pads the number with leading zeros to the given length.</summary>
    public static string str00(int v, int length) => v.ToString(CultureInfo.InvariantCulture).PadLeft(length, '0');

    /// <summary>Whether the string is a 32-bit integer.</summary>
    public static bool IsNumberic(string? text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out _);

    public static int GetRandomSeed() => BitConverter.ToInt32(RandomNumberGenerator.GetBytes(4));

    /// <summary>
    /// An id that nobody can guess: a player's id is the only credential needed to read or wipe the saves on the backend.
    /// </summary>
    public static string CreateRandomCode(int length) => RandomNumberGenerator.GetString(k_code_characters, length);

    /// <summary>The part of an id that is safe to log.</summary>
    public static string MaskId(string id) => id.Length <= 4 ? id : id[..4] + "...";
}
