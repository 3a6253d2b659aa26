namespace Convoy.Game;

/// <summary>A building of the player's base: three barracks and a hospital.</summary>
public sealed class X4XBase : IRecordPart
{
    // trainIng. A finished order waits to be collected.
    public const int k_idle = 0, k_running = 1, k_finished = 2;

    public string id = "";
    public int isactive, isunlock;                      // activated (no longer a ruin); built
    public int lv;
    public int trainIng;
    public readonly OrderedMap<string, int> cd_timestamp = [];      // when the running order ends, by troop
    public readonly OrderedMap<string, int> bings = [];             // hospital: the wounded
    public readonly OrderedMap<string, int> train_bings = [];       // troops of the running order

    public void Fields(RecordText text)
    {
        text.Field(ref isactive, 0, 1);
        text.Field(ref isunlock, 0, 1);
        text.Field(ref id);
        if (isunlock == 1) text.Level(ref lv, level => XStaticMgr.instance.GetBasislvTable(id, level));
        else text.Field(ref lv);
        text.Field(ref trainIng, k_idle, k_finished);
        text.Field(cd_timestamp);
        text.Troops(bings);
        text.Troops(train_bings);
    }
}
