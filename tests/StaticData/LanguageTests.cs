/*
 * Checks how texts are looked up in two languages and how numbers are written in each. Each test
 * case starts its own game and disposes of it afterwards. Register feeds the lookup with a few
 * rows in place of the real tables, and the tests choose the language through the static
 * languageChoose before they ask for texts.
 */
using static Convoy.Game.XLanguage;

namespace Convoy.Tests;

public sealed class LanguageTests : IDisposable
{
    readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Gives null for an unknown key and an empty text where the row has one, so both kinds of gap
    /// can be tested.
    /// </summary>
    static void Register(params (string key, string chinese, string english)[] rows) => InitLaguage(
        (_, _) => "",
        (key, language) => rows.Where(row => row.key == key).Select(row => language == LanguageChoose.cn ? row.chinese : row.english).FirstOrDefault());

    [Fact]
    public void Texts_with_line_breaks_are_found_and_a_missing_text_shows_its_key()
    {
        Assert.Equal("", GetText("1"));                                      // no tables yet
        Register(("1", "等级", "Level"), ("两\\n行", "上\\n下", "up\\r\\ndown"), ("只有中文", "只有中文", ""));
        languageChoose = LanguageChoose.en;
        // A real line break in the key finds the row that is written with a backslash and n. An
        // empty English text and an unknown key both show the key, the latter with its break
        // written out as "a\\nb".
        Assert.Equal(["Level", "up\r\ndown", "只有中文", "无", "a\\nb"], GetText(["1", "两\n行", "只有中文", "无", "a\nb"]));
        languageChoose = LanguageChoose.cn;
        Assert.Equal(["等级", "上\n下"], GetText(["1", "两\\n行"]));
    }

    [Theory]
    [InlineData(LanguageChoose.en, "Rifleman fragments, Commander 21, Lv. 5, Section 1/3, 09:41 until the next one")]
    [InlineData(LanguageChoose.cn, "步兵碎片, 指挥官21, 等级5, 战区1/3, 09:41后恢复一次")]
    public void Texts_that_code_puts_together_keep_their_spaces(LanguageChoose language, string texts)
    {
        XMain.InitLanguage();
        languageChoose = language;
        Assert.Equal(texts, string.Join(", ", XUIManager.ShowAward("兵种碎片,21,0,5").reward_name, GetText(XGameTexts.k_zhihuiguan) + 21,
            GetText(XGameTexts.k_lv) + 5,
            GetText(XGameTexts.k_jiesuan_lose_title) + "1/3", "09:41" + GetText(XGameTexts.k_pvp_ticket)));
    }

    /// <summary>
    /// The device's language counts only with e_default; a chosen language wins over it both ways.
    /// </summary>
    [Theory]
    [InlineData("zh", LanguageChoose.e_default, true)]
    [InlineData("ja", LanguageChoose.e_default, false)]
    [InlineData("zh", LanguageChoose.en, false)]
    [InlineData("en", LanguageChoose.cn, true)]
    public void The_device_decides_unless_a_language_is_chosen(string device, LanguageChoose chosen, bool chinese)
    {
        Device.Language = device;
        languageChoose = chosen;
        Assert.Equal(chinese, GetSystemLanguage());
    }

    /// <summary>
    /// Digits are cut, not rounded, and zeros at the end are dropped: 9999 gives 9.99K and 1005
    /// gives 1K. Chinese units begin at 10000, so 1005 stays whole there. The smallest long is a
    /// case of its own, because its positive value does not fit into a long.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "0", "0")]
    [InlineData(999, 2, "999", "999")]
    [InlineData(1005, 2, "1K", "1005")]
    [InlineData(1050, 2, "1.05K", "1050")]
    [InlineData(1050, 1, "1K", "1050")]
    [InlineData(9999, 9, "9.99K", "9999")]
    [InlineData(10000, 2, "10K", "1万")]
    [InlineData(123456, 0, "123K", "12万")]
    [InlineData(100_000_000, 2, "100M", "1亿")]
    [InlineData(1_000_000_000_000_000_000, 2, "1Q", "100万万亿")]
    [InlineData(-12345, 2, "-12.34K", "-1.23万")]
    [InlineData(long.MaxValue, 2, "9.22Q", "922.33万万亿")]
    [InlineData(long.MinValue, 2, "-9.22Q", "-922.33万万亿")]
    public void Large_numbers_get_a_unit_and_are_cut(long number, uint places, string english, string chinese) =>
        Assert.Equal((english, chinese), (LongToUnitEn(number, places), LongToUnitCn(number, places)));

    /// <summary>
    /// The float sum of 1.1 and 2.2 lies slightly above 3.3 and must not show it, and negative zero
    /// loses its sign.
    /// </summary>
    [Theory]
    [InlineData(2.5f, "2.5")]
    [InlineData(1.1f + 2.2f, "3.3")]
    [InlineData(1234567890f, "1.23B")]
    [InlineData(12000f, "12K")]
    [InlineData(-0f, "0")]
    public void Fractions_are_written_out_and_whole_floats_get_a_unit(float number, string text)
    {
        languageChoose = LanguageChoose.en;
        Assert.Equal(text, FloatToUnit(number, 2));
    }

    /// <summary>
    /// A gap of zeros gives one 零 however long it is, as in 100005, and zeros at the end give none.
    /// A leading ten is 十 alone, but 一十 after a higher digit, as in 110.
    /// </summary>
    [Theory]
    [InlineData(0, "零")]
    [InlineData(10, "十")]
    [InlineData(15, "十五")]
    [InlineData(110, "一百一十")]
    [InlineData(1005, "一千零五")]
    [InlineData(10010, "一万零一十")]
    [InlineData(100005, "十万零五")]
    [InlineData(1000000, "一百万")]
    [InlineData(100000005, "一亿零五")]
    [InlineData(100050000, "一亿零五万")]
    [InlineData(int.MaxValue, "二十一亿四千七百四十八万三千六百四十七")]
    [InlineData(-305, "-三百零五")]
    public void Numbers_in_Chinese_numerals(int number, string text) => Assert.Equal(text, NumToCharactor(number));

    [Fact]
    public void A_picture_that_starts_too_early_waits_unseen()
    {
        var image = new Node("flag").Add<Image>();
        image.Colour = Colour.White.WithAlpha(0.5f);
        image.Node.Add<XLanguageImage>().key = "flag";
        game.Step();
        Assert.Equal(0, image.Colour.A);
        // Even empty tables end the wait. The picture then gets back its own alpha of 0.5, not
        // full opacity.
        Register();
        game.Step();
        Assert.Equal(0.5f, image.Colour.A);
    }
}
