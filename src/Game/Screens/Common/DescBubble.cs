using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// A description bubble that floats above its parent and stays inside the screen: it slides sideways at the edges, and opens
/// downwards at the top. Its template is XUIs/common/desc_bubble.
/// </summary>
public sealed class DescBubble : Component
{
    const float k_gap = 24, k_margin = 16, k_arrow_overlap = 5, k_pop_seconds = .15f, k_first_scale = .6f;

    public UiRect bg;
    public Node arrow;

    float age;

    /// <summary>A tap on the area shows the bubble, and the next press anywhere hides it. Works with any object as the bubble.</summary>
    /// <param name="area">Has an image, or else it cannot be touched.</param>
    public static void ShowOnTap(Node area, Node bubble, string? sound = null) => HideOnPress(area, bubble).PointClick = () =>
    {
        if (sound is not null) XUIManager.PlaySound(sound);
        bubble.Active = true;
    };

    /// <summary>Any press hides the bubble. Returns the area's forwarder, whose click or long press can show it.</summary>
    public static XIPointCom HideOnPress(Node area, Node bubble)
    {
        var touch = area.GetOrAdd<XIPointCom>();
        touch.Input_down_cb = () => bubble.Active = false;
        return touch;
    }

    protected override void OnEnable() => age = 0;

    protected override void LateUpdate()
    {
        age += Time.RealDelta;
        var owner = Node.Parent!.Need<UiRect>();
        var middle = Vector2.Transform(owner.Box.Middle, owner.ToScreen);
        float ownerScale = MathF.Max(owner.Node.WorldScale.Y, .01f);
        var half = bg.Size / 2;

        float distance = owner.Height * ownerScale / 2 + k_gap + half.Y;
        float up = middle.Y + distance + half.Y <= Screen.Size.Y - k_margin ? 1 : -1;
        float x = Math.Clamp(middle.X, half.X + k_margin, Screen.Size.X - half.X - k_margin);
        Node.Position = new Vector3(x, middle.Y + up * distance, 0);
        Node.LocalScale = Vector3.One * float.Lerp(k_first_scale, 1, MathF.Min(age / k_pop_seconds, 1)) / ownerScale;

        float reach = half.X - 2 * k_gap;
        arrow.LocalPosition = new Vector3(Math.Clamp(middle.X - x, -reach, reach), -up * (half.Y - k_arrow_overlap), 0);
        arrow.LocalScale = new Vector3(1, up, 1);
    }
}
