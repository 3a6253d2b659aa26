namespace Convoy.Game;

/// <summary>Base of a class with one instance, created on first use; thread-safe.</summary>
public abstract class Singelton<T> where T : class, new()
{
    static readonly Lazy<T> mInstance = new();

    public static T Instance => mInstance.Value;
}
