namespace Convoy.Engine;

public sealed class Toggle : Widget
{
    static readonly List<Toggle> row = [];

    Graphic? mark;
    bool on;

    public ToggleGroup? Group { get; set; }

    /// <summary>Asked at each click; true ignores it.</summary>
    [Live]
    public Func<bool>? RefusesClick { get; set; }

    /// <summary>Shown while the toggle is on.</summary>
    public Graphic? Mark
    {
        get => mark;
        set { mark = value; ShowMark(); }
    }

    public bool On
    {
        get => on;
        set
        {
            if (on == value || !value && IsLastOn) return;
            on = value;
            ShowMark();
            if (value) SwitchOthersOff();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Raised only on a change. A toggle that its group turns off is notified first.</summary>
    public event Action<bool>? Changed;
    public void ClearChanged() => Changed = null;

    internal override bool HasPressAnimation => true;

    /// <summary>On, and only another toggle of its group can turn it off.</summary>
    internal bool IsChosen => on && IsLastOn;

    bool IsLastOn => Group != null && !Group.AllowNone;

    protected internal override void Awake() => ShowMark();

    private protected override void HandlePointer(PointerEvent e)
    {
        if (e.Kind == PointerEventKind.Click && RefusesClick?.Invoke() != true) On = !on;
    }

    /// <summary>Searches the whole screen for the group's toggles: this is rare, and saves keeping a list up to date.</summary>
    void SwitchOthersOff()
    {
        if (Group == null) return;
        int from = row.Count;                                       // a handler may switch another toggle
        Node.Root.CollectBelow(row, inactiveToo: true);
        int to = row.Count;
        try
        {
            for (int i = from; i < to; i++)
            {
                var other = row[i];
                if (ReferenceEquals(other, this) || !other.on || !ReferenceEquals(other.Group, Group)) continue;
                other.on = false;
                other.ShowMark();
                other.Changed?.Invoke(false);
            }
        }
        finally { row.RemoveRange(from, to - from); }
    }

    void ShowMark()
    {
        if (mark == null || !IsAwake) return;
        if (ReferenceEquals(mark!.Node, Node)) mark.Enabled = on;
        else mark.Node.Active = on;
    }
}
