using System.Numerics;

namespace Convoy.Game;

/// <summary>
/// Scales an object that is laid out for a screen 1080 wide, and on a taller screen moves its top and bottom parts out to the edges.
/// </summary>
public sealed class XUiScale : Component
{
    static int width = 1080;

    public static int ScreenWidth
    {
        get => width > 0 ? width : (int)Screen.Width;
        set => width = value;
    }

    public static UiBox safeArea => Screen.SafeArea;

    public List<Node> tops = [], bottoms = [];

    readonly Dictionary<Node, float> orgis = [];

    public static float ToScreenPoint(float p) => Screen.Width * p / ScreenWidth;
    public static Vector2 ToScreenPoint(Vector2 p) => Screen.Width * p / ScreenWidth;
    public static Vector3 ToScreenPoint(Vector3 p) => Screen.Width * p / ScreenWidth;
    public static float ToUiPoint(float p) => ScreenWidth * p / Screen.Width;
    public static Vector2 ToUiPoint(Vector2 p) => ScreenWidth * p / Screen.Width;
    public static Vector3 ToUiPoint(Vector3 p) => ScreenWidth * p / Screen.Width;

    public static void staticUpdateCameraToBottom() => staticUpdateCameraToBottom(Camera.Main);

    /// <summary>Shifts the view so that the scene stays at the lower edge of a screen that is taller than 9:16.</summary>
    public static void staticUpdateCameraToBottom(Camera? camera)
    {
        if (camera == null) return;
        int extra = (int)(Screen.Height - 2 * safeArea.Min.Y) * ScreenWidth / (int)Screen.Width - ScreenWidth * 16 / 9;
        camera.LensShift = new Vector2(0, (float)extra / (ScreenWidth * 12 / 9));
    }

    public void AddTop(Node trans) => tops.Add(trans);
    public void AddBottom(Node trans) => bottoms.Add(trans);

    protected override void Update()
    {
        Node.LocalScale = new Vector3(Screen.Width / ScreenWidth);
        int extra = ((int)safeArea.Size.Y * ScreenWidth / (int)Screen.Width - ScreenWidth * 16 / 9) / 2;
        Shift(tops, extra);
        Shift(bottoms, -extra);
        staticUpdateCameraToBottom();
    }

    void Shift(List<Node> edge, int delta)
    {
        foreach (var node in edge)
        {
            if (node == null) continue;
            if (!orgis.TryGetValue(node, out float first)) orgis[node] = first = node.LocalPosition.Y;
            node.LocalPosition = new Vector3(node.LocalPosition.X, first + delta, 0);
        }
    }
}
