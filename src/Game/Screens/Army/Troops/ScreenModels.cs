using System.Numerics;

namespace Convoy.Game;

/// <summary>Puts a troop's model on a screen, where it neither walks nor collides.</summary>
public static class ScreenModels
{
    const string k_layer = "UI";

    /// <returns>Null when there is no such model.</returns>
    public static Node? Place(string path, Node anchor)
    {
        if (XTools.Clone(path) is not { } model) return null;
        model.SetParent(anchor, keepWorldPose: false);
        model.LocalPosition = Vector3.Zero;
        XTools.ChangeLayer(model, k_layer);
        if (model.Get<PathAgent>() is { } agent) agent.Enabled = false;
        if (model.Get<CharacterCapsule>() is { } body) body.Enabled = false;
        return model;
    }
}
