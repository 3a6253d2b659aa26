using System.Numerics;
using Raylib_cs;
using SkiaSharp;

namespace Convoy.Desktop;

/// <summary>One texture for all characters and icons, each at the pixel size at which it is drawn.</summary>
sealed unsafe class Atlas : IDisposable
{
    // Half this size overflows when the chapter map opens, and growing takes 0.3 s.
    public const int firstSize = 4096;

    const int largestSize = 8192;

    readonly List<Shelf> shelves = [];
    int top;
    bool full, fresh;

    public Atlas() => Create(firstSize);

    public uint Texture { get; private set; }
    public int Size { get; private set; }

    /// <summary>
    /// Copies a bitmap in, premultiplied as Skia made it. An empty piece when there is no room: see <see cref="MakeRoom"/>.
    /// </summary>
    public AtlasPiece Add(SKBitmap picture, int left = 0, int top = 0)
    {
        if (!Place(picture.Width, picture.Height, out int x, out int y))
        {
            full = true;
            return default;
        }
        Rlgl.UpdateTexture(Texture, x, y, picture.Width, picture.Height, PixelFormat.UncompressedR8G8B8A8, (void*)picture.GetPixels());
        return new(x, y, picture.Width, picture.Height, left, top);
    }

    /// <summary>
    /// After a frame that did not fit: empties the atlas, or enlarges it when it had just been emptied. True when the frame has to be
    /// composed again; all pieces are invalid then.
    /// </summary>
    public bool MakeRoom()
    {
        if (!full) { fresh = false; return false; }
        if (fresh && Size == largestSize) return false;
        if (fresh) Create(Size * 2);
        Clear();
        return true;
    }

    public void Clear()
    {
        shelves.Clear();
        top = 0;
        full = false;
        fresh = true;
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    void Create(int size)
    {
        if (Texture != 0) Rlgl.UnloadTexture(Texture);
        Size = size;
        Texture = Rlgl.LoadTexture(null, size, size, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(Texture, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
    }

    /// <summary>Pictures are packed side by side on shelves; each goes to the lowest shelf that wastes little of its height.</summary>
    bool Place(int width, int height, out int x, out int y)
    {
        x = y = 0;
        if (width > Size) return false;
        int best = LowestShelf(width, height, height * 1.3f + 8);
        if (best < 0 && Size - top < height) best = LowestShelf(width, height, Size);      // wasteful, but better than starting over
        if (best < 0)
        {
            int step = Math.Max(4, (int)BitOperations.RoundUpToPowerOf2((uint)height) / 16);        // so that slightly higher ones fit too
            int room = Math.Min((height + step - 1) / step * step, Size - top);
            if (room < height) return false;
            best = shelves.Count;
            shelves.Add(new(top, room, 0));
            top += room;
        }
        (x, y) = (shelves[best].Used, shelves[best].Y);
        shelves[best] = shelves[best] with { Used = x + width };
        return true;
    }

    /// <summary>The index of the lowest shelf with room for a picture, or -1.</summary>
    int LowestShelf(int width, int height, float maxHeight)
    {
        int best = -1;
        for (int i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (shelf.Height < height || shelf.Height > maxHeight || shelf.Used + width > Size) continue;
            if (best < 0 || shelf.Height < shelves[best].Height) best = i;
        }
        return best;
    }

    readonly record struct Shelf(int Y, int Height, int Used);
}
