namespace Convoy.Game;

/// <summary>How a piece of equipment looks in lists, slots and dialogs.</summary>
public static class EquipLook
{
    /// <summary>Null for a piece that was melted, or whose kind the tables lack.</summary>
    public static (XEquip piece, SEquipTable kind)? Find(string uid) =>
        XDataMgr.instance.equip?.equips.GetValueOrDefault(uid) is { } piece && XStaticMgr.instance.GetEquipTable(piece.equip_id) is { } kind
            ? (piece, kind) : null;

    public static void Show(SEquipTable kind, Image icon, Image frame)
    {
        XUIManager.ShowIcon(icon, kind.icon);
        XUIManager.ShowIcon(frame, XGameConsts.k_equip_quality + kind.quality);
    }

    /// <summary>Shows the parts that raise pieces of this kind.</summary>
    public static void ShowToken(SEquipTable kind, Image icon) =>
        XUIManager.ShowIcon(icon, XStaticMgr.instance.GetEquipPosTable(kind.pos)?.daibi_icon ?? "");
}
