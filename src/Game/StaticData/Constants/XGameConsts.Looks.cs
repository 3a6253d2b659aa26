using System.Numerics;

namespace Convoy.Game;

// How models are posed on screens, and the outlines of soldiers.
public static partial class XGameConsts
{
    public const float tips_show_dt = 2f;          // a toast rises and fades
    public const int k_head_sculpture_max_count = 6;
    public const float k_fangbao_ui_posx = 0.18f;  // troop 101 is shifted a little on screens,
    public const float k_fangbao_ui_torY = -15f;   // and rotated
    public const float k_pvp_camera_y = 12.1f;     // height in a PvP battle
    public const float k_main_camera_y = 9.22f;    // height in a chapter battle
    public const int k_4x_guide_moive_dt = 5;
    public const float talk_dt = 0.035f;           // seconds per character of a dialogue

    // Two colours each, the highlight and the outline: red, green, blue, alpha from 0 to 255.
    public static readonly int[] solider_outline_normal = [200, 200, 200, 255, 0, 0, 0, 255];
    public static readonly int[] solider_outline_yellow = [255, 255, 0, 255, 255, 255, 0, 255];
    public static readonly int[] solider_outline_red = [255, 0, 0, 255, 255, 0, 0, 255];
    public static readonly int[] solider_outline_strong = [150, 30, 0, 255, 150, 30, 0, 200];

    // Red marks the enemy, so the player's soldiers show the same two states in blue.
    public static readonly int[] solider_outline_berserk_own = [200, 200, 200, 255, 40, 230, 255, 255];
    public static readonly int[] solider_outline_strong_own = [200, 200, 200, 255, 20, 60, 200, 255];

    /// <summary>The position and scale of a troop's model on a screen, by troop id.</summary>
    public static readonly Dictionary<string, (Vector3 position, Vector3 scale)> BingZhongPosAndScaleForUI = new()
    {
        ["8"] = At(-226.5f, 51.9f),
        ["9"] = At(-287.7f, 44.8f),
        ["10"] = At(-283.3f, 40f),
        ["21"] = At(-255.6f, 60f),
        ["22"] = At(-240.8f, 10.1f),
        ["23"] = At(-254.5f, 21.5f),
        ["101"] = At(-306.2f, 24.2f),
        ["102"] = At(-261.2f, 51.4f),
        ["103"] = At(-303.1f, 40.3f),
        ["104"] = At(-272.9f, 54.1f),
        ["105"] = At(-269.5f, 53.7f),
        ["106"] = At(-243.2f, 47.1f),
        ["107"] = At(-284.9f, 43.3f),
        ["108"] = At(-243.2f, 47.1f),
        ["109"] = At(-282.1f, 47.1f),
        ["110"] = At(-277.1f, 47.1f),
        ["111"] = At(-281.5f, 47.1f),
        ["112"] = At(-243.2f, 26f),
        ["113"] = At(-290.2f, 58.9f),
        ["114"] = At(-281.1f, 47.1f),
    };

    static (Vector3, Vector3) At(float x, float y) => (new Vector3(x, y, 0), Vector3.One);
}
