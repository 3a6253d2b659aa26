namespace Convoy.Previews;

/// <summary>A fight that plays itself so that it can be measured, with or without a window.</summary>
public interface IStagedFight
{
    /// <summary>False in the frames that only lead up to what is measured.</summary>
    bool IsMeasured => true;

    /// <summary>Call while the game is starting up.</summary>
    void Prepare();

    /// <summary>Call before each frame.</summary>
    void Act();
}
