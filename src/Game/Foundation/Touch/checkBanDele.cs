namespace Convoy.Game;

/// <summary>A filter of <see cref="XTouch"/>: true refuses input on the object.</summary>
public delegate bool checkBanDele(Node? go);
