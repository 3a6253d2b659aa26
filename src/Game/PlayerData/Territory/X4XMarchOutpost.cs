namespace Convoy.Game;

/// <summary>The player's way to an outpost. The troops are there.</summary>
public sealed class X4XMarchOutpost() : X4XJourney(XStaticIdS.k_4x_queue_type_outpost)
{
    public override long DurationMs => X4XController.GetOutposMarchTime(to);
}
