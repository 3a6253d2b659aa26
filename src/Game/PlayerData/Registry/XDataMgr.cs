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
}
