namespace Convoy.Game;

/// <summary>The label of an outpost, and its pop-up.</summary>
public sealed class X4XViewOutpostMsgMono : X4XViewLabelMono
{
    public Text time_text, bing_text;
}
