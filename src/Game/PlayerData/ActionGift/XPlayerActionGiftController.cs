namespace Convoy.Game;

/// <summary>The running event: gifts that are claimed one after another.</summary>
public static class XPlayerActionGiftController
{
    public static int actionCreateActionGift()
    {
        PlayerRecord.Renew<XPlayerActionGift>();
        return 0;
    }

    public static int actionLoadActionGift()
    {
        XPlayerActionGift.Load();
        return 0;
    }

    public static int actionBigSave()
    {
        if (XDataMgr.instance.playerActionGift is not { } gift) return -1;
        gift.Save();
        return 0;
    }

    /// <summary>Unlocks the next gift. The caller grants the reward.</summary>
    public static int actionBuyGift(int index)
    {
        if (XDataMgr.instance.playerActionGift is not { } gift || index > gift.gift_index) return -1;
        gift.gift_index++;
        gift.Save();
        return 0;
    }

    /// <summary>Starts or restarts the event.</summary>
    public static int actionLogin()
    {
        var gift = XPlayerActionGift.Load();
        gift.gift_index = 1;
        gift.Begin();
        gift.hulian = 1;
        gift.Save();
        return 0;
    }

    /// <summary>The event's pop-up was shown.</summary>
    public static int actionOpenHuLian()
    {
        if (XDataMgr.instance.playerActionGift is not { } gift) return -1;
        gift.hulian = 2;
        gift.Save();
        return 0;
    }
}
