namespace Convoy.Game;

/// <summary>Base of a class with one instance, created on first use; thread-safe.</summary>
public abstract class Singelton<T> where T : class, new()
{
    static Lazy<T> mInstance = new();                   // not read-only: the reset between worlds replaces it

    public static T Instance => mInstance.Value;
}
