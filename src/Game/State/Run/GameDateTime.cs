namespace KeepTheLamp;

/// <summary>
/// The game clock of a run: game seconds since midnight of day 0. It goes on only when something takes time. Another object of this class
/// can be used to turn a time into days, hours and minutes.
/// </summary>
public sealed class GameDateTime : IJsonSerializable
{
    public const int MIN_SECOND = 60;
    public const int HOUS_SECOND = 3600;
    public const int DAY_SECOND = 86400;

    /// <summary>Six in the morning of the first day.</summary>
    public const int FirstMorning = 6 * HOUS_SECOND;

    public const int Dawn = 5;
    public const int Dusk = 20;

    public int day, hour, min;
    public int secondFromStart;

    /// <summary>Whether the buff of this night was given. If the player removes it, it doesn't come again until the next night.</summary>
    public bool isHasShowBuff;

    public void AddSecond(int seconds)
    {
        secondFromStart += seconds;
        Recalculate();
        CalculateNightBuff();
        Current.Player.RecalcuateBuffOnTimeChange();
    }

    /// <summary>
    /// Works out day, hour and minute, and begins a new day if it has changed. The first time after loading doesn't count as one.
    /// </summary>
    public void Recalculate()
    {
        var newDay = secondFromStart / DAY_SECOND;
        var isDayChange = newDay != day && (day, hour, min) != (0, 0, 0);

        day = newDay;
        hour = secondFromStart % DAY_SECOND / HOUS_SECOND;
        min = secondFromStart % HOUS_SECOND / MIN_SECOND;
        if (!isDayChange) return;

        DelegateMgr.Instance.onDayChange.Send();
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.GameDay);
        SkillDataMgr.Instance.SyncSkillEffect();
        if (SkillEffectMgr.IsCreate) SkillEffectMgr.Instance.OnSkillDataUpdate();
    }

    public void CalculateNightBuff()
    {
        var player = Current.Player;
        var isDark = IsDarkAt(hour);
        if (isDark && !isHasShowBuff && !player.HasBuff(GlobalConfig.BUFF_ID_IN_NIGHT))
        {
            player.AddBuffVo(new BuffVo { buffID = GlobalConfig.BUFF_ID_IN_NIGHT });
            isHasShowBuff = true;
        }
        if (!isDark)
        {
            if (player.HasBuff(GlobalConfig.BUFF_ID_IN_NIGHT)) player.RemoveBuffVo(GlobalConfig.BUFF_ID_IN_NIGHT);
            isHasShowBuff = false;
        }
    }

    public void SetTime(int time)
    {
        secondFromStart = time;
        AddSecond(0);
    }

    /// <summary>
    /// Makes a length of time shorter by a share. Days, hours and minutes are updated by the next <see cref="Recalculate"/>.
    /// </summary>
    public void DiscountTime(float share) => secondFromStart = (int)MathF.Ceiling((1 - share) * secondFromStart);

    public static bool IsDarkAt(int hour) => hour is < Dawn or >= Dusk;

    /// <summary>The number by which the player knows a day: the first one is day 1.</summary>
    public static int NumberOf(int day) => day + 1;

    public static float GetHour(int second) => (float)second / HOUS_SECOND;

    public override string ToString() => string.Format(QuillBoxFacade.I18N.GetText("Common_DaysHoursMinutes"), day, hour, min);

    public void Fields(JsonFields json)
    {
        json.Field("a", ref secondFromStart);
        json.Field("key_is_has_show_buff", ref isHasShowBuff, missing: isHasShowBuff);
        if (!json.IsReading) return;

        // Reset, so that loading an earlier day doesn't count as the beginning of a new one.
        (day, hour, min) = (0, 0, 0);
        Recalculate();
    }
}
