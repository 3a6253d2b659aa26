namespace Convoy.Game;

// The callbacks that the save store is given at start-up.

/// <summary>Returns the user id that the saved values belong to.</summary>
public delegate string GetUIDFunc();

/// <summary>Reads the player's data from the store. Returns 0 when they were loaded, anything else when nothing was saved.</summary>
public delegate int delLoadFunc();

/// <summary>Puts fresh data into the store.</summary>
public delegate void delCreateFunc();

/// <summary>Wipes the saves, then calls <paramref name="onClear"/>.</summary>
public delegate void delClearFunc(Action onClear);
