namespace Convoy.Bench;

/// <summary>A frame of the open lobby over the camp.</summary>
public sealed class Lobby : IMeasuredRun
{
    public void Prepare() => Start.Enter();
}
