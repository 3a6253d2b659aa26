namespace Convoy.Game;

/// <summary>A kind of projectile.</summary>
public sealed class SZiDanTable : ITableLoad
{
    [Width(16)] public string id = "";
    [Width(64)] public string zidan_res = "";  // template, also the name of its pool
    public float bullet_flying_speed;
    public float bomb_time;                    // seconds until it explodes or ends
    public float zidan_radius;                 // of an area hit
    [Width(32)] public string type = "";       // XStaticTypeS.k_zidan_type_...
}
