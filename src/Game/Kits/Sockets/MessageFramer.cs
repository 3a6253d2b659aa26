using System.Text;

namespace Convoy.Game.MyNet;

/// <summary>Cuts a stream of UTF-8 bytes into the messages between its "#" marks, however the network splits it.</summary>
/// <param name="maxLength">A longer message is dropped whole.</param>
public sealed class MessageFramer(int maxLength)
{
    readonly Decoder decoder = Encoding.UTF8.GetDecoder();
    readonly StringBuilder pending = new();
    bool isTooLong;

    /// <summary>The messages that these bytes complete, without the empty ones.</summary>
    public List<string> Feed(ReadOnlySpan<byte> bytes)
    {
        var text = new char[Encoding.UTF8.GetMaxCharCount(bytes.Length)].AsSpan();
        text = text[..decoder.GetChars(bytes, text, flush: false)];
        List<string> messages = [];
        for (int end; (end = text.IndexOf(MyMsgMgr.k_jinghao)) >= 0; text = text[(end + 1)..])
        {
            Append(text[..end]);
            if (pending.Length > 0) messages.Add(pending.ToString());
            pending.Clear();
            isTooLong = false;
        }
        Append(text);
        return messages;
    }

    void Append(ReadOnlySpan<char> piece)
    {
        isTooLong |= pending.Length + piece.Length > maxLength;
        if (isTooLong) pending.Clear();
        else pending.Append(piece);
    }
}
