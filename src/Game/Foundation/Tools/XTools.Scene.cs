namespace Convoy.Game;

public static partial class XTools
{
    /// <summary>Sets the text only if it differs.</summary>
    public static void SetText(Text? widget, string text)
    {
        if (widget != null && widget.Content != text) widget.Content = text;
    }

    public static void SetText(XBmpNum? widget, string text)
    {
        if (widget != null && widget.text != text) widget.text = text;
    }

    /// <summary>The clip's length in seconds, 0 when the animator has none of that name.</summary>
    public static float GetAnimatorLength(Animator animator, string name) => animator.Set?.Find(name)?.Length ?? 0;

    /// <summary>The current state's length in seconds. Animators have only layer 0; any other gives 0.</summary>
    public static float get_anim_length(Animator animator, int layer) => layer == 0 ? animator.StateLength : 0;

    public static void MeshRendererCastShadow(SolidModel model, bool on) => model.CastsShadow = on;

    /// <summary>Lays out the direct children, then the object itself.</summary>
    public static void ForceRebuildLayout(Node root)
    {
        for (int i = 0; i < root.ChildCount; i++) root.Children[i].Get<UiRect>()?.RebuildLayout();
        root.Get<UiRect>()?.RebuildLayout();
    }

    /// <summary>The first object of that name or path below the root, nearer ones first.</summary>
    public static Node? DeepFindChild(Node root, string name)
    {
        var found = root.Find(name);
        for (int i = 0; found == null && i < root.ChildCount; i++) found = DeepFindChild(root.Children[i], name);
        return found;
    }

    public static void ChangeLayer(Node root, string layerName) => ChangeLayer(root, Layers.Find(layerName));

    /// <summary>Puts the whole tree on a layer. An unknown layer is logged and changes nothing.</summary>
    public static void ChangeLayer(Node root, int layer)
    {
        if (layer == Layers.Unknown)
        {
            Log.Info("Layer中不存在,请手动添加LayerName");
            return;
        }
        root.Layer = layer;
        for (int i = 0; i < root.ChildCount; i++) ChangeLayer(root.Children[i], layer);
    }

    public static string GetNetworkType() => Device.Reach switch
    {
        Reach.None => "not_reachable",
        Reach.Mobile => "4g/5g",
        Reach.LocalNetwork => "wifi",
        _ => "",
    };

    public static bool IsConnectNet() => Device.Reach != Reach.None;

    /// <summary>Runs the callback once there is a network; until then a toast tells the player.</summary>
    public static void NetCheckRetry(Action? callback)
    {
        const float k_retry_seconds = 5;
        if (IsConnectNet()) { callback?.Invoke(); return; }
        XNewTipsUi.Tip(XLanguage.ChangeText("联网失败，正在重试", "Connection lost, Retrying"));
        XLater.Do(() => NetCheckRetry(callback), k_retry_seconds);
    }
}
