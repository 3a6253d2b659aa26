namespace Convoy.Game;

/// <summary>A push notification service. Its callbacks run on the main thread.</summary>
public interface IPushMessaging
{
    void CheckDependencies(Action<PushStatus> done);

    /// <summary>Tries to repair what the check found missing.</summary>
    void FixDependencies(Action done);

    /// <param name="tokenReceived">Gets this install's push token.</param>
    /// <param name="messageReceived">Gets the sender.</param>
    void Start(Action<string> tokenReceived, Action<string> messageReceived);
}
