namespace Convoy.Game;

/// <summary>The services below the platform's adapter. A test may put others in their place.</summary>
public static class DeviceServices
{
    public static IRewardedAds Ads { get; set; } = new HouseAds();
    public static IPushMessaging Push { get; set; } = new NoPushMessaging();
}
