namespace Convoy.Game;

/// <summary>When an event of the backend begins, ends and is no longer shown.</summary>
public sealed class XWdata_actiontime
{
    public int begin_dt, end_dt, disappear_dt;
    public int begin_dt_second, end_dt_second, disappear_dt_second;
}
