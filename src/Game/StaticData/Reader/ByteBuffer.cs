/*
 * Reads through a cursor over a given array and writes to a separate growing list, so written
 * bytes can be read back only by passing Written() to a new buffer. Reads go through Take, which
 * checks the length, and multi-byte writes through Add. The data carries no field names or types,
 * so reads must repeat the order and widths of the writes.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;

namespace Convoy.Game;

/// <summary>The bytes of a table file: little-endian numbers and fixed-width strings, one after another.</summary>
public sealed class ByteBuffer
{
    byte[] mTarUnpackArray;
    /// <summary>
    /// Index of the next unread byte.
    /// </summary>
    int mCurUnpackPos;
    readonly List<byte> mTarPackList = [];

    /// <summary>For writing.</summary>
    public ByteBuffer() : this([]) { }

    /// <summary>For reading.</summary>
    public ByteBuffer(byte[] bytes) => mTarUnpackArray = bytes;

    public byte ReadByte() => Take(1)[0];
    public short ReadShort() => BinaryPrimitives.ReadInt16LittleEndian(Take(2));
    public ushort ReadUShort() => BinaryPrimitives.ReadUInt16LittleEndian(Take(2));
    public int ReadInt() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));
    public uint ReadUInt() => BinaryPrimitives.ReadUInt32LittleEndian(Take(4));
    public long ReadLong() => BinaryPrimitives.ReadInt64LittleEndian(Take(8));
    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));
    /// <summary>
    /// Copied, because Take returns a view of the array itself.
    /// </summary>
    public byte[] ReadBytes(int count) => Take(count).ToArray();

    /// <summary>A string ends before the first zero byte, or fills its whole width.</summary>
    public string ReadString(int width)
    {
        // The whole width is consumed even if the text is shorter: "abc" in a width of 8 still
        // moves the cursor by 8. Width counts UTF-8 bytes, not characters.
        var field = Take(width);
        int end = field.IndexOf((byte)0);
        return Encoding.UTF8.GetString(end < 0 ? field : field[..end]);
    }

    public void WriteByte(byte value) => mTarPackList.Add(value);
    public void WriteShort(short value) => BinaryPrimitives.WriteInt16LittleEndian(Add(2), value);
    public void WriteUShort(ushort value) => BinaryPrimitives.WriteUInt16LittleEndian(Add(2), value);
    public void WriteInt(int value) => BinaryPrimitives.WriteInt32LittleEndian(Add(4), value);
    public void WriteUInt(uint value) => BinaryPrimitives.WriteUInt32LittleEndian(Add(4), value);
    public void WriteLong(long value) => BinaryPrimitives.WriteInt64LittleEndian(Add(8), value);
    public void WriteFloat(float value) => BinaryPrimitives.WriteSingleLittleEndian(Add(4), value);

    /// <summary>Pads to the width with zero bytes. A string that is wider throws.</summary>
    public void WriteString(string text, int width) => Encoding.UTF8.GetBytes(text, Add(width));

    public byte[] Written() => [.. mTarPackList];

    public void Close()
    {
        mTarUnpackArray = [];
        mTarPackList.Clear();
    }

    ReadOnlySpan<byte> Take(int count)
    {
        // Checked before the cursor moves, so a failed read leaves it in place: at 8 of 10 bytes,
        // ReadInt throws since 4 > 2. Subtracting avoids the overflow that adding a huge count
        // could cause.
        if (count > mTarUnpackArray.Length - mCurUnpackPos) throw new EndOfStreamException($"the file ends at byte {mTarUnpackArray.Length}");
        mCurUnpackPos += count;
        return mTarUnpackArray.AsSpan(mCurUnpackPos - count, count);
    }

    Span<byte> Add(int count)
    {
        int start = mTarPackList.Count;
        CollectionsMarshal.SetCount(mTarPackList, start + count);
        // Taken after SetCount, which may move the list to a new array; the span must be filled
        // before the list grows again.
        var added = CollectionsMarshal.AsSpan(mTarPackList)[start..];
        // SetCount can expose old bytes, and WriteString relies on zeros for its padding.
        added.Clear();
        return added;
    }
}
