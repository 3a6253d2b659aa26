namespace Convoy.Game;

/// <summary>The gifts of the running event, which the player claims one after another.</summary>
public sealed class XPlayerActionGift : IRecord
{
    const int k_event_days = 30;

    public int gift_index = 1;                          // the next gift
    public int begin_dt, end_dt;
    public int hulian;                                  // its pop-up: 0 none, 1 due, 2 shown

    public XPlayerActionGift() => Begin();

    public void Create() => XDataMgr.instance.playerActionGift = this;

    public static XPlayerActionGift Load() => PlayerRecord.Load<XPlayerActionGift>(XGameConsts.k_pp_key_actiongift);

    public void Save() => RecordText.Save(XGameConsts.k_pp_key_actiongift, this);

    /// <summary>Starts the event now.</summary>
    public void Begin()
    {
        begin_dt = XTime.TimeStamp;
        end_dt = XTime.getMidnightTimestamps(begin_dt, k_event_days);
    }

    public void Fields(RecordText text)
    {
        if (!text.HasTail) return;
        text.Field(ref gift_index);
        text.Field(ref begin_dt);
        text.Field(ref end_dt);
        text.Field(ref hulian);
    }
}
