/*
 * Holds how long a tutorial step waits and on which clock; parse requires both keys and throws
 * FormatException without them.
 */
using System.Text.Json;

namespace Convoy.Game;

/// <summary>The tutorial waits.</summary>
public sealed class SGuideMovie : SGuide3.SGuideBase
{
    public float time;                              // seconds
    public int is_realtime;                         // 0: game time

    public static SGuideMovie parse(JsonElement json) => new() { time = json.Float("time"), is_realtime = json.Int("is_realtime") };
}
