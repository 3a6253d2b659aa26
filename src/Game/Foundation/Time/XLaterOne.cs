namespace Convoy.Game;

/// <summary>One delayed call.</summary>
public sealed class XLaterOne
{
    public int id;
    public Action? cb;

    /// <summary>Runs with <see cref="param"/> where there is no <see cref="cb"/>.</summary>
    public Action<string>? cb2;

    public string param = "";

    /// <summary>Milliseconds of the call's watch.</summary>
    public long deadline;

    public bool is_realtime;

    /// <summary>Run or cancelled; leaves the list at the end of the pass.</summary>
    public bool is_del;

    /// <summary>The call has an owner and is dropped when <see cref="go"/> is gone.</summary>
    public bool is_go;

    public Node? go;
}
