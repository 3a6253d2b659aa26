namespace Convoy.Game;

/// <summary>Sets the object's image from a language key. It stays invisible until the tables are loaded.</summary>
public sealed class XLanguageImage : Component
{
    public string key = "";

    Image? image;
    float orgi_a;
    bool isInit;

    protected override void Start()
    {
        image = Node.Get<Image>();
        if (XLanguage.isInit()) Show();
        else if (image != null)
        {
            orgi_a = image.Colour.A;
            image.Colour = image.Colour.WithAlpha(0);
        }
    }

    protected override void Update()
    {
        if (isInit || !XLanguage.isInit()) return;
        if (image != null) image.Colour = image.Colour.WithAlpha(orgi_a);
        Show();
    }

    void Show()
    {
        isInit = true;
        if (image != null) XLanguage.ChangeImage(image, key);
    }
}
