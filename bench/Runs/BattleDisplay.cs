/*
 * Measures an interface in constant change: Prepare builds 100 bars with a number on each, and
 * Step changes the first 30 before the frame and reads the glyphs after it.
 */
using System.Numerics;

namespace Convoy.Bench;

/// <summary>The interface of a battle: 200 widgets, of which 60 move and 30 show a new number in each frame, listed for drawing.</summary>
public sealed class BattleDisplay : IMeasuredRun
{
    readonly List<Text> texts = [];
    /// <summary>
    /// Built beforehand, so that formatting them doesn't count as memory of the measured steps.
    /// </summary>
    readonly string[] numbers = [.. Enumerable.Range(0, 500).Select(i => $"<color=#93ff66>{i}</color>/500")];
    int frame;

    public void Prepare()
    {
        var screen = new Node("screen").Add<Canvas>().Node;
        screen.Add<UiRaycaster>();
        for (int i = 0; i < 100; i++)
        {
            var bar = new Node("bar", screen).Add<Image>();
            texts.Add(new Node("number", bar.Node).Add<Text>());
        }
    }

    public void Step()
    {
        frame++;
        for (int i = 0; i < 30; i++)
        {
            texts[i].Content = numbers[(frame + i) % numbers.Length];
            // Moving a bar takes its number along, which makes 60 moving widgets out of 30.
            texts[i].Node.Parent!.LocalPosition = new Vector3(frame % 500, i * 20, 0);
        }
        World.Step(1f / Time.TargetFrameRate);
        foreach (ref readonly var item in UiOrder.Items)
            if (item.Graphic is Text text) _ = text.Glyphs;
    }
}
