using static Convoy.Game.XStaticTypeS;

namespace Convoy.Game;

/// <summary>A unit's buffs. It gets each of them once in its life.</summary>
public sealed class XNormalbuffMgr(Action<string>? onEnter, Action<string>? onLeave)
    : RankedList<Xbuff>(XGameConsts.k_normalbuff_pri_s, onEnter, onLeave)
{
    /// <summary>How often each type has left the current slot.</summary>
    public readonly Dictionary<string, int> used_buffs = [];

    public IReadOnlyList<Xbuff> buffS => entries;

    /// <summary>Null for a type that is no buff.</summary>
    public static float? BaseSeconds(string type) => type switch
    {
        k_normalbuff_type_kuangbao => XShuZhi.k_state_kuangbao_time,
        k_normalbuff_type_call_bing => XShuZhi.k_state_callbing_time,
        k_normalbull_type_qingdaofu => XShuZhi.k_state_qingdaofu_time,
        k_normalbuff_type_cunhuo or k_normalbuff_type_zombie_zz5 => 0,
        _ => null,
    };

    public void Add(string type, float time)
    {
        if (time <= 0 || type == "") return;
        if (XGameConsts.k_normalbuff_only_one_s.Contains(type) && (Is(type) || used_buffs.ContainsKey(type))) return;
        Extend(type, time);
        Update(0);
    }

    public void Used(string type) => used_buffs[type] = used_buffs.GetValueOrDefault(type) + 1;

    protected override void Leave(string type)
    {
        Used(type);
        base.Leave(type);
    }
}
