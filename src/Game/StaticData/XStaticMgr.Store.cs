/*
 * Serves the store, gift packs, codes, translations and analytics tokens from the loaded tables.
 * Lists for display are sorted by a column of the row, as neither the key nor the place in the
 * table decides what the player sees first. Cabinets have no such column here and are sorted by
 * their id read as a number, through CabinetNumber.
 */
using System.Globalization;

namespace Convoy.Game;

// Store, gifts, codes, languages, analytics.
public sealed partial class XStaticMgr
{
    public SShopTable? GetShopTable(string? id) => shopTable?.FindRecord(id);
    public List<SShopTable> GetAllShopTypeTable(string? type) => [.. Rows(shopTable).Where(row => row.type == type).OrderBy(row => row.order)];

    public SShopBoxLvTable? GetShopBoxLvTable(int id) => shopBoxLvTable?.FindRecord(id);
    public List<SShopBoxLvTable> GetAllShopBoxLvTables() => [.. Rows(shopBoxLvTable)];

    public SShopLotterySetTable? GetShopLotterySetTable(string? id) => shopLotterySetTable?.FindRecord(id);

    public SShopCabinetsTable? GetShopCabinetsTable(string? id) => shopCabinetsTable?.FindRecord(id);
    public SShopCabinetGoodsTable? GetShopCabinetGoodsTable(string? id) => shopCabinetgoodsTable?.FindRecord(id);
    /// <summary>
    /// Sorting by number puts 9 before 10; as strings, "10" would come first.
    /// </summary>
    public List<SShopCabinetsTable> GetAllShopCabinetTable() => [.. Rows(shopCabinetsTable).OrderBy(CabinetNumber)];

    /// <summary>A gift pack that the store sells.</summary>
    public SPurchasesTable? GetPurchasesTable(string? key) => purchasesAndroidTable?.FindRecord(key);
    /// <summary>
    /// The rows are read from purchasesAndroidTable, as in GetPurchasesTable, so an id from this
    /// list can be looked up there.
    /// </summary>
    public List<SPurchasesTable> GetAllSPurchasesTypeTables(string? type) =>
        [.. Rows(purchasesAndroidTable).Where(row => row.award_type == type).OrderBy(row => row.order)];

    public SActionGiftTable? GetActionGiftTable(string? key) => actionGifiTable?.FindRecord(key);
    /// <summary>
    /// Ids only, in ascending order of index.
    /// </summary>
    public List<string> GetAllActionGiftTables() => [.. Rows(actionGifiTable).OrderBy(row => row.index).Select(row => row.id)];

    public SCdkeyTable? GetCdkeyTable(string? key) => cdkeyTable?.FindRecord(key);
    public List<string> GetCdkeyTables() => [.. Rows(cdkeyTable).Select(row => row.id)];

    public SLangugeImageTable? GetLangugeImage(string? index) => slangugeimageTable?.FindRecord(index);
    public SLangugeTextTable? GetLangugeText(string? index) => slangugeTextTable?.FindRecord(index);

    /// <summary>Empty for an event that is not tracked.</summary>
    public string GetEventToken_Android(string? key) => eventAndroidTable?.FindRecord(key)?.token ?? "";
    public string GetEventToken_IOS(string? key) => eventIOSTable?.FindRecord(key)?.token ?? "";

    public ExampleTable? GetExample(int id)
    {
        // This table is keyed by an unsigned number, hence the cast.
        var row = examples?.FindRecord((uint)id);
        if (row == null) return null;
        // The array column is text; it is parsed only for the log, and the row goes back as it
        // was.
        var numbers = new XStrAry<int>();
        numbers.Read(row.arrayName);
        Log.Info($"intName : {row.intName}");
        Log.Info($"stringName : {row.stringName}");
        Log.Info($"arrayName : {numbers.DebugStr()}");
        return row;
    }

    static int CabinetNumber(SShopCabinetsTable row)
    {
        // Accepts digits with an optional leading sign and nothing else, whatever the culture of
        // the device.
        if (int.TryParse(row.id, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int number)) return number;
        Log.Error($"SShopCabinetsTable: id {row.id} is not an integer, it goes last");
        // The largest int sorts behind the other numbers. OrderBy is stable, so several such rows
        // keep their order in the table.
        return int.MaxValue;
    }
}
