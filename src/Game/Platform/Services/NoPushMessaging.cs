/*
 * Answers the check with Unavailable and the repair at once, within the call, and leaves the
 * callbacks given to Start unused.
 */
namespace Convoy.Game;

/// <summary>A desktop has no such service.</summary>
public sealed class NoPushMessaging : IPushMessaging
{
    public void CheckDependencies(Action<PushStatus> done) => done(PushStatus.Unavailable);
    public void FixDependencies(Action done) => done();
    public void Start(Action<string> tokenReceived, Action<string> messageReceived) { }
}
