using System.Globalization;

namespace Convoy.Game;

/// <summary>
/// The game's clock: seconds from 1970-01-01 00:00 to the device's local wall-clock time, without any time zone. A day is
/// a whole multiple of <see cref="one_day"/>.
/// </summary>
public static class XTime
{
    public const int one_miniute = 60;
    public const int ten_miniute = 600;
    public const int one_hour = 3600;
    public const int one_day = 86400;

    static readonly DateTime origin = new(1970, 1, 1);

    public static DateTime DateTime => Device.Now;
    public static int TimeStamp => (int)Math.Round((DateTime - origin).TotalSeconds);
    public static long TimeStampMs => (long)Math.Round((DateTime - origin).TotalMilliseconds);
    public static string DateYYYYMMDD => DateTime.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>"01:15", with hours if they are not zero or if asked for.</summary>
    public static string SecFormat(int sec, bool ishour) => SecFormatBig(sec, ":", ":", "", ishour);

    /// <summary>The same with custom units: "01h02m05s".</summary>
    public static string SecFormatBig(int sec, string hourStr, string minStr, string secStr, bool ishour)
    {
        string hours = sec >= one_hour || ishour ? Two(sec / one_hour) + hourStr : "";
        return hours + Two(sec % one_hour / one_miniute) + minStr + Two(sec % one_miniute) + secStr;
    }

    /// <summary>With hundredths of a second.</summary>
    /// <param name="charType">1: Chinese units, 2: "h", "m", "s", "ms", else colons.</param>
    public static string SecFormatMs(float time, int charType, bool ishour, bool ismin)
    {
        var (hour, min, sec, ms) = charType switch
        {
            1 => ("时", "分", "秒", "毫秒"),
            2 => ("h", "m", "s", "ms"),
            _ => (":", ":", ":", ""),
        };
        int whole = (int)time, minutes = whole % one_hour / one_miniute;
        string fraction = (time - whole).ToString("F2", CultureInfo.InvariantCulture);      // 0.999 rounds to "1.00": shown as 00
        string text = whole >= one_hour || ishour ? Two(whole / one_hour) + hour : "";
        if (minutes >= 1 || ismin) text += Two(minutes) + min;
        return text + Two(whole % one_miniute) + sec + fraction[^2..] + ms;
    }

    /// <summary>"01:02:05", or "02:05" without the hours.</summary>
    public static string secondToHMSAndToString(double second, bool onlyMin)
    {
        string hours = Two((int)Math.Floor(second / one_hour)) + ":";
        string rest = Two((int)Math.Floor(second % one_hour / one_miniute)) + ":" + Two((int)Math.Floor(second % one_miniute));
        return onlyMin ? rest : hours + rest;
    }

    /// <summary>"2024.03.10"</summary>
    public static string secondToYYYYMMDD(int second) => origin.AddSeconds(second).ToString("yyyy.MM.dd", CultureInfo.InvariantCulture);

    /// <summary>Start of the day.</summary>
    public static int GetTime0(int daytime, int timezone = 0) => daytime / one_day * one_day;

    /// <summary>Start of tomorrow.</summary>
    public static int NextDayTime0() => GetTime0(TimeStamp) + one_day;

    /// <summary>Start of the day <paramref name="dayNum"/> days later.</summary>
    public static int NextDayTime0(int timeStamp, int dayNum) => (timeStamp / one_day + dayNum) * one_day;

    /// <summary>Start of the day <paramref name="n"/> days later.</summary>
    public static int getMidnightTimestamps(long currentTimestamp, int n) =>
        (int)((Math.DivRem(currentTimestamp, one_day, out long rest) - (rest < 0 ? 1 : 0) + n) * one_day);

    /// <summary>Monday of the next week. Weeks start on Sunday, so on a Sunday it is eight days away.</summary>
    public static int NextMondayTime0()
    {
        const int k_first_weekday = 4;                  // 1970-01-01 was a Thursday
        int day = TimeStamp / one_day;                  // rounding would give tomorrow in the last half second of a day
        return (day - (day + k_first_weekday) % 7 + 8) * one_day;
    }

    /// <summary>Whether now lies on a later day than the time stamp; true for one that was never set.</summary>
    public static bool IsPassOneDay(int lasttime) =>
        lasttime <= 0 || lasttime % one_day + TimeStamp - lasttime >= one_day;

    static string Two(int number) => XTools.str00(number, 2);
}
