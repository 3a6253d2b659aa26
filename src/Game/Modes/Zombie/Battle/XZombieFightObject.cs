using System.Numerics;

namespace Convoy.Game;

/// <summary>One of the player's soldiers in the zombie mode. He walks to his post and never leaves it.</summary>
[Live]
public sealed class XZombieFightObject : SoldierUnit
{
    /// <summary>His post; -1 until the battle has given him one.</summary>
    public int posIdx = -1;

    /// <summary>Null once he is dead.</summary>
    public XZombieFightObjectAI? AI => Brain.Alive() as XZombieFightObjectAI;

    protected override bool HasPathAgent => false;

    /// <summary>The caller registers him with the battle. Null without a row or a model.</summary>
    /// <param name="path_res">The template of the path to his post.</param>
    public static XZombieFightObject? Create(
        string? path_res, string sid, bool isGood, float x, float z, Quaternion rotation, int lv, bool count_bing_num = true)
    {
        if (base_Create<XZombieFightObject>(sid, isGood, x, z, lv, isSP: !count_bing_num) is not { } soldier) return null;
        soldier.Deploy(path_res, x, z, rotation, count_bing_num);
        soldier.AddAi<XZombieFightObjectAI>();
        return soldier;
    }
}
