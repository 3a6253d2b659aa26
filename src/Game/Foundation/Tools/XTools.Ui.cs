using System.Numerics;

namespace Convoy.Game;

public static partial class XTools
{
    static readonly List<Node> picked = [];

    /// <summary>The scroll position, from 0 to 1 on each axis, that brings the item to the middle of the viewport.</summary>
    /// <param name="scroll">The rectangle of the scroll view itself.</param>
    public static Vector2 ScrollNevigateItem(UiRect scroll, UiRect viewport, UiRect content, UiRect item)
    {
        var current = scroll.Node.Need<ScrollView>().Normalised;
        var delta = scroll.Node.PointToLocal(ConvertLocalPosToWorldPos(viewport)) - scroll.Node.PointToLocal(ConvertLocalPosToWorldPos(item));
        var room = content.Size - viewport.Size;
        return new Vector2(Along(current.X, delta.X, room.X), Along(current.Y, delta.Y, room.Y));

        static float Along(float current, float delta, float room) => room <= 0 ? current : Math.Clamp(current - delta / room, 0, 1);
    }

    /// <summary>The topmost widget under a screen point, or null.</summary>
    public static Node? GetFirstPickUiObject(Vector2 screenPoint)
    {
        var dispatcher = UiDispatcher.Current;
        if (dispatcher == null) return null;
        dispatcher.HitsAt(screenPoint, picked);
        return picked.Count > 0 ? picked[0] : null;
    }

    /// <summary>The topmost widget under the pointer is one of these objects, or a part of one.</summary>
    public static bool IsPointerOn(params ReadOnlySpan<Node> objects)
    {
        for (var hit = GetFirstPickUiObject(Pointer.Position); hit != null; hit = hit.Parent)
            foreach (var one in objects)
                if (hit == one) return true;
        return false;
    }

    /// <summary>Runs the callback when the pointer is not over the UI, or a widget other than these is selected.</summary>
    public static void OnNoClickCurUi(Node[] own, Action callback)
    {
        var dispatcher = UiDispatcher.Current;
        if (dispatcher == null) return;
        if (!dispatcher.PointerOverUi || dispatcher.Selected != null && !own.Contains(dispatcher.Selected)) callback();
    }

    public static void OnNoClickCurUi(Node own, Action callback) => OnNoClickCurUi([own], callback);
}
