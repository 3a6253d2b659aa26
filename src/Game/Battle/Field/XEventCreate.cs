namespace Convoy.Game;

/// <summary>Makes the map event that belongs to a unit id.</summary>
public static class XEventCreate
{
    public static XEventObject? Create(string sid, float x, float z) => sid switch
    {
        XStaticIdS.k_obj_id_event_laotou => XEventLaoTou.Create(x, z),
        XStaticIdS.k_obj_id_event_kongtou => XEventKongTou.Create(x, z),
        _ => null,
    };
}
