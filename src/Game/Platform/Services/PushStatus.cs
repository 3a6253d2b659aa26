/*
 * The result that a push service hands to the callback of CheckDependencies.
 */
namespace Convoy.Game;

public enum PushStatus { Available, Unavailable }
