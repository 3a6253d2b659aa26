namespace Convoy.Desktop;

/// <summary>An image in the <see cref="Atlas"/>, in pixels; empty when there is nothing to draw.</summary>
/// <param name="Left">From the image's origin to its left edge.</param>
/// <param name="Top">From the image's origin down to its upper edge.</param>
readonly record struct AtlasPiece(int X, int Y, int Width, int Height, int Left = 0, int Top = 0);
