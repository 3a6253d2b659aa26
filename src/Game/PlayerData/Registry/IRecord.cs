namespace Convoy.Game;

/// <summary>A top-level record of the player, with its own save key.</summary>
public interface IRecord : IRecordPart
{
    /// <summary>Installs it as the player's current record.</summary>
    void Create();

    void Save();
}
