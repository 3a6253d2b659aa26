namespace Convoy.Game;

/// <summary>What a task counts.</summary>
public sealed class STaskTypeTable : ITableLoad
{
    public int id;
    [Width(128)] public string type = "";  // the string with which the game reports progress, such as 赢得【数量】场战斗
    public int condis_type;                // 1: the task keeps a running count
    public int condis_num;                 // number of condition values
}
