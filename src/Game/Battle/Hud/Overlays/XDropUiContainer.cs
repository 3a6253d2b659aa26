namespace Convoy.Game;

/// <summary>The parent of all drop pop-ups. It belongs to the scene and is made on first use.</summary>
public static class XDropUiContainer
{
    static Node? container_;

    public static Node container => container_ == null ? container_ = new Node(nameof(XDropUiContainer)) : container_;

    /// <summary>Clones a pop-up into the container and adds its logic.</summary>
    public static T Add<T>(string template) where T : Component, new()
    {
        var popUp = XTools.Clone(template)!;
        popUp.SetParent(container);
        return popUp.Add<T>();
    }
}
