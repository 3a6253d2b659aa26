/*
 * A name cools down for as long as it is in a list, and a delayed XLater call on game time takes
 * it out again.
 */
namespace Convoy.Game;

/// <summary>Named cool-downs on game time.</summary>
public sealed class XCd : Component
{
    static XCd? self;

    readonly List<string> cd_s = [];
    readonly List<int> later_id_s = [];

    public static XCd instance => self == null ? self = XInstance.getInstance<XCd>(true)! : self;

    /// <summary>True while the name is cooling down; otherwise starts its cool-down and returns false.</summary>
    public static bool Cd(string name, float seconds)
    {
        if (IsCd(name)) return true;
        // With zero or negative seconds nothing is stored, so the next call also returns false.
        if (seconds > 0) instance.Begin(name, seconds);
        return false;
    }

    public static bool IsCd(string name) => instance.cd_s.Contains(name);

    public static void Clear()
    {
        if (self == null) return;
        self.cd_s.Clear();
        // Without this, a call from before the clear would cut short a later cool-down of the same
        // name.
        foreach (int id in self.later_id_s) XLater.Cancel(id);
        self.later_id_s.Clear();
    }

    void Begin(string name, float seconds)
    {
        // Declared first because the lambda captures the variable; it runs in a later Update, when
        // the id is set.
        int id = 0;
        id = XLater.Do(() => { cd_s.Remove(name); later_id_s.Remove(id); }, seconds);
        cd_s.Add(name);
        later_id_s.Add(id);
    }
}
