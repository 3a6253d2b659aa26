/*
 * First-in, first-out store; popping it when empty gives the default.
 */
namespace Convoy.Game;

public sealed class XPool<T>
{
    readonly Queue<T> ts = [];

    public void Push(T element) => ts.Enqueue(element);
    public T? Pop() => ts.TryDequeue(out var element) ? element : default;
}
