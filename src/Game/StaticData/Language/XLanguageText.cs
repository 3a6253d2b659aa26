namespace Convoy.Game;

/// <summary>Sets the object's text from a language key, once, in Start. The tables must be loaded by then.</summary>
public sealed class XLanguageText : Component
{
    public string key = "";

    protected override void Start()
    {
        var label = Node.Get<Text>();
        if (label != null) label.Content = XLanguage.GetText(key);
    }
}
