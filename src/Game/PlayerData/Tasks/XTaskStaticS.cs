namespace Convoy.Game;

public static partial class XTaskStaticS
{
    public const string tag_daily = "daily";
    public const string tag_weekly = "weekly";
    public const string tag_achievement = "achievement";

    public const string t_upgrade_any_soldier = "升级任意兵种【数量】次";
    public const string t_upgrade_soldier = "升级【兵种】【数量】次";
    public const string t_upgrade_any_item = "升级任意道具【数量】次";
    public const string t_upgrade_item = "升级【道具】【数量】次";
    public const string t_use_qiyou = "花费【数量】燃料";
    public const string t_use_danyao = "花费【数量】弹药";
    public const string t_use_ticket = "花费【数量】门票";

    public enum TASKSTATE
    {
        ERROR = -1,
        WAIT = 0,
        DOING = 1,
        FIN = 2,                                        // the reward waits
        GETTED = 3,
    }
}
