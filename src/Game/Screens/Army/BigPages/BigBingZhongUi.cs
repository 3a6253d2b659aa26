namespace Convoy.Game;

/// <summary>The root of both large pages.</summary>
public sealed class BigBingZhongUi : Component
{
    public CommonCultivateUi common_cultivate;

    /// <summary>The close button, and the day's free money and diamonds.</summary>
    public Button close_btn, money_btn, diamond_btn;
}
