namespace Convoy.Game;

/// <summary>Fills lists and grids with copies of a cell template.</summary>
public static class Cells
{
    /// <summary>Appends an active copy of the template to the parent and returns its view holder.</summary>
    public static T Add<T>(Node template, Node parent) where T : Component => Add(template, parent).Need<T>();

    public static Node Add(Node template, Node parent)
    {
        var cell = Node.Clone(template, parent);
        cell.Active = true;
        return cell;
    }

    /// <summary>Removes all children at once, so that the parent can be refilled and counted in the same frame.</summary>
    public static void Clear(Node parent)
    {
        while (parent.ChildCount > 0)
        {
            var cell = parent.Children[^1];
            cell.Active = false;
            cell.SetParent(null);
            cell.Destroy();
        }
    }
}
