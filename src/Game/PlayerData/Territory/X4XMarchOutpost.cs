namespace Convoy.Game;

/// <summary>The player's trip to an outpost, to fetch the troops there.</summary>
public sealed class X4XMarchOutpost() : X4XJourney(XStaticIdS.k_4x_queue_type_outpost)
{
    public override long DurationMs => X4XController.GetOutposMarchTime(to);
}
