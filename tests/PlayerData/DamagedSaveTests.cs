/*
 * Fills a save with records from many parts of the game, then damages one saved string at a time
 * and starts again from the result. Each string gets 100 tries, alternating between a cut and
 * replaced letters. A start must neither throw nor leave the player without troops in the field or
 * daily tasks.
 */
namespace Convoy.Tests;

public sealed class DamagedSaveTests : PlayerTest
{
    [Fact]
    public void No_damage_to_a_saved_string_stops_the_next_start()
    {
        Lay(new SBingZhongTable { id = "21", type = 1, defaultlv = 1 }, new SBingZhongTable { id = "8", type = 1, defaultlv = 1 });
        Lay(new SItemTable { id = "i1", unlocklv = 1 });
        Lay(new SZaiJuTable { id = "24" });
        Lay(new SEquipTable { id = "helmet", pos = 1 });
        Lay(new SEquipPosTable { id = 1 });
        Lay(new SZombieEnemyTable { id = "r1", stage = 4 });
        Lay([.. Enumerable.Range(0, 5).Select(i => new SPvpEnemyTable { id = $"e{i}", point = 900 + 50 * i })]);
        Lay(new SShopTable { id = "duihuan_money_1", type = "兑换金钱" });
        Lay(new SShopCabinetsTable { id = "1", ids = "a,b" }, new() { id = "2", ids = "a" });
        Lay(new SPurchasesAndroidTable { id = "hunt", award_type = "猎杀礼包", limit_time = 60, reward = "金钱,0,0,1|钻石,0,0,2" });
        Lay(new STaskTypeTable { id = 1, type = "win", condis_type = 1 });
        Lay([.. new[] { "daily", "weekly", "achievement" }.SelectMany((tag, i) => Enumerable.Range(0, 7)
            .Select(task => new STaskTable { id = $"{i}_{task}", chain_id = i / 2, tag = tag, type = 1, sp = task == 0 ? 1 : 0 }))]);
        XSave.instance.SetString("4x", TerritoryRecordTests.k_full);
        Begin();
        XTaskManager.instance.Init();
        XTaskManager.instance.do_task("win", false, "", true, ["1"]);
        XBingController.actionUnlock("8");
        XBingController.actionActivate("8", isForce: true);
        XBingController.actionShangZhen("8");
        XZaijuController.actionUnlock("24");
        XEquipController_zj.actionAddEquip("helmet");
        XEquipController_zj.ShangZhenEquip(Data.equip!.equips.Keys.Single(), "21", 1);
        XPvpController.actionMatchEnmeys(isChange: true);
        XZombieController.actionShangZhen(2, "8");
        XShopController.actionAddGift("hunt");
        XShopController.actoinFirstLoign();
        XPlayerController.actionBigSave();

        // A copy of the intact strings, which the loop needs because it overwrites the store on
        // every try.
        var saved = XSave.instance.GetKeyAndValueS().Where(text => text.Value != "").ToDictionary();
        foreach (var (key, text) in saved)
            for (int i = 0; i < 100; i++)
            {
                // Puts everything back first, since the last try may have saved over other keys as
                // well; only one string is damaged at a time.
                foreach (var (other, whole) in saved) XSave.instance.SetString(other, whole!);
                // Even tries keep a random leading part. Odd ones replace letters, more as i
                // grows: 1 at i = 1, 2 at i = 25 and 4 at i = 99.
                string damaged = i % 2 == 0 ? text![..XShaiZi.Range(0, text!.Length)] : Garble(text!, 1 + i / 25);
                XSave.instance.SetString(key, damaged);
                // Drops what is in memory, so that Begin has to read the damaged text.
                Data.Clear();
                var fault = Record.Exception(() =>
                {
                    Begin();
                    XShopController.UpdateStoreGift();
                    XTaskManager.instance.Init();
                    X4XController.actionBackOnline();
                    Restart();
                });
                Assert.True(fault is null, $"{key} as '{damaged}': {fault}");
                Assert.NotEmpty(Data.player_shangzhen_bing_s);
                Assert.NotEmpty(XTaskManager.instance.get_randsome_tasks("daily", true)!);
            }
    }

    /// <summary>
    /// Draws from separators, digits and a few other characters, so fields split, merge or change
    /// their numbers. The same place may be drawn twice, so the count is an upper limit.
    /// </summary>
    static string Garble(string text, int letters)
    {
        const string k_others = "|,019x-";
        char[] garbled = text.ToCharArray();
        while (letters-- > 0) garbled[XShaiZi.Range(0, garbled.Length)] = k_others[XShaiZi.Range(0, k_others.Length)];
        return new string(garbled);
    }
}
