namespace Convoy.Game;

/// <summary>All loaded records of the player. Look-ups give null for what is missing.</summary>
public sealed partial class XDataMgr
{
    static XDataMgr() => World.Ended += () => instance = new();

    public static XDataMgr instance { get; private set; } = new();

    public XPlayer? player;
    public XPlayerChapter? playerChapter;
    public XPlayerBingS? playerBingS;
    public readonly OrderedMap<string, XBing> bing_s = [];
    public readonly OrderedMap<int, XBing> player_shangzhen_bing_s = [];
    public XPlayerZaijuS? playerZaijuS;
    public readonly OrderedMap<string, XZaiju> zaiju_s = [];
    public readonly OrderedMap<int, XZaiju> player_shangzhen_zaiju_s = [];
    public XPlayerItemS? playerItemS;
    public readonly OrderedMap<string, XItem> item_s = [];
    public XPatrol? patrol;
    public XShop? shop;
    public XPvp? pvp;
    public X4X? x4x;
    public XPlayerEquip_zj? equip;
    public XTalent? talent;
    public XPlayerActionGift? playerActionGift;
    public XZombie? corpse;

    public bool IsInited => player is not null;

    public void Init() { }

    /// <summary>Talents, the event's gift and the zombie week stay until the next load replaces them.</summary>
    public void Clear()
    {
        player = null;
        playerChapter = null;
        playerBingS = null;
        playerZaijuS = null;
        playerItemS = null;
        patrol = null;
        shop = null;
        pvp = null;
        x4x = null;
        equip = null;
        bing_s.Clear();
        zaiju_s.Clear();
        item_s.Clear();
        player_shangzhen_bing_s.Clear();
        player_shangzhen_zaiju_s.Clear();
    }

    public void SetPlayer(XPlayer? record) => player = record;
    public XPlayer? GetPlayer() => player;
    public void SetPlayerChapter(XPlayerChapter? record) => playerChapter = record;
    public XPlayerChapter? GetPlayerChapter() => playerChapter;
    public void SetPlayerBingS(XPlayerBingS? record) => playerBingS = record;
    public XPlayerBingS? GetPlayerBingS() => playerBingS;
    public void SetPlayerZaijuS(XPlayerZaijuS? record) => playerZaijuS = record;
    public XPlayerZaijuS? GetPlayerZaijuS() => playerZaijuS;
    public void SetPlayerItemS(XPlayerItemS? record) => playerItemS = record;
    public XPlayerItemS? GetPlayerItemS() => playerItemS;
    public void SetPatrol(XPatrol? record) => patrol = record;
    public XPatrol? GetPatrol() => patrol;
    public void SetShop(XShop? record) => shop = record;
    public XShop? GetShop() => shop;
    public void SetPVP(XPvp? record) => pvp = record;
    public XPvp? GetPvp() => pvp;
    public void Set4X(X4X? record) => x4x = record;
    public X4X? Get4X() => x4x;
    public void SetPlayerEquip(XPlayerEquip_zj? record) => equip = record;
    public XPlayerEquip_zj? GetPlayerEquip() => equip;
    public void SetTalent(XTalent? record) => talent = record;
    public XTalent? GetTalent() => talent;
    public void SetPlayerActionGift(XPlayerActionGift? record) => playerActionGift = record;
    public XPlayerActionGift? GetPlayerActionGift() => playerActionGift;
    public void SetZombie(XZombie? record) => corpse = record;
    public XZombie? GetZombie() => corpse;
}
