namespace Convoy.Game;

/// <summary>A record, or a part that is nested in one several times.</summary>
public interface IRecordPart
{
    /// <summary>Names the saved fields in their stored order. Reading and writing both go through this one list.</summary>
    void Fields(RecordText text);
}
