namespace Convoy.Game;

/// <summary>Gives the text beside it the content of a language key, once when it starts. Of no use before the tables are loaded.</summary>
public sealed class XLanguageText : Component
{
    public string key = "";

    protected override void Start()
    {
        var label = Node.Get<Text>();
        if (label != null) label.Content = XLanguage.GetText(key);
    }
}
