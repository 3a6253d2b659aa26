namespace Convoy.Desktop;

/// <summary>A colour, an atlas image, or a panel computed per pixel. The later ones cost several times more.</summary>
enum UiPaint { Plain, Picture, Panel }
