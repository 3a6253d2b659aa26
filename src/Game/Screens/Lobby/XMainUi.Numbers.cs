namespace Convoy.Game;

public sealed partial class XMainUi
{
    const float k_rise_seconds = .5f;
    const float k_bing_rise = 100, k_bing_wait = .5f, k_bing_fade = .3f;

    /// <summary>The player's way to the next level, 0 to 1.</summary>
    public static float GetLvPer()
    {
        if (XDataMgr.instance.player is not { } player || XStaticMgr.instance.GetLvTable(player.lv + 1) is not { cur_exp: > 0 } next) return 1;
        long gained = player.exp - (XStaticMgr.instance.GetLvTable(player.lv)?.exp ?? 0);
        return Math.Clamp(gained / (float)next.cur_exp, 0, 1);
    }

    /// <summary>Lets a gain of troops float up.</summary>
    public static void ShowBingNum(int n)
    {
        if (n <= 0) return;
        if (self != null)
        {
            var number = XTools.Clone(self.ui.numItem);
            number.SetParent(self.ui.numtrans, keepWorldPose: false);
            number.Need<MainItemUi>().numtext.Content = $"+{n}";
            Float(number, k_bing_rise, k_bing_wait, k_bing_fade);
        }
        if (XX4xMainUi.instance != null) XX4xMainUi.instance.PiaoBingLi(n);
    }

    /// <summary>Lets a number rise, fade and end, at any game speed.</summary>
    /// <param name="wait">Seconds until it fades.</param>
    internal static void Float(Node number, float height, float wait, float fade)
    {
        Tween.MoveLocal(number, number.LocalPosition with { Y = height }, k_rise_seconds).OnRealTime();
        Tween.Alpha(number.GetOrAdd<UiGroup>(), 0, fade).After(wait).OnRealTime().OnDone(number.Destroy);
    }
}
