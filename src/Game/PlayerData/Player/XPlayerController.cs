namespace Convoy.Game;

/// <summary>
/// Actions on the player's own record, and what concerns all records together. Every change gives 0 when it was made and -1 when it was
/// refused; a refused one changes nothing.
/// </summary>
public static partial class XPlayerController
{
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

    /// <summary>Writes every record and flushes the store. Refused while the records are being loaded.</summary>
    public static int actionBigSave()
    {
        if (XDataMgr.instance.isLoading || XDataMgr.instance.player is not { } player) return -1;
        actionOffline();
        player.Save();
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
        Log.Warning("XSave.instance.Save()");
        XSave.instance.Save();
        return 0;
    }

    public static int actionFixData() => 0;
}
