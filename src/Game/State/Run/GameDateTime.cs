namespace KeepTheLamp;

/// <summary>
/// The clock of a run: game seconds since midnight of day 0. It goes on only when something takes time. A clock of one's
/// own serves to show a time in days, hours and minutes.
/// </summary>
public sealed class GameDateTime : IJsonSerializable
{
    public const int MIN_SECOND = 60;
    public const int HOUS_SECOND = 3600;
    public const int DAY_SECOND = 86400;

    /// <summary>Six in the morning of the first day.</summary>
    public const int FirstMorning = 6 * HOUS_SECOND;

    private const int Dawn = 5;
    private const int Dusk = 20;

    public int day, hour, min;
    public int secondFromStart;

    /// <summary>Tonight's buff has been given. If the player gets rid of it, it stays away until the next night.</summary>
    public bool isHasShowBuff;

    public void AddSecond(int addNum)
    {
        secondFromStart += addNum;
        Recalculate();
        CalculateNightBuff();
        Current.Player.RecalcuateBuffOnTimeChange();
    }

    /// <summary>A clock that shows its first time doesn't begin a new day by that.</summary>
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

    /// <summary>Takes a share off a length of time. Days, hours and minutes follow at the next <see cref="Recalculate"/>.</summary>
    public void DiscountTime(float dis) => secondFromStart = (int)MathF.Ceiling((1 - dis) * secondFromStart);

    public static bool IsDarkAt(int hour) => hour is < Dawn or >= Dusk;

    public static float GetHour(int second) => (float)second / HOUS_SECOND;

    public override string ToString() => string.Format(QuillBoxFacade.I18N.GetText("Common_DaysHoursMinutes"), day, hour, min);

    public void Fields(JsonFields json)
    {
        json.Field("a", ref secondFromStart);
        json.Field("key_is_has_show_buff", ref isHasShowBuff, missing: isHasShowBuff);
        if (!json.IsReading) return;

        // Whatever it showed before: to go back to a saved day begins no new one.
        (day, hour, min) = (0, 0, 0);
        Recalculate();
    }
}
