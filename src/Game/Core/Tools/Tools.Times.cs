using System.Globalization;

namespace KeepTheLamp;

/// <summary>Time stamps count from the first moment of 1970, and their days and hours are those of UTC.</summary>
public sealed partial class Tools
{
    /// <summary>The present time in whole seconds or, when <paramref name="isSecend"/> is false, in milliseconds.</summary>
    public long GetTimeStamp(bool isSecend)
    {
        var age = Clock.UtcNow - DateTime.UnixEpoch;
        return (long)Math.Round(isSecend ? age.TotalSeconds : age.TotalMilliseconds);
    }

    public string ConvertDateTimeInt(long timeStamp) => DateOf(timeStamp).ToString(CultureInfo.InvariantCulture);

    /// <summary>"01:02:05", with as many hours as there are.</summary>
    public string GetTimeFormat(int secend) => $"{secend / 3600:d2}:{secend / 60 % 60:d2}:{secend % 60:d2}";

    /// <summary>Minutes and seconds, or hours and minutes from one hour on.</summary>
    public string GetTimeFormatSimple(int secend) =>
        secend < 3600 ? $"{secend / 60:d2}:{secend % 60:d2}" : $"{secend / 3600:d2}:{secend / 60 % 60:d2}";

    public bool CheckIsSameDay(long secend1, long secend2) => DateOf(secend1).Date == DateOf(secend2).Date;

    public bool CheckIsSameHour(long secend1, long secend2) =>
        CheckIsSameDay(secend1, secend2) && DateOf(secend1).Hour == DateOf(secend2).Hour;

    private static DateTime DateOf(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds);
}
