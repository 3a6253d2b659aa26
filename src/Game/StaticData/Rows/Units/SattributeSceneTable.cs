namespace Convoy.Game;

/// <summary>Another model for a unit type in one scene.</summary>
public sealed class SattributeSceneTable : ITableLoad
{
    [Width(64)] public string id = "";       // scene_attr_id
    [Width(128)] public string scene = "";   // name of the battle scene
    [Width(16)] public string attr_id = "";  // SattributeTable
    [Width(64)] public string res = "";      // template of the model
}
