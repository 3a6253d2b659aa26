namespace Convoy.DataTool;

/// <summary>A soldier, building or vehicle of the coarse battle, with its numbers from the tables.</summary>
sealed class Fighter
{
    /// <summary>Of a handful of pellets so many hit one man. All of them hit a building.</summary>
    public const float PelletShare = .2f;

    public readonly SattributeTable Unit;
    public readonly bool IsOurs;
    public readonly float Damage;                       // of one shot or pellet
    public readonly int Pellets = 1;
    public readonly SZiDanTable? Shot;                  // null: it does not shoot
    public readonly float Blast;                        // how far a hit reaches; 0: one victim
    public readonly int Heals;                          // hit points a second, for those around it

    public float Strength = 1;                          // of its damage
    public bool IsPosted;                               // stays where it is

    public float X, Z;
    public float Life, Total, Shield;
    public float Arrives;                               // seconds until it has left its vehicle or building
    public float Wait, Stunned;                         // seconds until the next shot, and until it can do anything
    public int Clip;
    public Fighter? Target;

    // Of a building that trains soldiers.
    public string Trains = "";
    public int TrainsLv;
    public float NextWave;

    static XStaticMgr Tables => XStaticMgr.instance;

    public Fighter(string id, int lv, bool isOurs, float x, float z)
    {
        Unit = Tables.GetSattributeTabl(id)!;
        (IsOurs, X, Z) = (isOurs, x, z);
        Clip = Unit.bullet_num;
        Shot = Tables.GetZiDan(Unit.zidan_id);
        Blast = Tables.GetZiDan(Unit.zidan_id + ".2")?.zidan_radius ?? 0;
        switch (Unit.type)
        {
            case XStaticEnum.k_obj_type_person:
                var troop = Tables.GetSBingZhonglvTable(id, lv)!;
                (Total, Damage, Shield, Heals) = (troop.life, troop.damage * (1 + troop.crit * troop.crit_damage), troop.shield, troop.yiliaoliang);
                Pellets = Math.Max(1, troop.bullet_num);
                break;
            case XStaticEnum.k_obj_type_build:
                var building = Tables.GetJianZhuLv(id, lv)!;
                (Total, Damage, TrainsLv) = (building.life, building.damage, building.soldier_lv);
                break;
            case XStaticEnum.k_obj_type_car when id != XStaticIdS.k_obj_id_base_car:
                var car = Tables.GetZaiJuLv(id, lv)!;
                (Total, Damage) = (car.life, car.damage);
                break;
            default:
                (Total, Damage) = (Unit.car_life, Unit.car_damage);
                break;
        }
        Life = Total;
    }

    public bool IsAlive => Life > 0;
    public bool IsSoldier => Unit.type == XStaticEnum.k_obj_type_person;

    /// <summary>Half of a large thing counts to the range of whoever shoots at it.</summary>
    public float Size => IsSoldier ? 0 : Math.Max(Unit.width, Unit.height) / 2f;

    public float DistanceTo(Fighter other) => MathF.Sqrt((X - other.X) * (X - other.X) + (Z - other.Z) * (Z - other.Z));

    /// <summary>Grows with its hit points and with its damage a second. Twice the power beats the other side about as surely as twice the men.</summary>
    public float Power
    {
        get
        {
            float life = Total + Shield, damage = 0;
            if (Shot != null)
            {
                int clip = Math.Max(1, Unit.bullet_num);
                float seconds = clip * Unit.attack_cd + (Unit.bullet_num > 0 ? Unit.loading_time : 0);
                damage = Damage * Strength * (Pellets > 1 ? Pellets * (1 + PelletShare) / 2 : 1) * Unit.accuracy * clip / seconds * (1 + Blast / 2);
            }
            return MathF.Sqrt(life * damage);
        }
    }

    public int Resistance(string kind) => kind switch
    {
        XStaticTypeS.k_zidan_type_normal => Unit.kangxing_zidan,
        XStaticTypeS.k_zidan_type_bomb => Unit.kangxing_baozha,
        XStaticTypeS.k_zidan_type_chuantou => Unit.kangxing_chuantou,
        XStaticTypeS.k_zidan_type_fire => Unit.kangxing_fire,
        _ => 0,
    };

    /// <summary>The shield goes first.</summary>
    public void Hurt(float damage)
    {
        float shielded = Math.Min(Shield, damage);
        Shield -= shielded;
        Life -= damage - shielded;
    }
}
