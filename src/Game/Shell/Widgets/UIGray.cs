namespace Convoy.Game;

/// <summary>Greys out images, and restores them.</summary>
public static class UIGray
{
    static Material? grayMat;

    public static Material? GetGrayMat()
    {
        grayMat ??= Material.Named(Material.Grey);
        if (grayMat is null) Log.Info("null");
        return grayMat;
    }

    public static void SetUIGray(Image image) => image.Material = GetGrayMat();
    public static void Recovery(Image image) => image.Material = null;

    // Greys out all active images in the tree.
    public static void SetUIGray(Node go) => ForAll(go, SetUIGray);
    public static void Recovery(Node go) => ForAll(go, Recovery);
    public static void SetUIGray(Component component) => SetUIGray(component.Node);
    public static void Recovery(Component component) => Recovery(component.Node);

    /// <summary>Greys or restores all active images in the tree.</summary>
    public static void Set(Node go, bool isGrey) => ForAll(go, isGrey ? SetUIGray : Recovery);

    static void ForAll(Node go, Action<Image> change)
    {
        foreach (var image in go.GetAllBelow<Image>()) change(image);
    }
}
