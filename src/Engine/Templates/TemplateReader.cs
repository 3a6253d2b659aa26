/*
 * Turns the indented lines of one file into a tree of nodes with components. Read feeds each line
 * to ReadLine, which finds the line's parent on the open stack and creates objects and components
 * at once. Field values, solids and placements are queued for Finish, which applies them when the
 * whole tree exists. Faults are collected with their line numbers while reading goes on, so one
 * pass can report several mistakes and still return a tree. The state belongs to one file.
 */
namespace Convoy.Engine;

/// <summary>
/// Makes the object tree that a file describes. First all objects are created, then the components are filled, as these refer to
/// objects further below, then rectangles are placed, as a sprite supplies its native size.
/// </summary>
sealed class TemplateReader
{
    /// <summary>What the next deeper line belongs to: an object, a component that takes more fields, or a component that could not be made.</summary>
    readonly record struct Open(Node Node, Component? Component = null, bool Broken = false);
    /// <summary>
    /// A component has one of these for its + line and one for each deeper line, so a fault is
    /// reported at the line that holds the field.
    /// </summary>
    readonly record struct Filling(Component Component, int Line, IReadOnlyList<Item> Items);
    readonly record struct Placing(Node Node, int Line, Placement Placement, bool IsNew);

    readonly Faults faults;
    readonly string fileName;
    /// <summary>
    /// Entry i is the line last opened at depth i, so the count is the greatest depth that the next
    /// line may have. Lines of fields and solids open nothing.
    /// </summary>
    readonly List<Open> open = [];
    readonly List<Filling> fillings = [];
    /// <summary>
    /// Components made for this file; those found on an included object are not checked for unbound
    /// fields in Finish.
    /// </summary>
    readonly List<(Component Component, int Line)> added = [];
    readonly List<Placing> placings = [];
    readonly Dictionary<Node, List<Solid>> solids = [];

    /// <summary>Objects included from other files: on these, a component line edits the existing component.</summary>
    readonly HashSet<Node> included = [];

    /// <summary>Objects whose included file failed to load: lines below them don't report its missing objects.</summary>
    readonly HashSet<Node> failedIncludes = [];

    TemplateReader(string path, Faults faults)
    {
        this.faults = faults;
        fileName = path[(path.LastIndexOf('/') + 1)..];
    }

    /// <param name="path">Below the data folder, without extension.</param>
    public static Node Read(string path, string text, Faults faults)
    {
        var reader = new TemplateReader(path, faults);
        foreach (var line in LineReader.Read(text, faults)) reader.ReadLine(line);
        // The root stays at index 0 once opened, because ReadLine refuses a second line of depth
        // 0. An empty stack thus means that no line made an object; the caller still gets a node.
        if (reader.open.Count == 0)
        {
            faults.Add(1, "the file has no object");
            return Node.NewTemplate(reader.fileName);
        }
        reader.Finish();
        return reader.open[0].Node;
    }

    void ReadLine(AuthoredLine line)
    {
        try
        {
            if (line.Depth > open.Count) throw new FormatException("too many spaces before the first word: the line has no parent");
            if (line.Depth == 0 && open.Count > 0) throw new FormatException("a file has one root object; this is a second one");
            // Drops the entries as deep as this line or deeper. With a root, a child and a
            // grandchild open, a line of depth 1 removes two entries and finds the root as its
            // parent.
            open.RemoveRange(line.Depth, open.Count - line.Depth);
            var parent = open.Count > 0 ? open[^1] : default;
            // The broken entry is pushed again to keep the count in step with the depth, so the
            // lines below a failed component are passed over without further faults.
            if (parent.Broken) open.Add(parent);
            else if (parent.Component is not null) fillings.Add(new Filling(parent.Component, line.Number, line.Items));
            else if (line.Items[0].Is("+"))
            {
                var component = AddComponents(Above(parent.Node), line.Items, line.Number);
                open.Add(new Open(parent.Node, component, Broken: component is null));
            }
            else if (line.Items[0].Is("*")) AddSolid(Above(parent.Node), line);
            else open.Add(new Open(AddObject(parent.Node, line)));
        }
        catch (FormatException fault) { faults.Add(line.Number, fault.Message); }
    }

    static Node Above(Node? node) => node ?? throw new FormatException("the file must begin with the name of its root object");

    Node AddObject(Node? parent, AuthoredLine line)
    {
        int end = 0;
        while (end < line.Items.Count && !line.Items[end].Is("+")) end++;
        var items = line.Items.Take(end).ToList();
        if (items[0].Key is not null || items[0].Value.Single is not { Group: null } name)
            throw new FormatException($"'{items[0].Key ?? items[0].Value.ToString()}' where the name of an object should be");

        string? part = items.Count > 1 && items[1].Is(":") ? PartPath(items) : null;
        var node = !name.Quoted && name.Text.StartsWith('@') ? Known(name.Text[1..], parent, line.Number)
            : part is not null ? Part(name.Text, part, parent, line.Number)
            : New(name.Text, parent, line.Number);
        if (parent is null && node.Name != fileName) faults.Add(line.Number, $"the root object must be named like its file: {fileName}");

        var placement = new Placement(items.Skip(part is null ? 1 : 3), text => faults.Add(line.Number, text));
        // A rectangle is needed if the placement asks for one or the parent has one. It is added
        // before the line's components, so a + UiRect on the same line fills this one.
        bool isNew = node.Get<UiRect>() == null && (placement.IsRect || parent?.Get<UiRect>() != null);
        if (isNew) node.Add<UiRect>();
        placings.Add(new Placing(node, line.Number, placement, isNew));
        if (end < line.Items.Count) AddComponents(node, line.Items.Skip(end), line.Number);
        return node;
    }

    static string PartPath(List<Item> items) =>
        items.Count > 2 && items[2].Key is null ? ValueReader.Text(items[2].Value)
            : throw new FormatException("expected the path of a template after ':'");

    Node New(string name, Node? parent, int line)
    {
        if (parent is null) return Node.NewTemplate(name);
        if (included.Contains(parent) && parent.Find(name) is { } there && included.Contains(there))
            faults.Add(line, $"the included template already has an object '{name}'; write @{name} to change it");
        return new Node(name, parent);
    }

    Node Known(string path, Node? parent, int line)
    {
        if (References.FindBelow(Above(parent), path) is { } found) return found;
        if (!failedIncludes.Contains(parent!))
            faults.Add(line, $"there is no object '{path}' in '{parent!.PathName}'; @ overrides an included object, a new object has no @");
        // This node gives the deeper lines a parent, and its entry in failedIncludes keeps missing
        // names directly below it quiet.
        var missing = new Node(path, parent);
        failedIncludes.Add(missing);
        return missing;
    }

    Node Part(string name, string path, Node? parent, int line)
    {
        if (Resources.Template(path) is not { } template)
        {
            faults.Add(line, $"there is no template '{path}', or it includes this one");
            var missing = New(name, parent, line);
            failedIncludes.Add(missing);
            return missing;
        }
        var copy = Node.Copy(template);
        copy.Name = name;
        if (parent is not null) copy.Enter(parent);
        Mark(copy);
        return copy;
    }

    void Mark(Node node)
    {
        included.Add(node);
        foreach (var child in node.Children) Mark(child);
    }

    /// <summary>One or more components, each after its +. The last one is returned: deeper lines hold more of its fields.</summary>
    Component? AddComponents(Node node, IEnumerable<Item> items, int line)
    {
        Component? last = null;
        var rest = items.ToList();
        while (rest.Count > 0)
        {
            // The search starts at 1 to skip the + that opens this component. For the five items
            // +, A, a field, +, B it gives 3: A and its field are passed on and three items
            // removed, then B takes the rest. A lone + passes an empty list, which AddComponent
            // refuses.
            int end = rest.FindIndex(1, item => item.Is("+"));
            if (end < 0) end = rest.Count;
            try { last = AddComponent(node, rest.GetRange(1, end - 1), line); }
            catch (FormatException fault) { faults.Add(line, fault.Message); }
            rest.RemoveRange(0, end);
        }
        return last;
    }

    Component AddComponent(Node node, List<Item> items, int line)
    {
        if (items.Count == 0 || items[0].Key is not null) throw new FormatException("expected the class of a component after +");
        var type = ComponentTypes.Find(ValueReader.Text(items[0].Value));
        // On an included object the component of exactly this type is edited; a subclass does not
        // match. Elsewhere a repeated class adds another component, except UiRect, which AddObject
        // may already have added.
        var component = included.Contains(node) || type == typeof(UiRect) ? node.Components.FirstOrDefault(one => one.GetType() == type) : null;
        if (component is null) added.Add((component = node.Add(type), line));
        fillings.Add(new Filling(component, line, items.GetRange(1, items.Count - 1)));
        return component;
    }

    void AddSolid(Node node, AuthoredLine line)
    {
        // The first solid of a node starts from those its mesh already has, so an included model
        // is extended. They go into a new list, which leaves the old mesh's list unchanged.
        if (!solids.TryGetValue(node, out var list)) solids[node] = list = [.. node.Get<SolidModel>()?.Mesh?.Solids ?? []];
        list.Add(SolidReader.Read([.. line.Items.Skip(1)], text => faults.Add(line.Number, text)));
    }

    List<Item> ItemsOf(Component component) => [.. fillings.Where(one => one.Component == component).SelectMany(one => one.Items)];

    void Finish()
    {
        foreach (var (node, list) in solids) node.GetOrAdd<SolidModel>().Mesh = new SolidMesh(list);
        foreach (var (component, line, items) in fillings)
        {
            void Report(string text) => faults.Add(line, text);
            // @* names no field, so it is kept from Fill and handled below with the items of all
            // the component's lines.
            ValueReader.Fill(component, items.Where(item => !item.Is("@*")), component.Node, Report);
            if (items.Any(item => item.Is("@*")))
                References.FillByName(component, ItemsOf(component), Report);
            if (component is Graphic && component.Node.Get<UiRect>() == null)
                Report($"'{component.Node.PathName}' is not a rectangle: give it a size, or fill, for its {component.GetType().Name}");
        }
        // Runs after all fillings, since a deeper line or @* may still set a reference.
        foreach (var (component, line) in added)
            References.ReportUnbound(component, ItemsOf(component), text => faults.Add(line, text));
        foreach (var (node, line, placement, isNew) in placings)
        {
            try { placement.Apply(node, isNew); }
            catch (FormatException fault) { faults.Add(line, fault.Message); }
        }
    }
}
