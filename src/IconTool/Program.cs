using Convoy.Desktop;
using SkiaSharp;

// IconTool FILE    writes the window's icon as an .ico file, for the program that is published for Windows
int[] sizes = [16, 32, 48, 256];
byte[][] pictures = [.. sizes.Select(static size =>
{
    using var picture = WindowIcon.Paint(size) ?? throw new InvalidDataException("the icon can't be drawn");
    using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
    return png.ToArray();
})];

const int headLength = 6, entryLength = 16;
const short isIcon = 1, planes = 1, bitsPerPixel = 32;
using var file = new BinaryWriter(File.Create(args[0]));
file.Write((short)0);
file.Write(isIcon);
file.Write((short)sizes.Length);
int start = headLength + entryLength * sizes.Length;
for (int i = 0; i < sizes.Length; i++)
{
    file.Write((byte)sizes[i]);                             // 256 is written as 0
    file.Write((byte)sizes[i]);
    file.Write((short)0);
    file.Write(planes);
    file.Write(bitsPerPixel);
    file.Write(pictures[i].Length);
    file.Write(start);
    start += pictures[i].Length;
}
foreach (byte[] picture in pictures) file.Write(picture);
