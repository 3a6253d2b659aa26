namespace Convoy.Game;

/// <summary>What the rows of all rankings share: the rank. Their templates derive from XUIs/modes/rank_row.</summary>
public abstract class RankRowUi : Component
{
    /// <summary>The backgrounds of places 1, 2 and 3, and that of all others.</summary>
    public Node[] rank_bg = [];

    /// <summary>The medals of places 1, 2 and 3.</summary>
    public Node[] rank_num = [];

    /// <summary>The number of a rank without a medal, and its group.</summary>
    public XBmpNum bmp;
    public Node bmpGo;

    public Node no_rank_go;

    /// <param name="place">Counted from 1; 0 for somebody who is not on the list.</param>
    public void ShowPlace(int place)
    {
        bool hasMedal = place >= 1 && place <= rank_num.Length;
        ShowOnly(rank_bg, hasMedal ? place : rank_bg.Length);
        ShowOnly(rank_num, place);
        no_rank_go.Active = place < 1;
        bmpGo.Active = place > rank_num.Length;
        bmp.text = $"{place}";
    }

    /// <param name="number">Counted from 1.</param>
    public static void ShowOnly(Node[] choices, int number)
    {
        for (int i = 0; i < choices.Length; i++) choices[i].Active = i + 1 == number;
    }
}
