namespace Convoy.Game;

/// <summary>A record that the player has once, with a save key of its own.</summary>
public interface IRecord : IRecordPart
{
    /// <summary>Makes it the player's present one.</summary>
    void Create();

    void Save();
}
