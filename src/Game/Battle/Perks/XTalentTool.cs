namespace Convoy.Game;

/// <summary>
/// Whether a talent counts in battle, and its numbers. The player's troops have the talents that they have learned; an enemy
/// has those that its level has reached. <c>vIndex</c> picks value 1, 2 or 3; any other index reads the first.
/// </summary>
public static class XTalentTool
{
    /// <param name="lv">Read only for the enemy side.</param>
    public static Talent Get(string bing_id, int index, bool isGood = true, int lv = 0)
    {
        if (isGood && !XBingController.IsTalentActive(bing_id, index)) return default;
        var row = XStaticMgr.instance.GetTalentTable(bing_id, index);
        return isGood || lv >= row?.unlock_lv ? new Talent(row) : default;
    }

    /// <summary>A troop's talent that acts on others, at the level of the side's first living soldier of that troop.</summary>
    public static Talent OfSide(string bing_id, int index, bool isGood) =>
        Get(bing_id, index, isGood, isGood ? 0 : XMapFinder.GetEnemyLv(isGood, bing_id));

    public static bool IsTalentActive(string bing_id, int index, bool isGood = true, int lv = 0) => Get(bing_id, index, isGood, lv).IsActive;

    public static float GetTalentValue(string bing_id, int index, bool isGood = true, int lv = 0, float defaultValue = 0, int vIndex = 1) =>
        Get(bing_id, index, isGood, lv) is { IsActive: true } talent
            ? vIndex switch { 2 => talent.Value2, 3 => talent.Value3, _ => talent.Value }
            : defaultValue;

    /// <summary>All five values in a new array.</summary>
    public static float[]? GetTalentValueS(string bing_id, int index, bool isGood = true, int lv = 0, float[]? defaultValue = null) =>
        Get(bing_id, index, isGood, lv) is { IsActive: true } talent
            ? [talent.Value, talent.Value2, talent.Value3, talent.Value4, talent.Value5]
            : defaultValue;

    public static float GetTalentPer(string bing_id, int index, bool isGood = true, int lv = 0, float defaultPer = 0, int vIndex = 1) =>
        GetTalentValue(bing_id, index, isGood, lv, defaultPer * 100, vIndex) / 100;

    public static bool GetTalentProb100(string bing_id, int index, bool isGood = true, int lv = 0) => Get(bing_id, index, isGood, lv).Roll();

    public static int GetTalentAdd(int value, string bing_id, int index, bool isGood = true, int lv = 0) =>
        value + (int)GetTalentValue(bing_id, index, isGood, lv);

    public static float GetTalentAdd(float value, string bing_id, int index, bool isGood = true, int lv = 0) =>
        value + GetTalentValue(bing_id, index, isGood, lv);

    public static int GetTalentDec(int value, string bing_id, int index, bool isGood = true, int lv = 0, int min = 0) =>
        Math.Max(min, value - (int)GetTalentValue(bing_id, index, isGood, lv));

    public static float GetTalentDec(float value, string bing_id, int index, bool isGood = true, int lv = 0, float min = 0) =>
        Math.Max(min, value - GetTalentValue(bing_id, index, isGood, lv));

    public static int GetTalentAddPer(
        int value, string bing_id, int index, bool isGood = true, int lv = 0, float defaultPer = 0, int vIndex = 1) =>
        value + Round.Up(GetTalentPer(bing_id, index, isGood, lv, defaultPer, vIndex) * value);

    public static float GetTalentAddPer(float value, string bing_id, int index, bool isGood = true, int lv = 0, int vIndex = 1) =>
        value + GetTalentPer(bing_id, index, isGood, lv, 0, vIndex) * value;

    /// <summary>Adds percentage points to a value that is a fraction itself.</summary>
    public static float GetTalentAddToPer(float value, string bing_id, int index, bool isGood = true, int lv = 0, int vIndex = 1) =>
        value + GetTalentPer(bing_id, index, isGood, lv, 0, vIndex);

    /// <param name="min">Also the fraction that is taken while the talent is inactive.</param>
    public static int GetTalentDecPer(int value, string bing_id, int index, bool isGood = true, int lv = 0, int min = 0, int vIndex = 1) =>
        Math.Max(min, value - Round.Down(GetTalentPer(bing_id, index, isGood, lv, min, vIndex) * value));

    /// <param name="min">Also the fraction that is taken while the talent is inactive.</param>
    public static float GetTalentDecPer(float value, string bing_id, int index, bool isGood = true, int lv = 0, float min = 0, int vIndex = 1) =>
        Math.Max(min, value - GetTalentPer(bing_id, index, isGood, lv, min, vIndex) * value);
}
