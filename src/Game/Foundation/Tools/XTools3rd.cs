using System.Numerics;
using System.Text.Json.Nodes;
using System.Xml.Linq;

namespace Convoy.Game;

/// <summary>Tools for scroll views and documents.</summary>
public static class XTools3rd
{
    public static Vector3 ConvertLocalPosToWorldPos(UiRect rect) => XTools.ConvertLocalPosToWorldPos(rect);
    public static Vector3 GetWidgetWorldPoint(UiRect rect) => XTools.ConvertLocalPosToWorldPos(rect);
    public static Vector3 GetWorldPointInWidget(UiRect rect, Vector3 worldPoint) => rect.Node.PointToLocal(worldPoint);

    /// <summary>Scrolls at once so that the item is centred. It must be a direct child of the content.</summary>
    /// <param name="realtime">Works during a pause too.</param>
    public static void ScrollNevigateItem(Node item, bool realtime)
    {
        var tween = ScrollTo(item, 0);
        if (realtime) tween.OnRealTime();
    }

    /// <summary>The same, animated over the given seconds.</summary>
    public static void CenterOnItem(UiRect item, float time)
    {
        Node viewport = item.Node.Parent!.Parent!, scroll = viewport.Parent!;
        Log.Info($"Item Anchor Pos In Scroll: {scroll.PointToLocal(GetWidgetWorldPoint(item))}");
        Log.Info($"Target Anchor Pos In Scroll: {scroll.PointToLocal(GetWidgetWorldPoint(viewport.Need<UiRect>()))}");
        ScrollTo(item.Node, time);
    }

    static Tween ScrollTo(Node item, float time)
    {
        Node content = item.Parent!, viewport = content.Parent!, scroll = viewport.Parent!;
        var position = XTools.ScrollNevigateItem(scroll.Need<UiRect>(), viewport.Need<UiRect>(), content.Need<UiRect>(), item.Need<UiRect>());
        return Tween.Scroll(scroll.Need<ScrollView>(), position, time);
    }

    /// <param name="is_res">The path names a resource of the game instead of a file.</param>
    /// <returns>Null when it is missing.</returns>
    public static JsonNode? loadJsonFile(string path, bool is_res) => Text(path, is_res) is { } text ? JsonNode.Parse(text) : null;

    public static XDocument? loadXmlFile(string path, bool is_res) => Text(path, is_res) is { } text ? XDocument.Parse(text) : null;

    static string? Text(string path, bool is_res)
    {
        string? text = is_res ? Resources.Text(path) : File.Exists(path) ? File.ReadAllText(path) : null;
        return text == "" ? null : text;
    }
}
