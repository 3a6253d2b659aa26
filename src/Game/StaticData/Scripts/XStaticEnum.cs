namespace Convoy.Game;

/// <summary>Codes that tables and battle share.</summary>
public static class XStaticEnum
{
    public const int k_obj_type_person = 1;
    public const int k_obj_type_build = 2;
    public const int k_obj_type_collider = 3;       // obstacle
    public const int k_obj_type_car = 4;
    public const int k_obj_type_event = 5;

    public const int k_rouge_type_flash = 0;        // works once, when it is picked
    public const int k_rouge_type_lv = 1;           // has levels
}
