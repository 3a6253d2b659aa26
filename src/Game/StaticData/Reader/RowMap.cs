namespace Convoy.Game;

/// <summary>
/// The rows of one table by key. They are listed in an order of their own: for levels 1 to N it is N to 1, for other keys
/// it follows from where their hash puts them. Rules that take the first row that fits rely on this order, so it must
/// never change with the runtime or the machine.
/// </summary>
public sealed class RowMap<T> where T : class
{
    static readonly int[] sizes =
    [
        3, 7, 17, 37, 89, 197, 431, 919, 1931, 4049, 8419, 17519, 36353, 75431, 156437, 324449, 672827, 1395263, 2893249, 5999471,
    ];

    const long noNumber = long.MinValue;
    const long unsigned = 1L << 32;                    // keeps a uint key apart from the int of the same value

    struct Slot
    {
        public string? Text;
        public long Number;
        public int Hash;
        public T? Row;
    }

    Slot[] slots = new Slot[sizes[0]];
    T[]? rows;

    public int Count { get; private set; }

    /// <summary>All rows, in the order that rules rely on.</summary>
    public IReadOnlyList<T> Rows
    {
        get
        {
            if (rows != null) return rows;
            rows = new T[Count];
            int next = 0;
            for (int i = slots.Length - 1; i >= 0; i--)
                if (slots[i].Row is { } row) rows[next++] = row;
            return rows;
        }
    }

    /// <summary>All keys in the same order, each a string, an int or a uint.</summary>
    public IEnumerable<object> Keys
    {
        get
        {
            for (int i = slots.Length - 1; i >= 0; i--)
                if (slots[i].Row != null) yield return KeyOf(slots[i]);
        }
    }

    public T? Find(int key) => Find([], key, key);
    public T? Find(uint key) => Find([], unsigned + key, (int)key);
    public T? Find(ReadOnlySpan<char> key) => Find(key, noNumber, HashOf(key));

    /// <summary>False for a duplicate key; the existing row stays.</summary>
    public bool Add(object key, T row)
    {
        var slot = key switch
        {
            string text => new Slot { Text = text, Number = noNumber, Hash = HashOf(text), Row = row },
            int number => new Slot { Number = number, Hash = number, Row = row },
            uint number => new Slot { Number = unsigned + number, Hash = (int)number, Row = row },
            _ => throw new ArgumentException($"a {key.GetType().Name} cannot be a row key"),
        };
        if (Find(slot.Text, slot.Number, slot.Hash) != null) return false;

        if (Count >= (int)(0.72f * slots.Length)) Grow();
        Place(slots, slot);
        Count++;
        rows = null;
        return true;
    }

    public void Clear()
    {
        slots = new Slot[sizes[0]];
        rows = null;
        Count = 0;
    }

    T? Find(ReadOnlySpan<char> text, long number, int hash)
    {
        int step = Step(hash, slots.Length);
        for (int i = First(hash, slots.Length); slots[i].Row != null; i = (i + step) % slots.Length)
            if (slots[i].Hash == hash && slots[i].Number == number && text.SequenceEqual(slots[i].Text)) return slots[i].Row;
        return null;
    }

    void Grow()
    {
        var wider = new Slot[sizes[Array.IndexOf(sizes, slots.Length) + 1]];
        foreach (var slot in slots)
            if (slot.Row != null) Place(wider, slot);
        slots = wider;
    }

    static void Place(Slot[] slots, in Slot added)
    {
        int i = First(added.Hash, slots.Length), step = Step(added.Hash, slots.Length);
        while (slots[i].Row != null) i = (i + step) % slots.Length;
        slots[i] = added;
    }

    static int First(int hash, int size) => (hash & int.MaxValue) % size;
    static int Step(int hash, int size) => 1 + (int)((uint)(hash & int.MaxValue) * 101 % (uint)(size - 1));

    /// <summary>Our own hash, because the runtime's string hash is randomised per process.</summary>
    internal static int HashOf(ReadOnlySpan<char> text)
    {
        int even = 5381, odd = 5381;
        for (int i = 0; i < text.Length; i++)
        {
            if (i % 2 == 0) even = even * 33 ^ text[i];
            else odd = odd * 33 ^ text[i];
        }
        return even + odd * 1566083941;
    }

    static object KeyOf(in Slot slot) => slot switch
    {
        { Text: { } text } => text,
        { Number: >= unsigned } => (uint)(slot.Number - unsigned),
        _ => (int)slot.Number,
    };
}
