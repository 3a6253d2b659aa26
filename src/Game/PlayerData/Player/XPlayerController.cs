namespace Convoy.Game;

/// <summary>
/// Actions on the player's own record, and what concerns all records together. Every change gives 0 when it was made and -1 when it was
/// refused; a refused one changes nothing.
/// </summary>
public static partial class XPlayerController
{
    static bool AreRecordsComplete => XDataMgr.instance is { isLoading: false, player: not null };

    /// <summary>Loads every record; what was never saved gets its defaults.</summary>
    public static int actionLoad()
    {
        XPlayer.Load();
        XChapterController.actionLoadChapter();
        XBingController.actionLoadAllBingS();
        XZaijuController.actionLoadAllZaijuS();
        XItemController.actionLoadAllItemS();
        XPatrolController.actionLoadPatrol();
        XPvpController.actionLoadPvp();
        X4XController.actionLoad4X();
        XShopController.actionLoadShop();
        XEquipController_zj.actionLoadEquip();
        XTalentController.actionLoadTalent();
        XPlayerActionGiftController.actionLoadActionGift();
        XZombieController.actionLoadCorpse();
        return 0;
    }

    /// <summary>Creates a new player after a wipe.</summary>
    public static int actionCreate()
    {
        PlayerRecord.Renew<XPlayer>();
        XChapterController.actionCreateChapter();
        XBingController.actionCreateAllBingS();
        XZaijuController.actionCreateAllZaijuS();
        XItemController.actionCreateAllItemS();
        XPatrolController.actionCreatePatrol();
        XPvpController.actionCreatePvp();
        X4XController.actionCreate4X();
        XShopController.actionCreateShop();
        XEquipController_zj.actionCreateEquip();
        XTalentController.actionCreateTalent();
        XPlayerActionGiftController.actionCreateActionGift();
        XZombieController.actionCreateCorpse();
        XPlayer.SavePpVersion();
        XSdkHelper.Log_total_online_time(0);
        return 0;
    }

    /// <summary>
    /// Writes every record to the disk. Within a frame it waits for the frame's end, so all steps of an action are saved together, whether
    /// they come before or after this call. Refused while the records are being loaded.
    /// </summary>
    public static int actionBigSave()
    {
        if (!AreRecordsComplete) return -1;
        World.BetweenFrames(SaveNow);
        return 0;
    }

    /// <summary>Does not wait for the frame's end: for a caller that is about to drop the records.</summary>
    public static void SaveNow()
    {
        if (!AreRecordsComplete) return;
        actionOffline();
        StoreRecords();
        Log.Warning("XSave.instance.Save()");
        XSave.instance.Save();
    }

    /// <summary>Puts every record into the store. Many actions change a record without doing so, yet each write needs them all.</summary>
    public static void StoreRecords()
    {
        if (!AreRecordsComplete) return;
        XDataMgr.instance.player!.Save();
        XChapterController.actionBigSave();
        XBingController.actionBigSave();
        XZaijuController.actionBigSave();
        XItemController.actionBigSave();
        XPatrolController.actionBigSave();
        XPvpController.actionBigSave();
        X4XController.actionBigSave();
        XShopController.actionBigSave();
        XEquipController_zj.actionBigSave();
        XTalentController.actionBigSave();
        XPlayerActionGiftController.actionBigSave();
        XZombieController.actionBigSave();
        XPlayer.SavePpVersion();
    }

    public static int actionFixData() => 0;
}
