namespace Convoy.Game;

/// <summary>A record, or a repeated part nested in one.</summary>
public interface IRecordPart
{
    /// <summary>Names the saved fields in their stored order. Reading and writing both go through this one list.</summary>
    void Fields(RecordText text);
}
