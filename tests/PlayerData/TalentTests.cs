/*
 * Checks how talents are listed, refused, learned and saved. The constructor lays five talents for
 * two troops; the player has troop 21 at level 3 and ten stones of each of three kinds.
 */
namespace Convoy.Tests;

public sealed class TalentTests : PlayerTest
{
    public TalentTests()
    {
        Lay(new SBingZhongTable { id = "21", type = 1, defaultlv = 3 }, new SBingZhongTable { id = "8", type = 1, defaultlv = 9 });
        Lay(Talent("21", 1, 5, 1, 4), Talent("21", 2, 3, 1, 4), Talent("21", 3, 3, 2, 11), Talent("21", 4, 4, 3, 1), Talent("8", 1, 1, 1, 1));
        Begin();
    }

    static STalentTable Talent(string troop, int index, int level, int stones, int price) =>
        new() { id = $"{troop}_{index}", bz_id = troop, index = index, unlock_lv = level, type = stones, price = price };

    [Fact]
    public void A_talent_is_learned_once_for_stones_of_its_kind()
    {
        // Both need level 3, so they keep the order in which the table returns them.
        var equalLevels = XStaticMgr.instance.GetBingTalentTables("21").Where(id => id is "21_2" or "21_3");
        Assert.Equal([.. equalLevels, "21_4", "21_1"], XTalentController.GetBingTalentTable("21"));

        Assert.Equal(-1, XTalentController.actionUnlockTalent("21_4"));      // one level too low
        Assert.Equal(-1, XTalentController.actionUnlockTalent("21_3"));      // one stone short
        Assert.Equal(-1, XTalentController.actionUnlockTalent("8_1"));       // the troop is not there yet
        Assert.Equal(0, XTalentController.actionUnlockTalent("21_2"));
        Assert.Equal(-1, XTalentController.actionUnlockTalent("21_2"));
        Data.GetBing("21")!.lv = 4;
        Assert.Equal(0, XTalentController.actionUnlockTalent("21_4"));
        // A change of zero, or of more stones than the ten he has, is refused.
        Assert.Equal(-1, XTalentController.actionTalentStone2(0));
        Assert.Equal(-1, XTalentController.actionTalentStone2(-11));

        Restart();
        // Of ten stones each, 21_2 cost 4 of the first kind and 21_4 cost 1 of the third, which
        // leaves 6, 10 and 9.
        Assert.Equal("21_2,21_4|6|10|9", Saved("talent"));
        Assert.True(XBingController.IsTalentActive("21", 2));
        Assert.False(XBingController.IsTalentActive("21", 1));
    }
}
