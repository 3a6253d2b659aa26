/*
 * Parses the tutorial scripts as the game does and checks each script, then each of its steps, for
 * anything that could leave the player stuck. Run judges what concerns the script as a whole, such
 * as its successor and the order of its steps. Fault judges a single step, and both use
 * IsCondition for the conditions. Since the source is JSON, a fault is located by looking up the
 * offending word in the text.
 */
using System.Text.Json;

namespace Convoy.DataTool;

/// <summary>A step that waits for an unknown condition or for a widget that no screen has would block the player for ever.</summary>
sealed class TutorialCanBeFinished : IDataCheck
{
    static readonly string[] switches = XGameConsts.k_pp_key_turn_on_s.Split(',');

    public void Run(Tables tables, Action<object, string> report)
    {
        const string path = XGameConsts.k_demo_json_fn_guides;
        if (Resources.Text(path) is not { } text) return;

        // The line is kept at 1 or above, so that a word that isn't found still gives a usable
        // position.
        void Report(string word, string fault) => report($"data/{path}.json({Math.Max(1, Resources.Source.LineOf($"{path}.json", word))})", fault);

        var scripts = JsonDocument.Parse(text).RootElement.EnumerateArray().Select(SGuide3.parse).ToList();
        foreach (var script in scripts)
        {
            // The comma belongs to the text that is looked up: without it, script 1 would also
            // match script 12.
            string id = $"\"id\": {script.id},";
            if (script.next_id > 0 && !scripts.Exists(next => next.id == script.next_id))
                Report(id, $"script {script.next_id}, which follows script {script.id}, is missing");
            if (scripts.Count(other => other.id == script.id) > 1) Report(id, $"there are several scripts {script.id}");
            if (script.datas.Count == 0) Report(id, $"script {script.id} has no step, and would never end");
            if (script.skip == "") Report(id, $"script {script.id} has no skip, and would wait for a player who has left it behind");
            // An empty needs asks for nothing, and an empty skip has been reported already.
            foreach (string where in new[] { script.skip, script.needs })
                if (where != "" && !IsCondition(tables, where)) Report(where, $"unknown condition '{where}'");

            // The steps in ends can block a player just like those in datas, so both go through
            // the same checks. A null stands for a step whose type the parser did not know.
            foreach (var step in script.datas.Concat(script.ends))
            {
                if (step == null) Report(id, $"script {script.id} has a step of an unknown type");
                else if (Fault(tables, step) is ({ } word, { } fault)) Report(word, fault);
            }
            // A restart may find the player anywhere, even in a battle.
            if (script.datas.Exists(step => step is SGuideClick) && script.datas[0] is { where: "" })
                Report(id, $"script {script.id} has a click, so its first step must wait for a screen");

            // A restart during the battle begins the script again, in front of a button that is gone by then.
            int start = script.datas.FindIndex(step => step is SGuideClick { key: XImGuide.k_click_start });
            // The index counts through datas and then ends. With 4 steps in datas and none in
            // ends, the click must be at index 3; one step in ends is already too many.
            if (start >= 0 && start + 1 < script.datas.Count + script.ends.Count)
                Report(id, $"script {script.id} must end with its click on {XImGuide.k_click_start}");
        }
    }

    /// <summary>The offending word and the error message.</summary>
    static (string Word, string Fault)? Fault(Tables tables, SGuide3.SGuideBase step)
    {
        // Empty means that the step has no such condition.
        foreach (string where in new[] { step.where, step.skip })
            if (where != "" && !IsCondition(tables, where)) return (where, $"unknown condition '{where}'");
        // The first arm that matches wins, so a step reports one fault at a time. For a dialogue
        // the speaker's name is looked up after the lines, and if all have texts, FirstOrDefault
        // gives null and the step passes.
        return step switch
        {
            SGuideCommand { cmd: var command } when !XImGuide.k_cmd_s.Contains(command) => (command, $"unknown command '{command}'"),
            SGuideCommand { cmd: XImGuide.k_cmd_turn_on or XImGuide.k_cmd_turn_off, param: var name } when !switches.Contains(name) =>
                (name, $"unknown switch '{name}'"),
            SGuideClick { key: var key } when !XImGuide.k_click_key_s.Contains(key) =>
                (key, $"no screen that a player reaches has the widget '{key}'"),
            SGuideClick { text: var hint } when hint != "" && NoText(tables, hint) => (hint, $"'{hint}' has no text"),
            SGuideText { texts.Count: 0, where: var where } => (where, "a dialogue needs at least one line"),
            SGuideText talk when talk.texts.Append(talk.name).FirstOrDefault(key => NoText(tables, key)) is { } missing =>
                (missing, $"'{missing}' has no text"),
            _ => null,
        };
    }

    static bool NoText(Tables tables, string key) => tables.Find<SLangugeTextTable>(key) == null;

    /// <summary>Finds a condition as the game does: 3级的主界面 is a level condition, 1_2_1|章节抵达 a campaign position.</summary>
    static bool IsCondition(Tables tables, string where)
    {
        // The lookup name is the condition without its own value, and is what the game's list of
        // conditions is keyed by.
        string name = XGuide.LookupName(where);
        if (!XImGuide.k_where_s.ContainsKey(name)) return false;
        // If the name equals the whole condition, no number stood in front of it.
        if (name.StartsWith('级')) return where != name;             // of which level?
        // Only these conditions carry a position or an id, which must lead to something real. The
        // others are complete with their name.
        return name switch
        {
            "章节主界面" or "章节升级界面" or "章节抵达" or "章节已过" => XImGuide.Place(where) is not null,
            "道具可首次升级" or "道具已升级" => tables.Find<SItemTable>(XImGuide.Id(where)) != null,
            "兵种可合成" or "兵种可上阵" => tables.Find<SBingZhongTable>(XImGuide.Id(where)) != null,
            _ => true,
        };
    }
}
