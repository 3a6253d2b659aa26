/*
 * Names the animator states and child nodes that are played or found by string. The compiler can't
 * check such names, so a state renamed in a model must be renamed here too. Several constants hold
 * the same string for different uses; each is its own literal, and changing one does not carry
 * over to the others. The class is partial and also holds the battle numbers and effect paths, so
 * a constant's name must be unique across all of them.
 */
namespace Convoy.Game;

// Animation states of models, and objects that are looked up by name.
public static partial class XGameConsts
{
    public const string k_rotate_trans_name = "rotate";
    /// <summary>
    /// A path of two steps: the node dead beneath the node rotate. Renaming k_rotate_trans_name
    /// means editing this string as well.
    /// </summary>
    public const string k_dead_trans_name = "rotate/dead";
    public const string k_anim_name_person_idle = "idle";
    public const string k_anim_name_person_run = "run";
    public const string k_anim_name_person_lookat = "idle";
    public const string k_anim_name_person_shoot = "shoot";
    public const string k_anim_name_person_reload = "reload";
    public const string k_anim_name_person_jump = "getoff";
    public const string k_anim_name_person_shiheng = "grenade-hit";
    public const string k_anim_name_person_mabi = "grenade-hit";
    public const string k_anim_name_person_kesou = "dapenti";
    public const string k_anim_name_person_shangche = "geton";
    public const string k_anim_name_person_pose = "special idle";
    public const string k_anim_name_person_remove = "pailei";
    public const string k_anim_name_person_tiaosan = "tiaosan";
    public const string k_anim_name_person_luodi = "luodi";
    public const string k_anim_item_miss = "miss";
    public const string k_anim_item_right = "right";
    public const string k_anim_name_car_idle = "idle";
    public const string k_anim_name_car_move = "move";
    public const string k_anim_name_tank_move = "run";
    public const string k_anim_name_car_startup = "start";
    public const string k_anim_name_car_brake = "stop";
    public const string k_anim_name_car_ren_idle = "idle";
    public const string k_anim_name_car_ren_shoot = "shoot";
    public const string k_anim_name_car_ren_startup = "start";
    public const string k_anim_name_car_ren_brake = "stop";
    public const string k_anim_name_kongjiang_fall = "fall";
    public const string k_plane_name = "item_plane";
    /// <summary>
    /// XMainAniUi plays this state or k_ui_quit_ani and waits its own k_seconds, .33, before it
    /// hides the panel or calls back. A longer clip would be cut short on quitting, a shorter one
    /// would leave a pause.
    /// </summary>
    public const string k_ui_enter_ani = "main_ui_enter";
    public const string k_ui_quit_ani = "main_ui_quit";
    public const string k_ui_idle_ani = "main_ui_idle";
    public const string k_event_laotou_die = "beijiu";
    public const string k_event_kongtou_open = "open";
    public const string k_event_laotou_dianluo_ani = "effects_diaoluo_A_03";
    public const string k_fangkongpao_red_ani = "effects_fangkongpao_A_b2r";
    public const string k_fangkongpao_bule_ani = "effects_fangkongpao_A_idle";
    /// <summary>
    /// bing_aniS repeats these four to set how often each comes up: of its 17 entries five are
    /// idle, five run, six shoot and one reload.
    /// </summary>
    public const string k_bing_idle = "idle";
    public const string k_bing_run = "run";
    public const string k_bing_shoot = "shoot";
    public const string k_bing_reload = "reload";

    public const string dead_ani_name = "die";

    /// <summary>One of these is played at a death.</summary>
    public static readonly string[] dead_com_ani_name = ["die-turn", "die-roll", "die-head", "die-kneel", "die-fly"];

    /// <summary>The animations that a troop cycles through on a screen.</summary>
    public static readonly string[] bing_aniS =
    [
        k_bing_idle, k_bing_idle, k_bing_idle, k_bing_idle, k_bing_idle, k_bing_run, k_bing_run, k_bing_run, k_bing_run, k_bing_run,
        k_bing_shoot, k_bing_shoot, k_bing_shoot, k_bing_reload, k_bing_shoot, k_bing_shoot, k_bing_shoot,
    ];
}
