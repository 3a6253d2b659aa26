namespace Convoy.Game;

/// <summary>Widgets of the fixed chapter map.</summary>
public sealed class MapUi : Component
{
    /// <summary>A panel for each chapter from the bottom up, and an empty last one.</summary>
    public MapChapterUi[] chapter_uis = [];

    /// <summary>The lowest point that may be in the middle of the view.</summary>
    public Node min_pos;

    /// <summary>The scroll view and its content.</summary>
    public ScrollView scroll;
    public Node map_trans;

    /// <summary>The car's position and its heading.</summary>
    public Node car_img, car_trans;

    public Button back_btn;
}
