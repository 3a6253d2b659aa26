namespace Convoy.Game;

// TODO: placeholder.
/// <summary>A unit on two legs: a soldier or a zombie.</summary>
public abstract class PersonUnit : XBaseObject;
