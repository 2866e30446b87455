namespace KeepTheLamp;

/// <summary>The health, hunger, energy and load with which a run begins, by difficulty and hero.</summary>
public static class StartingVitals
{
    // What a hero's health differs by, as rows of the tuning table
    private const int RedGirlBloodRow = 22;
    private const int CoachBloodRow = 23;

    private const int RedGirlAttackPercent = 110;
    private const int CoachLacksEnergy = 30;
    private const int CoachCarriesMore = 20;

    private static float UsualEnergy => MetaDifficultyConfig.instance.CurDiffInfo.Actor_Stamina * GlobalConfig.PLAYER_DEFAULT_ENERGY;

    /// <summary>Those of the first hero.</summary>
    public static void SetUsual(PlayerProperty vitals)
    {
        SetBlood(vitals, heroBonus: 0);
        SetEnergy(vitals, UsualEnergy);
        vitals.currentHungry = Ceil(MetaDifficultyConfig.instance.CurDiffInfo.Actor_Hunger * GlobalConfig.PLAYER_DEFAULT_HUNGRY);
        vitals.baseMaxHungry = vitals.maxHungry = GlobalConfig.PLAYER_DEFAULT_HUNGRY;
        vitals.baseMaxWeight = vitals.maxWeight = GameVariable.PlayerInitWeight;
    }

    /// <summary>Changes those in which a hero differs from the first.</summary>
    public static void FitTo(int hero, PlayerProperty vitals)
    {
        switch (hero)
        {
            case GlobalConfig.CHARACTER_REDGIRL:
                SetBlood(vitals, BloodBonus(hero));
                vitals.baseAttackPercent = RedGirlAttackPercent;
                break;
            case GlobalConfig.CHARACTER_COACH:
                SetBlood(vitals, BloodBonus(hero));
                SetEnergy(vitals, UsualEnergy - CoachLacksEnergy);
                vitals.baseMaxWeight = vitals.maxWeight = GameVariable.PlayerInitWeight + CoachCarriesMore;
                break;
        }
    }

    public static float BloodBonus(int hero)
    {
        if (hero is not (GlobalConfig.CHARACTER_REDGIRL or GlobalConfig.CHARACTER_COACH)) return 0;

        var row = hero == GlobalConfig.CHARACTER_REDGIRL ? RedGirlBloodRow : CoachBloodRow;
        return RedesignConfig.Instance.GetRedesignValueInfoById(row)?.value ?? 0;
    }

    private static void SetBlood(PlayerProperty vitals, float heroBonus) =>
        vitals.currentBlood = vitals.baseMaxBlood = vitals.maxBlood = PlayerProperty.StartBlood(heroBonus);

    private static void SetEnergy(PlayerProperty vitals, float energy) =>
        vitals.currentEnergy = vitals.baseMaxEnergy = vitals.maxEnergy = Ceil(energy);

    private static int Ceil(float value) => (int)MathF.Ceiling(value);
}
