namespace Convoy.Game;

/// <summary>A unit type of the battlefield: person, building, obstacle, vehicle or map event.</summary>
public sealed class SattributeTable : ITableLoad
{
    [Width(16)] public string id = "";              // a numeric string; ids used by code are in XStaticIdS
    [Width(32)] public string name = "";            // language key
    public int type;                                // XStaticEnum.k_obj_type_...
    [Width(64)] public string res = "";             // template of the model
    [Width(64)] public string ui_res = "";
    [Width(64)] public string zidan_id = "";        // SZiDanTable
    public int width;                               // footprint in grid cells
    public int height;                              // footprint in grid cells, the depth
    public float sight_distance;                    // before bonuses
    public float attack_distance;                   // before bonuses
    public int bullet_num;                          // rounds in a clip
    public float attack_cd;                         // seconds between two shots
    public float loading_time;                      // seconds for a new clip
    public float accuracy;
    public int car_life;                            // hit points of the base car and of map events; others have theirs by level
    public int car_damage;                          // the same for the attack
    [Width(64)] public string shoot_sound = "";     // sound
    public int is_shoot_sound_loop;                 // 1: loops while the unit shoots
    public int state_hp_0;                          // percent of all hit points at which the first damage effect shows; 0: none
    [Width(64)] public string state_eff_0 = "";     // effect
    public int state_hp_1;                          // percent for the second one
    [Width(64)] public string state_eff_1 = "";     // effect
    [Width(64)] public string dead_eff = "";        // effect
    [Width(64)] public string dead_eff_sound = "";  // sound
    public float default_dead_time;                 // seconds until the dead unit is removed
    public float long_dead_time;                    // the same for a long death; 0: no difference
    public float atk_ani_time;                      // seconds of the attack animation
    public float atk_ani_shoot_time;                // seconds into it at which the shot is fired
    public float reload_ani_time;                   // seconds of the reload animation
    public float move_ani_time;                     // seconds of one walking cycle
    public float move_ani_move_dis;                 // distance covered in one walking cycle
    public float move_speed;
    public int hp_slider_show;                      // 1: shows a bar of hit points; in PvP all do
    public int dead_tili;                           // battle energy for killing it
    [Width(64)] public string hit_eff = "";         // effect where its shots hit
    [Width(64)] public string shoot_eff = "";       // muzzle effect
    [Width(64)] public string dot_burn_eff = "";    // effect while it burns
    public float model_attack_distance;
    public float model_attack_angle;
    public int kangxing_zidan;                      // resistance to bullets
    public int kangxing_baozha;                     // to explosions
    public int kangxing_fire;                       // to fire
    public int kangxing_chuantou;                   // to piercing shots
    public int kangxing_dot_burn;                   // to burning
}
