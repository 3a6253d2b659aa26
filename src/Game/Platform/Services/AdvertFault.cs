/*
 * Tells an advert listener why loading or showing failed.
 */
namespace Convoy.Game;

public enum AdvertFault { SwitchedOff, NotLoaded }
