namespace Convoy.Bench;

/// <summary>
/// Something worth measuring. A new class in <c>Runs</c> is found by itself and runs under its own name.
/// </summary>
public interface IMeasuredRun
{
    /// <summary>Steps that are measured.</summary>
    int Steps => 3000;

    /// <summary>Steps before these, in which code is compiled and lists grow to their size.</summary>
    int WarmUp => Steps / 10;

    /// <summary>Builds the case on an empty world.</summary>
    void Prepare();

    /// <summary>The measured step: one frame of the engine unless the run wants less.</summary>
    void Step() => World.Step(1f / Time.TargetFrameRate);
}
