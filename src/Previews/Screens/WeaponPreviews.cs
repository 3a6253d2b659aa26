using static Convoy.Game.XStaticIdS;
using static Convoy.Previews.Staging;

namespace Convoy.Previews;

/// <summary>Each item as it is dropped, and the troops and buildings whose weapons are more than bullets.</summary>
public static class WeaponPreviews
{
    /// <summary>Beyond the reach of the convoy's guns.</summary>
    const float x = 12.5f, z = 82;

    [Preview] public static void ItemAirStrike() => DropOnSquad(k_obj_id_item_plane);
    [Preview] public static void ItemMissile() => DropOnSquad(k_obj_id_item_daodan);
    [Preview] public static void ItemSmoke() => DropOnSquad(k_obj_id_item_yanwudan);
    [Preview] public static void ItemParatroopers() => DropOnSquad(k_obj_id_item_army);
    [Preview] public static void ItemCarFocus() => DropOnSquad(k_obj_id_zaiju_item_jihuo);

    [Preview]
    public static void ItemFocus()
    {
        DropOnSquad(k_obj_id_item_jihuo);
        for (int i = -1; i <= 1; i++) Soldier(k_obj_id_bu_man, true, x + 3 * i, z - 9);
    }

    /// <summary>The pointer is still down, on a point that is too far for the tank.</summary>
    [Preview]
    public static void ItemTankOutOfRange()
    {
        EmptyBattle(k_obj_id_tank_car);
        AimItem(k_obj_id_item_tank_jihuo, x, TankZ + 16);
    }

    [Preview]
    public static void ItemTankShot()
    {
        EmptyBattle(k_obj_id_tank_car);
        DropItem(k_obj_id_item_tank_jihuo, x + 3, TankZ + 8);
    }

    /// <summary>The pointer is still down, within reach of two guns.</summary>
    [Preview]
    public static void ItemNearAntiAir()
    {
        EmptyBattle();
        Building(k_obj_id_fangkongpao, x - 3, z + 4);
        Building(k_obj_id_fangkongpao, x + 5, z + 12);
        AimItem(k_obj_id_item_plane, x, z);
    }

    [Preview] public static void ItemAirStrikeShotDown() => DropNearAntiAir(k_obj_id_item_plane);
    [Preview] public static void ItemParatroopersShotDown() => DropNearAntiAir(k_obj_id_item_army);

    /// <summary>Grenades, cluster grenades, rockets, flames, pellets and piercing shots, all with their talents.</summary>
    [Preview]
    public static void TroopWeapons()
    {
        EmptyBattle();
        Squad();
        string[] troops =
            [k_obj_id_liudan_man, k_obj_id_zhidao_man, k_obj_id_penhuo_man, k_obj_id_qianhao_man, k_obj_id_huojian_man, k_obj_id_juji_man];
        for (int i = 0; i < troops.Length; i++)
        {
            for (int talent = 1; talent <= 5; talent++) XBingController.actionActiveTalent(troops[i], talent, isForce: true);
            Soldier(troops[i], true, x - 4 + 1.6f * i, z - 6);
        }
    }

    /// <summary>Soldiers walk into a mortar, a shell gun, a mine and a drum, while a sapper clears another mine.</summary>
    [Preview]
    public static void BuildingWeapons()
    {
        EmptyBattle();
        Building(k_obj_id_paijipao, x - 4, z + 10);
        Building(k_obj_id_guileipao, x + 4, z + 9);
        Building(k_obj_id_mine, x, z - 1);
        Building(k_obj_id_youtong, x + 2, z);
        Building(k_obj_id_mine, x - 4, z - 3);
        Soldier(k_obj_id_saolei_man, true, x - 4, z - 7, lv: 9);
        for (int i = 0; i < 3; i++) Soldier(k_obj_id_tuji_man, true, x + i, z - 4, lv: 9);
        LookAt(x, z);
    }

    [Preview] public static void TankWreck() => Wreck(k_obj_id_tank_car);
    [Preview] public static void AssaultCarWreck() => Wreck(k_obj_id_tuji_car);

    /// <summary>The crate comes down, and then waits for a tap.</summary>
    [Preview]
    public static void EventAirDrop()
    {
        EmptyBattle();
        XGame.instance!.AddEventObject(XEventKongTou.Create(x, z));
        LookAt(x, z);
        Hand.Wait(SectionPlan.Current.event_kongtou_time);
    }

    /// <summary>Soldiers shoot the old man free.</summary>
    [Preview]
    public static void EventOldMan()
    {
        EmptyBattle();
        XGame.instance!.AddEventObject(XEventLaoTou.Create(x, z));
        for (int i = -1; i <= 1; i++) Soldier(k_obj_id_bu_man, true, x + 3 * i, z - 9);
        LookAt(x, z);
    }

    static float TankZ => XGame.instance!.GetTuJiCar()!.Node.Position.Z;

    /// <summary>Enemies who hold their ground.</summary>
    static void Squad()
    {
        for (int i = 0; i < 9; i++) Soldier(k_obj_id_bu_man, false, x + 2 * (i % 3 - 1), z + 3 * (i / 3), lv: 5).SetRunSpeed(0);
        LookAt(x, z);
    }

    static void Wreck(string vehicle)
    {
        EmptyBattle(vehicle);
        LookAt(x, TankZ);
        XGame.instance!.GetTuJiCar()!.SimDead();
    }

    static void DropOnSquad(string item)
    {
        EmptyBattle();
        Squad();
        DropItem(item, x, z);
    }

    static void DropNearAntiAir(string item)
    {
        EmptyBattle();
        Building(k_obj_id_fangkongpao, x - 3, z + 6);
        DropItem(item, x, z);
    }
}
