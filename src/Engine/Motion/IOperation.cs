namespace Convoy.Engine;

/// <summary>Something that takes several frames and can be waited for.</summary>
public interface IOperation
{
    bool Done { get; }
}
