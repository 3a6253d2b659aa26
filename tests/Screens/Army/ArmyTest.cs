namespace Convoy.Tests;

/// <summary>A new player in the lobby, in English, who plays the army screens with the pointer.</summary>
public abstract class ArmyTest : LobbyTest
{
    protected const string rifleman = "21", medic = "9", grenadier = "10", riotGuard = "101";

    protected ArmyTest()
    {
        Device.Language = "en";
        Enter();
    }

    protected static XStaticMgr Tables => XStaticMgr.instance;
    protected static ArmyBingUi Page => XArmyBingUi.self!.ui;

    /// <summary>Taps each object, and waits after each until a dialog has opened and the badges are up to date.</summary>
    protected void Tap(params string[] names)
    {
        foreach (string name in names) TapAndWait(name);
    }

    protected void OpenTroop(string id)
    {
        ArmyPreviews.Army();
        XArmyBingUi.self!.OpenBing(id);
        game.Run(.1f);
    }

    protected static bool Shows(string name) => Scenes.FindAll<UiRect>().Any(rect => rect.Node.PathName.EndsWith($"/{name}"));

    /// <summary>The visible attribute rows, each as "name value change".</summary>
    protected static string[] Rows(Node parent) =>
    [
        .. parent.GetAllBelow<ItemAttrUi>().Where(row => row.btn.Node.Active)
            .Select(row => $"{row.name_text.Content} {row.num_text.Content} {row.next_text.Alive()?.Content}".Trim()),
    ];

    protected static XEquip Give(string kind, int lv = 1)
    {
        XEquipController_zj.actionAddEquip(kind);
        var piece = Data.equip!.equips.Values.Last();
        piece.lv = lv;
        return piece;
    }

    protected static XEquip Wear(string troop, XEquip piece)
    {
        Assert.Equal(0, XEquipController_zj.ShangZhenEquip(piece.id, troop, piece.GetPos()));
        return piece;
    }
}
