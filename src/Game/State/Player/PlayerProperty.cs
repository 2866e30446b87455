namespace KeepTheLamp;

/// <summary>The hero's values in the survival game: health, stamina, food and load, now and at most.</summary>
public sealed class PlayerProperty : IJsonSerializable
{
    public enum PROPERTY_TYPE
    {
        /// <summary>Health.</summary>
        duxdkxx = 0,

        /// <summary>Stamina.</summary>
        dvxoeeee = 1,

        /// <summary>Food.</summary>
        sdfdhhh = 2,
    }

    /// <summary>The highest values without skills and clothes.</summary>
    public int baseMaxBlood, baseMaxEnergy, baseMaxHungry, baseMaxWeight;

    public int baseAttackPercent = 100;
    public int currentBlood, currentEnergy, currentHungry;
    public int maxBlood, maxEnergy, maxHungry, maxWeight;

    /// <summary>How much faster than usual the hero walks, in percent.</summary>
    public float speedMultiple;

    public int GetCurrentValue(PROPERTY_TYPE type) => type switch
    {
        PROPERTY_TYPE.duxdkxx => currentBlood,
        PROPERTY_TYPE.dvxoeeee => currentEnergy,
        PROPERTY_TYPE.sdfdhhh => currentHungry,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    public float GetMaxValue(PROPERTY_TYPE type) => type switch
    {
        PROPERTY_TYPE.duxdkxx => GlobalConfig.IsStoryMode ? Current.Hero.Hp : maxBlood,
        PROPERTY_TYPE.dvxoeeee => maxEnergy,
        PROPERTY_TYPE.sdfdhhh => maxHungry,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    /// <summary>Fills health, stamina and food.</summary>
    public void Refill() => (currentBlood, currentEnergy, currentHungry) = (maxBlood, maxEnergy, maxHungry);

    public void AddBlood(int value) => Set(ref currentBlood, Math.Min(maxBlood, currentBlood + Math.Abs(value)));

    public void SubBlood(int value) => Set(ref currentBlood, Math.Max(0, currentBlood - Math.Abs(value)));

    public void AddHungry(int value) => Set(ref currentHungry, Math.Min(maxHungry, currentHungry + Math.Abs(value)));

    public void SubHungry(int value) => Set(ref currentHungry, Math.Max(0, currentHungry - Math.Abs(value)));

    public void AddEnergy(int value)
    {
        Set(ref currentEnergy, Math.Min(maxEnergy, currentEnergy + Math.Abs(value)));
        CalculateEnergyBuff();
    }

    public void SubEnergy(int value)
    {
        Set(ref currentEnergy, Math.Max(0, currentEnergy - EnergyCost(value)));
        CalculateEnergyBuff();
    }

    /// <summary>The stamina that is really taken for a price. A pass makes it less.</summary>
    public static int EnergyCost(int value) => Math.Abs(Utile.RoundToInt(value * AdventureVIPMgr.Instance.GetEnergySubMultipleByVIPType()));

    public void SetMaxBlood(int value) => SetMax(ref maxBlood, ref currentBlood, value);

    public void SetMaxEnergy(int value) => SetMax(ref maxEnergy, ref currentEnergy, value);

    public void SetMaxHungry(int value) => SetMax(ref maxHungry, ref currentHungry, value);

    public void SetMaxWeight(int value)
    {
        if (value != maxWeight) Set(ref maxWeight, value);
    }

    public void SetSpeedAdd(float value)
    {
        speedMultiple = value;
        DelegateMgr.Instance.onSpeedMultipleChange.Send();
    }

    /// <summary>Gives the hero the buff of exhaustion while he has no stamina, and removes it again.</summary>
    public void CalculateEnergyBuff()
    {
        var player = Current.Player;
        if (currentEnergy > 0) player.RemoveBuffVo(GlobalConfig.BUFF_ID_NO_ENERGY);
        else if (!player.HasBuff(GlobalConfig.BUFF_ID_NO_ENERGY)) player.AddBuffVo(new BuffVo { buffID = GlobalConfig.BUFF_ID_NO_ENERGY });
    }

    public void Fields(JsonFields json)
    {
        json.Field("a", ref baseMaxBlood);
        json.Field("b", ref baseMaxEnergy);
        json.Field("c", ref baseMaxHungry);
        json.Field("d", ref baseMaxWeight);
        json.Field("e", ref baseAttackPercent, missing: 100);

        // During a defence night the hero's values are those for the night, so the ones from before are saved until it is won.
        var isLent = !json.IsReading && GlobalConfig.IsDefenceNight && !DFGameMgr.Instance.IsWin;
        // Health, food and stamina, in this order
        var own = GameVariable.LiveAttributes;
        json.Field("f", ref isLent ? ref own[0] : ref currentBlood);
        json.Field("g", ref isLent ? ref own[2] : ref currentEnergy);
        json.Field("h", ref isLent ? ref own[1] : ref currentHungry);
        json.Field("i", ref maxBlood);
        json.Field("j", ref maxEnergy);
        json.Field("k", ref maxHungry);
        json.Field("l", ref maxWeight);
        json.Field("m", ref speedMultiple);
        if (json.IsReading) RaiseToStartValues();
    }

    /// <summary>Raises the values of a run from an older version of the game, in which heroes began with less.</summary>
    private void RaiseToStartValues()
    {
        var hero = Current.Run.playerCharacterType;
        var blood = StartBlood() + hero switch { GlobalConfig.CHARACTER_REDGIRL => -20, GlobalConfig.CHARACTER_COACH => 80, _ => 0 };
        baseMaxBlood = Math.Max(baseMaxBlood, blood);
        maxBlood = Math.Max(maxBlood, blood);

        var weight = GameVariable.PlayerInitWeight + (hero == GlobalConfig.CHARACTER_COACH ? 20 : 0);
        if (baseMaxWeight < GameVariable.PlayerInitWeight) baseMaxWeight = weight;
        if (maxWeight < GameVariable.PlayerInitWeight) maxWeight = weight;
    }

    /// <param name="heroBonus">How much more this hero has than the others.</param>
    public static int StartBlood(float heroBonus = 0) =>
        (int)MathF.Ceiling(heroBonus + (GameVariable.PlayerInitUpBlood + 200) * MetaDifficultyConfig.instance.CurDiffInfo.Actor_HP);

    private static void SetMax(ref int max, ref int current, int value)
    {
        if (value == max) return;

        current = Math.Min(current, value);
        Set(ref max, value);
    }

    private static void Set(ref int property, int value)
    {
        property = value;
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE);
    }
}
