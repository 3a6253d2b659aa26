using System.Numerics;

namespace Convoy.Engine;

/// <summary>
/// A long vertical list that recycles a few row objects. It fills the content of the scroll view on its object; all rows are as high as
/// their template.
/// </summary>
public sealed class RecyclingList : UiPart
{
    sealed class Row(Node node)
    {
        public readonly Node Node = node;
        public int Index = -1;
    }

    readonly List<Row> rows = [];
    ScrollView? view;
    Node? template;
    string rowTemplate = "";
    int count;
    bool reported;

    /// <summary>Path of the template of one row.</summary>
    public string RowTemplate
    {
        get => rowTemplate;
        set { rowTemplate = value; template = null; reported = false; }
    }

    public int Count { get => count; set => count = Math.Max(0, value); }

    /// <summary>Units between two rows.</summary>
    public float Spacing { get; set; }

    /// <summary>Fills a row object for an index. Rows are reused for other indices.</summary>
    public Action<Node, int>? FillRow { get; set; }

    /// <summary>Shows the list from the index on, as far as it reaches, and fills all rows.</summary>
    public void ShowFrom(int index)
    {
        if (!Prepare()) return;
        view!.Stop();
        var content = view.Content!;
        float above = Math.Clamp(index * Step, 0, MathF.Max(0, content.Height - view.Window.Height));
        content.AnchoredPosition += new Vector2(0, above - Above);
        Refresh();
    }

    /// <summary>Refills the visible rows in place.</summary>
    public void Refresh() => Arrange(fillAll: true);

    protected internal override void LateUpdate() => Arrange(fillAll: false);

    float Step => template!.Rect!.Height + Spacing;

    /// <summary>Length of the content that is hidden above the window.</summary>
    float Above
    {
        get
        {
            var content = view!.Content!;
            return content.Node.LocalPosition.Y + content.Box.Max.Y - view.Window.Box.Max.Y;
        }
    }

    bool Prepare()
    {
        if (view == null) view = Node.Get<ScrollView>();
        if (template == null) template = Resources.Template(rowTemplate);
        if (view == null || view!.Content == null || template is not { Rect: not null })
        {
            if (!reported) Log.Error($"{Node.PathName}: the list needs a scroll view with a content, and '{rowTemplate}' as the template of a row");
            reported = true;
            return false;
        }
        var content = view.Content!;
        if (content.Layout is not null) content.Layout.Enabled = false;     // recycled rows are not in sibling order
        if (content.Fit is not null) content.Fit.Enabled = false;
        float above = Above, length = MathF.Max(0, count * Step - Spacing);
        if (content.Height != length)
        {
            content.SetLength(1, length);
            content.AnchoredPosition += new Vector2(0, above - Above);
        }
        return true;
    }

    /// <summary>Gives every visible index a row, after freeing the rows that scrolled out of view.</summary>
    void Arrange(bool fillAll)
    {
        if (rowTemplate.Length == 0 || !Prepare()) return;
        var content = view!.Content!;
        ForgetLostRows(content.Node);
        int first = Math.Max(0, (int)MathF.Floor(Above / Step));
        int end = Math.Min(count, (int)MathF.Ceiling((Above + view.Window.Height) / Step));
        foreach (var row in rows)
            if (row.Index < first || row.Index >= end) row.Index = -1;
        for (int index = first; index < end; index++)
        {
            var row = RowAt(index);
            if (row is null) Show(Free(content.Node), index);
            else if (fillAll) FillRow?.Invoke(row.Node, index);
        }
        foreach (var row in rows)
            if (row.Index < 0) row.Node.Active = false;
    }

    void Show(Row row, int index)
    {
        row.Index = index;
        row.Node.Active = true;
        row.Node.Rect!.PlaceFromEdge(1, index * Step, template!.Rect!.Height);
        FillRow?.Invoke(row.Node, index);
    }

    Row? RowAt(int index)
    {
        foreach (var row in rows)
            if (row.Index == index) return row;
        return null;
    }

    Row Free(Node content)
    {
        foreach (var row in rows)
            if (row.Index < 0) return row;
        var made = new Row(Node.Clone(template!, content));
        rows.Add(made);
        return made;
    }

    /// <summary>Others may have destroyed rows, or taken them out of the list.</summary>
    void ForgetLostRows(Node content)
    {
        for (int i = rows.Count - 1; i >= 0; i--)
            if (rows[i].Node == null || !ReferenceEquals(rows[i].Node.Parent, content)) rows.RemoveAt(i);
    }
}
