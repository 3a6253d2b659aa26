/*
 * Draws the text and its background as two child objects and lays them out again in each frame
 * from the public fields. The creator can therefore set the fields after adding the component, and
 * a tween can drive alpha.
 */
using System.Numerics;

namespace Convoy.Game;

/// <summary>A line of text on a rounded white background that is as wide as the text needs.</summary>
public sealed class XTipsView : Component
{
    public int fontSize = 14;
    public string str = "New Text";
    public float circle_r, minWidth, alpha = 1;

    UiGroup? cg;
    XCircleRect? back;
    Text? text;

    protected override void Awake() => cg = Node.GetOrAdd<UiGroup>();

    protected override void Start()
    {
        back = new Node("back", Node).Add<XCircleRect>();
        back.clr = Colour.White;
        text = new Node("text", Node).Add<Text>();
        text.Colour = Colour.Black;
        text.Node.Add<FitContent>().Width = true;
        // Applies the fields at once rather than leaving the new widgets unset until the next
        // update.
        Update();
    }

    protected override void Update()
    {
        if (text!.Size != fontSize) text.Size = fontSize;
        text.Content = str;
        float width = str == "" ? 0 : text.Rect.Width;
        back!.circle_r = circle_r;
        // With a radius of 20 and a least width of 360, a text 400 wide gets a background of 440,
        // and one 200 wide gets 360.
        back.Node.Need<UiRect>().SizeDelta = new Vector2(MathF.Max(minWidth, width + 2 * circle_r), text.Rect.Height + 2 * circle_r);
        cg!.Alpha = alpha;
    }
}
