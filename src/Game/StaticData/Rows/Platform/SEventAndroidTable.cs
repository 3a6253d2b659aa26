namespace Convoy.Game;

/// <summary>The attribution tracker's short token for an analytics event.</summary>
public sealed class SEventAndroidTable : ITableLoad
{
    [Width(64)] public string id = "";     // event key
    [Width(16)] public string token = "";
}
