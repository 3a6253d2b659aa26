namespace Convoy.Game;

/// <summary>Base of a class with one instance, made on first request from any thread.</summary>
public abstract class Singelton<T> where T : class, new()
{
    static readonly Lazy<T> mInstance = new();

    public static T Instance => mInstance.Value;
}
