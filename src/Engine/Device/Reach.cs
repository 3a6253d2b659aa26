/*
 * Kinds of network connection; None is the value of an unset field.
 */
namespace Convoy.Engine;

public enum Reach { None, Mobile, LocalNetwork }
