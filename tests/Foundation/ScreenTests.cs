/*
 * Plays one purchase through the real services, from table files to saved money. The test lays the
 * screen, its sound and two tables over the resources, then initialises tables, language and save
 * in that order before it opens the screen. XTrainUi reads its price from the level table, and
 * Train takes that price from the saved money or shows a toast.
 */
namespace Convoy.Tests;

/// <summary>A screen written with the services alone: clone, bind, read a row, show a text, play a sound, save, delay.</summary>
public sealed class ScreenTests
{
    const string k_money = "money";

    sealed class XTrainUi : Component
    {
        const int level = 2;

        SLevelTable row = null!;

        public static void Open() => XTools.Clone("train_ui")!.Add<XTrainUi>();

        protected override void Start()
        {
            row = XStaticMgr.instance.GetLvTable(level)!;
            // With one decimal, 1500 becomes 1.5K, so the English label reads Price 1.5K.
            XTools.SetText(Node.Find("price")!.Get<Text>(), $"{XLanguage.GetText("价格")} {XLanguage.LongToUnit(row.money, 1)}");
            XTouch.OnClick(Node.Find("train_btn")!.Get<Button>(), Train);
        }

        void Train()
        {
            XSound.Play("click");
            long money = XSave.instance.GetLong(k_money, 0);
            // Returning before the save is what leaves the balance at 500 on the second tap, since
            // 500 is less than 1500.
            if (money < row.money) { XNewTipsUi.Tip("金钱不足"); return; }
            XSave.instance.SetLong(k_money, money - row.money);
            // The screen stays for half a second after a purchase, so its button can still be
            // tapped in that time.
            this.Later(Node.Destroy, .5f, true);
        }
    }

    [Fact]
    public void A_player_pays_and_the_screen_closes_or_a_toast_says_why_not()
    {
        using var game = TestGame.Start();
        var files = new OverlaySource(Resources.Source)
        {
            ["train_ui.tree"] = """
                train_ui  fill + Canvas + UiRaycaster
                  price  top size=600x80 + Text
                  train_btn  center size=300x100 + Image + Button
                """,
            ["click.sound"] = "clip\nsine 800",
        };
        files.Lay("Static/Client/SLevelData.bytes", TableReaderTests.File([new SLevelTable { lv = 2, money = 1500 }]));
        files.Lay("Static/Client/SLangugeTextData.bytes", TableReaderTests.File([new SLangugeTextTable { id = "价格", chinese = "价格", english = "Price" }]));
        Resources.Source = files;
        // The files must be laid before Init, which reads the tables from the current resource
        // source.
        XStaticMgr.instance = new XStaticMgr();
        XStaticMgr.instance.Init();
        Assert.All(game.TakeErrors(), error => Assert.StartsWith("XStaticMgr load table error", error));
        XMain.InitLanguage();
        XSave.instance.Init(() => "user", "xsave_dt", false, "");
        XSave.instance.SetLong(k_money, 2000);

        XTrainUi.Open();
        game.Step();
        Assert.Equal("Price 1.5K", Node.FindActive("price")!.Get<Text>()!.Content);
        game.Tap("train_btn");
        Assert.NotNull(Scenes.Find<XSound>());
        Assert.Equal(500, XSave.instance.GetLong(k_money, 0));
        game.Tap("train_btn");
        Assert.Equal(500, XSave.instance.GetLong(k_money, 0));
        Assert.NotNull(Scenes.Find<NewTipsUi>());
        game.Run(.6f);
        Assert.Null(Node.FindActive("train_ui"));
    }
}
