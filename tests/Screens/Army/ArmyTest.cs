namespace Convoy.Tests;

/// <summary>A sample player in the lobby, in English, who plays the army screens with the pointer.</summary>
public abstract class ArmyTest : IDisposable
{
    protected const string rifleman = "21", medic = "9", grenadier = "10", riotGuard = "101";

    protected readonly TestGame game = TestGame.Enter();

    protected ArmyTest() => XLanguage.languageChoose = XLanguage.LanguageChoose.en;

    protected static XDataMgr Data => XDataMgr.instance;
    protected static XStaticMgr Tables => XStaticMgr.instance;
    protected static ArmyBingUi Page => XArmyBingUi.self!.ui;

    public void Dispose()
    {
        string[] errors = [.. game.Errors];
        game.Dispose();
        Assert.Empty(errors);
    }

    /// <summary>Taps each object, and waits after each until a dialog stands and the badges have followed.</summary>
    protected void Tap(params string[] names)
    {
        foreach (string name in names)
        {
            game.Tap(name);
            game.Run(.4f);
        }
    }

    protected void OpenTroop(string id)
    {
        ArmyPreviews.Army();
        XArmyBingUi.self!.OpenBing(id);
        game.Run(.1f);
    }

    protected static bool Shows(string name) => Scenes.FindAll<UiRect>().Any(rect => rect.Node.PathName.EndsWith($"/{name}"));
    protected static string TextOf(string name) => UiLocator.Find(name).Need<Text>().Content;
    protected static string? Toast() => Scenes.FindAll<NewTipsUi>().LastOrDefault()?.tips_text.Content.Trim();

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
