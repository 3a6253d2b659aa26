namespace Convoy.Game;

/// <summary>Widgets of the floating hit-point number: for each kind the part that moves, and the object with its glyphs.</summary>
public sealed class DropBloodUi : Component
{
    public Node characterTrans, enemyTrans, addTrans;
    public Node characterbmpTxt, enemybmpTxt, addbmpTxt;
}
