namespace Convoy.Game;

/// <summary>Bytes that a string column takes in the file, used or not. A Chinese character needs three.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class WidthAttribute(int bytes) : Attribute
{
    public int Bytes => bytes;
}
