using System.Globalization;

namespace KeepTheLamp;

/// <summary>Time stamps count from the first moment of 1970, and their days and hours are those of UTC.</summary>
public sealed partial class Tools
{
    /// <summary>The present time in whole seconds or, when <paramref name="inSeconds"/> is false, in milliseconds.</summary>
    public long GetTimeStamp(bool inSeconds)
    {
        var age = Clock.UtcNow - DateTime.UnixEpoch;
        return (long)Math.Round(inSeconds ? age.TotalSeconds : age.TotalMilliseconds);
    }

    public string ConvertDateTimeInt(long timeStamp) => DateOf(timeStamp).ToString(CultureInfo.InvariantCulture);

    /// <summary>"01:02:05", with as many hours as there are.</summary>
    public string GetTimeFormat(int seconds) => $"{seconds / 3600:d2}:{seconds / 60 % 60:d2}:{seconds % 60:d2}";

    /// <summary>Minutes and seconds, or hours and minutes from one hour on.</summary>
    public string GetTimeFormatSimple(int seconds) =>
        seconds < 3600 ? $"{seconds / 60:d2}:{seconds % 60:d2}" : $"{seconds / 3600:d2}:{seconds / 60 % 60:d2}";

    public bool CheckIsSameDay(long first, long second) => DateOf(first).Date == DateOf(second).Date;

    public bool CheckIsSameHour(long first, long second) =>
        CheckIsSameDay(first, second) && DateOf(first).Hour == DateOf(second).Hour;

    private static DateTime DateOf(long seconds) => DateTime.UnixEpoch.AddSeconds(seconds);
}
