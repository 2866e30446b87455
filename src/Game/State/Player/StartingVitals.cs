namespace KeepTheLamp;

/// <summary>The health, hunger, energy and load with which a run begins, by difficulty and hero.</summary>
public static class StartingVitals
{
    // The rows of the tuning table with the differences between the heroes' health
    private const int RedGirlBloodRow = 22;
    private const int CoachBloodRow = 23;

    private const int RedGirlAttackPercent = 110;
    private const int CoachLacksEnergy = 30;
    private const int CoachCarriesMore = 20;

    /// <summary>Sets the values for the beginning of a run.</summary>
    public static void Begin(int hero, PlayerProperty vitals)
    {
        FitTo(hero, vitals);
        (vitals.maxBlood, vitals.maxEnergy) = (vitals.baseMaxBlood, vitals.baseMaxEnergy);
        (vitals.maxHungry, vitals.maxWeight) = (vitals.baseMaxHungry, vitals.baseMaxWeight);
        vitals.Refill();
        vitals.currentHungry = Ceil(MetaDifficultyConfig.instance.CurDiffInfo.Actor_Hunger * GlobalConfig.PLAYER_DEFAULT_HUNGRY);
    }

    /// <summary>Changes the highest values to those of another hero who takes over the run. The wounds stay as they are.</summary>
    public static void FitTo(int hero, PlayerProperty vitals)
    {
        var isCoach = hero == GlobalConfig.CHARACTER_COACH;
        var energy = MetaDifficultyConfig.instance.CurDiffInfo.Actor_Stamina * GlobalConfig.PLAYER_DEFAULT_ENERGY;
        vitals.baseMaxBlood = PlayerProperty.StartBlood(BloodBonus(hero));
        vitals.baseMaxEnergy = Ceil(isCoach ? energy - CoachLacksEnergy : energy);
        vitals.baseMaxHungry = GlobalConfig.PLAYER_DEFAULT_HUNGRY;
        vitals.baseMaxWeight = GameVariable.PlayerInitWeight + (isCoach ? CoachCarriesMore : 0);
        vitals.baseAttackPercent = hero == GlobalConfig.CHARACTER_REDGIRL ? RedGirlAttackPercent : 100;
    }

    private static float BloodBonus(int hero)
    {
        if (hero is not (GlobalConfig.CHARACTER_REDGIRL or GlobalConfig.CHARACTER_COACH)) return 0;

        var row = hero == GlobalConfig.CHARACTER_REDGIRL ? RedGirlBloodRow : CoachBloodRow;
        return RedesignConfig.Instance.GetRedesignValueInfoById(row)?.value ?? 0;
    }

    private static int Ceil(float value) => (int)MathF.Ceiling(value);
}
