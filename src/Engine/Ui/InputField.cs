/*
 * Edits a line of text while the dispatcher has this node selected. Update passes typed characters
 * to Type, which assigns the result to Content; that setter refreshes label and hint through Show,
 * then raises Changed. ShowCaret blinks an Image that is made under the label when first needed.
 */
using System.Numerics;
using System.Text;

namespace Convoy.Engine;

/// <summary>One line of text that the player types. A press selects it, a press elsewhere leaves it.</summary>
public sealed class InputField : Widget
{
    const double blinkSeconds = .5;

    Text? label;
    Graphic? hint;
    string content = "";
    Image? caret;
    /// <summary>
    /// Start of the blink cycle. A pointer event or typing resets it, so the caret shows at once.
    /// </summary>
    double since;

    public Text? Label { get => label; set { label = value; Show(); } }

    /// <summary>Shown while the field is empty.</summary>
    public Graphic? Hint { get => hint; set { hint = value; Show(); } }

    public string Content
    {
        get => content;
        set
        {
            if (content == value) return;
            content = value ?? "";
            Show();
            Changed?.Invoke(content);
        }
    }

    /// <summary>In characters; 0 means no limit.</summary>
    public int MaxLength { get; set; }

    public event Action<string>? Changed;

    /// <summary>The player has pressed the enter key.</summary>
    public event Action<string>? Entered;

    bool Selected => UiDispatcher.Current is { } dispatcher && ReferenceEquals(dispatcher.Selected, Node);

    protected internal override void Awake() => Show();

    protected internal override void Update()
    {
        bool selected = Selected && Interactable;
        if (selected && Pointer.Typed.Length > 0) Type(Pointer.Typed);
        // An existing caret is also updated after the selection is lost, to hide it.
        if (selected || caret != null) ShowCaret(selected);
    }

    private protected override void HandlePointer(PointerEvent e) => since = Time.RealNow;

    void Type(string typed)
    {
        since = Time.RealNow;
        // Edits a local string, so several characters in one frame raise Changed at most once.
        string text = content;
        foreach (var key in typed.EnumerateRunes())
        {
            // Removes both halves of a surrogate pair, so that no half character is left.
            if (key.Value == '\b') text = text.Length == 0 ? "" : text[..^(char.IsLowSurrogate(text[^1]) && text.Length > 1 ? 2 : 1)];
            else if (key.Value == '\n')
            {
                Content = text;
                UiDispatcher.Current!.Selected = null;
                Entered?.Invoke(content);
                return;
            }
            else if (!Rune.IsControl(key) && (MaxLength == 0 || text.Length + key.Utf16SequenceLength <= MaxLength)) text += key;
        }
        Content = text;
    }

    void Show()
    {
        // Values may be set before Awake, which then shows them.
        if (!IsAwake) return;
        if (label != null) label!.Content = content;
        if (hint != null) hint!.Node.Active = content.Length == 0;
    }

    void ShowCaret(bool selected)
    {
        if (label == null) return;
        if (caret == null)
        {
            caret = new Node("caret", label!.Node).Add<Image>();
            caret.CatchesPointer = false;
        }
        // Half a second on, half a second off: the caret shows 0.3 s after since, not at 0.7 s,
        // and again at 1.1 s.
        caret!.Enabled = selected && (Time.RealNow - since) % (2 * blinkSeconds) < blinkSeconds;
        if (!caret.Enabled) return;
        caret.Colour = label!.Colour;
        caret.Rect.SizeDelta = new Vector2(MathF.Max(2, label.Size / 14), label.Size);
        caret.Node.LocalPosition = new Vector3(label.End, 0);
    }
}
