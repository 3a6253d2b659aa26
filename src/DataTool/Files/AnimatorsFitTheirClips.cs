/*
 * Walks the animators of every template, inactive ones too, and reports a missing default clip at
 * once, but missing parts only after the last template, since a later model may still have them.
 */
namespace Convoy.DataTool;

/// <summary>An animator's default clip exists, and every part that a clip animates exists in some model that plays it.</summary>
sealed class AnimatorsFitTheirClips : IFileCheck
{
    public void Run(AuthoredFiles files)
    {
        var missing = new Dictionary<AnimationSet, HashSet<string>>();
        foreach (string path in files.Paths(".tree"))
            foreach (var animator in Resources.Template(path)!.GetAllBelow<Animator>(inactiveToo: true))
            {
                if (animator.Set is not { } set) continue;
                if (animator.DefaultState != "" && set.Find(animator.DefaultState) is null
                    && files.LineOf($"{path}.tree", animator.DefaultState) is > 0 and var line)
                    files.Report($"{path}.tree", line, $"{set.Path} has no clip '{animator.DefaultState}'");
                // The first animator with a set enters all its parts, and each one strikes out
                // those it finds: if one model has part A and another only B, nothing is left. A
                // set that no template uses gets no entry.
                if (!missing.TryGetValue(set, out var parts)) missing[set] = parts = [.. set.Parts];
                parts.RemoveWhere(part => animator.FindPart(part) is not null);
            }

        foreach (var (set, parts) in missing)
            foreach (string part in parts)
                files.Report($"{set.Path}.anim", files.LineOf($"{set.Path}.anim", part), $"nothing that plays these clips has a part '{part}'");
    }
}
