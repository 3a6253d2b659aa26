/*
 * Turns indented keyframe text into an AnimationSet. Read takes the lines in order: depth 0 opens
 * a clip through Clip, depth 1 goes to ReadMotion, which adds curves to the latest clip. All clips
 * share one list of part names, and a part's index there is the key of its motion until the end. A
 * FormatException ends only its own line; it goes to faults and reading continues.
 */
namespace Convoy.Engine;

/// <summary>
/// Reads clips of keyframes:
/// <code>
/// run .5 loop                              # a clip: its name and its seconds
///   leg_l  turn-x  0=-30 .25=30 .5=-30     # a part, what changes along which axis, and second=value
///   body   at      0=0,0,0 .1=0,.08,0      # the same for three axes at once
/// </code>
/// Values are relative to the rest pose: at and turn are added to it, scale and alpha multiply it. alpha is a
/// single number and needs a <see cref="UiGroup"/> on the part.
/// </summary>
static class AnimationReader
{
    public static AnimationSet Read(string path, string text, Faults faults)
    {
        var clips = new List<AnimationClip>();
        var parts = new List<string>();
        var motions = new List<Dictionary<int, PartMotion>>();
        foreach (var line in LineReader.Read(text, faults))
        {
            try
            {
                if (line.Depth == 0)
                {
                    var clip = Clip(line.Items);
                    // A repeated name is reported but the clip is still added, so the part lines
                    // below it don't land in the earlier clip. AnimationSet.Find returns the
                    // first.
                    if (clips.Exists(other => other.Name == clip.Name)) faults.Add(line.Number, $"clip '{clip.Name}' is already defined");
                    clips.Add(clip);
                    motions.Add([]);
                }
                else if (line.Depth > 1 || clips.Count == 0) throw new FormatException("a part must be indented one level below its clip");
                else ReadMotion(line.Items, clips[^1], motions[^1], parts);
            }
            catch (FormatException fault) { faults.Add(line.Number, fault.Message); }
        }
        // Built last because a later clip can add parts. With parts leg_l and body, a clip that
        // moves only body gets null, then its motion; Animator indexes Motions by part.
        for (int i = 0; i < clips.Count; i++) clips[i].Motions = [.. parts.Select((_, part) => motions[i].GetValueOrDefault(part))];
        return new AnimationSet { Path = path, Clips = clips, Parts = parts };
    }

    static AnimationClip Clip(IReadOnlyList<Item> items)
    {
        if (items.Count is < 2 or > 3 || items[0].Key is not null || items[1].Key is not null || items.Count == 3 && !items[2].Is("loop"))
            throw new FormatException("expected a clip, such as: run .5 loop");
        var clip = new AnimationClip
        {
            Name = ValueReader.Text(items[0].Value),
            Length = ValueReader.Number(items[1].Value),
            Loops = items.Count == 3,
        };
        // Animator divides by the length when it loops.
        return clip.Length > 0 ? clip : throw new FormatException("a clip needs a length above 0");
    }

    static void ReadMotion(IReadOnlyList<Item> items, AnimationClip clip, Dictionary<int, PartMotion> motions, List<string> parts)
    {
        // Three items mean at least one key, so CheckTimes can read the first and last time.
        if (items.Count < 3 || items[0].Key is not null || items[1].Value.Word is not { } channel)
            throw new FormatException("expected a part, such as: leg_l turn-x 0=-30 .25=30");
        string part = ValueReader.Text(items[0].Value);
        // turn-x gives axis 0 and kind turn. turn-w gives -1 and stays whole, so the switch
        // refuses it, as it does alpha-x.
        int axis = channel.Length > 2 && channel[^2] == '-' ? "xyz".IndexOf(channel[^1]) : -1;
        string kind = axis < 0 ? channel : channel[..^2];

        if (!parts.Contains(part)) parts.Add(part);
        int index = parts.IndexOf(part);
        if (!motions.TryGetValue(index, out var motion)) motions[index] = motion = new PartMotion();
        var curves = kind switch
        {
            "at" => motion.At,
            "turn" => motion.Turn,
            "scale" => motion.Scale,
            "alpha" when axis < 0 => motion.Alpha,
            _ => throw new FormatException($"'{channel}' is not one of at, turn, scale, alpha, or a single axis such as turn-x"),
        };

        float[] times = [.. items.Skip(2)
            .Select(item => ValueReader.Number(item.Key ?? throw new FormatException($"'{item.Value}' needs a time: .25={item.Value}")))];
        CheckTimes(times, clip);
        float[][] values = [.. items.Skip(2).Select(item => axis >= 0 ? [ValueReader.Number(item.Value)] : Three(item.Value, kind))];
        for (int i = 0; i < curves.Length; i++)
        {
            if (axis >= 0 && i != axis) continue;
            // Checked per axis: turn-x and turn-y can have separate lines, but turn after turn-x
            // fails.
            if (curves[i] is not null) throw new FormatException($"{kind} of '{part}' appears twice in '{clip.Name}'");
            // With an axis each key holds one number, at index 0; otherwise number i belongs to
            // curve i.
            curves[i] = new Curve(times, [.. values.Select(value => value[axis < 0 ? i : 0])], clip.Loops);
        }
    }

    /// <summary>
    /// A single number for at or turn is refused, as it names no axis.
    /// </summary>
    static float[] Three(Value value, string kind) =>
        kind is "scale" or "alpha" || value.Single is null
            ? ValueReader.Numbers(value, 3) : throw new FormatException($"'{value}' needs three numbers, or an axis: {kind}-x");

    static void CheckTimes(float[] times, AnimationClip clip)
    {
        // Equal times pass, because Curve makes a jump of them.
        for (int i = 1; i < times.Length; i++)
            if (times[i] < times[i - 1]) throw new FormatException("key times must not decrease");
        if (times[0] < 0 || times[^1] > clip.Length) throw new FormatException($"the clip goes from 0 to {clip.Length}");
        // Curve gives the first and last key one slope, which joins smoothly only when they lie at
        // the clip's two ends.
        if (clip.Loops && (times[0] != 0 || times[^1] != clip.Length))
            throw new FormatException($"a clip that loops needs a value at 0 and at {clip.Length}");
    }
}
