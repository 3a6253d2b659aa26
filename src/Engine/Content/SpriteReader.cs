/*
 * Parses an XML image only as far as its root element and takes the sprite's size from there.
 * Problems are added to the faults, yet a sprite is still returned, with 0 for a length that can't
 * be read.
 */
using System.Globalization;
using System.Xml;

namespace Convoy.Engine;

/// <summary>Reads a vector image's native size from its width and height, or from its viewBox.</summary>
static class SpriteReader
{
    public static Sprite Read(string path, byte[] file, Faults faults)
    {
        try
        {
            var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null };
            using var reader = XmlReader.Create(new MemoryStream(file), settings);
            reader.MoveToContent();
            string[] box = (reader.GetAttribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
            // With no width attribute, the third viewBox number counts: "0 0 64 32" gives 64, and
            // 32 for the height below.
            float width = Length(reader.GetAttribute("width") ?? (box.Length == 4 ? box[2] : ""));
            float height = Length(reader.GetAttribute("height") ?? (box.Length == 4 ? box[3] : ""));
            if (reader.LocalName != "svg") faults.Add(1, $"the picture begins with <{reader.LocalName}>, not with <svg>");
            else if (width <= 0 || height <= 0) faults.Add(1, "the picture has no size: give it a viewBox");
            return new Sprite { Path = path, Width = width, Height = height };
        }
        catch (XmlException fault)
        {
            faults.Add(Math.Max(1, fault.LineNumber), fault.Message);
            return new Sprite { Path = path };
        }
    }

    /// <summary>
    /// "24px" gives 24; "50%", empty text and infinity give 0.
    /// </summary>
    static float Length(string text) =>
        float.TryParse(text.Replace("px", ""), NumberStyles.Float, CultureInfo.InvariantCulture, out float length) && float.IsFinite(length)
            ? length
            : 0;
}
