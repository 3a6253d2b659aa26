namespace Convoy.Game;

/// <summary>One delayed call.</summary>
public sealed class XLaterOne
{
    public int id;
    public Action? cb;

    /// <summary>Runs with <see cref="param"/> when <see cref="cb"/> is null.</summary>
    public Action<string>? cb2;

    public string param = "";

    /// <summary>When the call is due, in milliseconds on its watch.</summary>
    public long deadline;

    public bool is_realtime;

    /// <summary>Run or cancelled; leaves the list at the end of the pass.</summary>
    public bool is_del;

    /// <summary>The call has an owner and is dropped when <see cref="go"/> is destroyed.</summary>
    public bool is_go;

    public Node? go;
}
