using System.Numerics;

namespace Convoy.Game;

/// <summary>Keeps one broken copy of each model through all scenes, so that a model is fractured only once.</summary>
public sealed class xrfExplodeModelCreator : Component
{
    const float k_far_away = 10000;

    static xrfExplodeModelCreator? s_Instance;

    readonly Dictionary<string, Node> modelDict = [];

    public static xrfExplodeModelCreator instance
    {
        get
        {
            if (s_Instance != null) return s_Instance;
            s_Instance = Scenes.Find<xrfExplodeModelCreator>().Alive() ?? new Node("XRFExplodeModelCreator").Add<xrfExplodeModelCreator>();
            s_Instance.Node.Position = new Vector3(k_far_away);
            s_Instance.Node.Persist();
            return s_Instance;
        }
    }

    /// <summary>Takes the model over, unless one is stored under that name.</summary>
    public void AddModel(string name, Node? model)
    {
        if (model == null || !modelDict.TryAdd(name, model)) return;
        model.Name = name + "_clone";
        model.Active = false;
        model.SetParent(Node, keepWorldPose: false);
    }

    /// <summary>A new active copy, or null when no model has that name.</summary>
    public Node? GetModel(string name) => modelDict.TryGetValue(name, out var model) ? XTools.Clone(model) : null;

    public void Clear()
    {
        foreach (var model in modelDict.Values) model.Destroy();
        modelDict.Clear();
    }
}
