namespace Convoy.Game;

/// <summary>The device services that the platform adapter uses. Tests can replace them.</summary>
public static class DeviceServices
{
    public static IRewardedAds Ads { get; set; } = new HouseAds();
    public static IPushMessaging Push { get; set; } = new NoPushMessaging();
}
