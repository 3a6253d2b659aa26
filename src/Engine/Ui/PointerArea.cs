namespace Convoy.Engine;

/// <summary>Catches the pointer and draws nothing.</summary>
public sealed class PointerArea : Graphic;
