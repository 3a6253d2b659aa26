/*
 * Severities in ascending order, which Log relies on when comparing with PrintFrom.
 */
namespace Convoy.Engine;

public enum LogLevel { Info, Warning, Error }
