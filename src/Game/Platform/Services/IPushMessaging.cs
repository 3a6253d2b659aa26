namespace Convoy.Game;

/// <summary>A service that brings messages to the player while the game is closed. It answers on the main thread.</summary>
public interface IPushMessaging
{
    void CheckDependencies(Action<PushStatus> done);

    /// <summary>Tries to mend what the check found missing.</summary>
    void FixDependencies(Action done);

    /// <param name="tokenReceived">Gets the address of this install.</param>
    /// <param name="messageReceived">Gets the sender.</param>
    void Start(Action<string> tokenReceived, Action<string> messageReceived);
}

public enum PushStatus { Available, Unavailable }
