namespace Convoy.Previews;

/// <summary>How a <see cref="CampaignPlayer"/> behaves once the tutorial leaves him alone.</summary>
public enum PlayStyle
{
    /// <summary>Collects what is due, and spends it on the troops, items and vehicle that he takes along.</summary>
    Sensible,

    /// <summary>Recruits and fills his line-up, but buys no level, talent or equipment.</summary>
    NeverUpgrades,

    /// <summary>Sends no troops and uses no items: the base car fights alone.</summary>
    DeploysNothing,
}
