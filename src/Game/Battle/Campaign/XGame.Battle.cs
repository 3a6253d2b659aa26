namespace Convoy.Game;

// TODO: placeholder.
public sealed partial class XGame
{
    /// <summary>The player starts the stage: the convoy breaks camp.</summary>
    public void RealStart() => HideOutlook();

    public void Over(bool isAtkWin) { }
    public void OnCmdCreatePerson(string id, int num, int bing_lv, bool count_bing_num) { }
    public XCarObject? GetTuJiCar() => null;
}
