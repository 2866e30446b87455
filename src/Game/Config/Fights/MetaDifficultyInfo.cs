/*
 * Holds one row of multipliers, which MetaDifficultyConfig picks by matching diff to the name of
 * the chosen EDifficulty, or else takes the first row. Boss and building factors are then fetched
 * by reflection, so their field names act as lookup keys.
 */
namespace KeepTheLamp;

/// <summary>The factors of one difficulty. What a row leaves out is 1.</summary>
public sealed class MetaDifficultyInfo
{
    /// <summary>"easy" or "hard".</summary>
    public string diff = "";

    public float Actor_HP = 1, Actor_Hunger = 1, Actor_Stamina = 1;
    public float Actor_HP_building = 1, Actor_Hunger_building = 1, Actor_Stamina_building = 1;
    public float Actor_HP_map = 1, Actor_Hunger_map = 1, Actor_Stamina_map = 1;

    /// <summary>
    /// Fist_Speed multiplies the cooldown, so 1.5 turns 2 seconds into 3: slower blows. Damage is
    /// rounded up after Fist_Attack.
    /// </summary>
    public float Fist_Attack = 1, Fist_Distance = 1, Fist_Speed = 1, Fist_Hit = 1, Fist_Crit = 1;

    public float Zombit_HP = 1, Zombit_Attack = 1;
    /// <summary>
    /// Found as "Zombit_HP_" plus the building level; level 4 has no field and yields 0, not 1.
    /// </summary>
    public float Zombit_HP_1 = 1, Zombit_Attack_1 = 1;
    public float Zombit_HP_2 = 1, Zombit_Attack_2 = 1;
    public float Zombit_HP_3 = 1, Zombit_Attack_3 = 1;

    /// <summary>
    /// Found as boss id plus suffix, so these must stay public float fields. Without _Skill or
    /// _Time, all four factors become 0.
    /// </summary>
    public float B005_HP = 1, B005_Attack = 1, B005_Skill = 1, B005_Time = 1;
    public float B003_HP = 1, B003_Attack = 1, B003_Skill = 1, B003_Time = 1;
    public float B002_HP = 1, B002_Attack = 1, B002_Skill = 1, B002_Time = 1;
    public float B001_HP = 1, B001_Attack = 1, B001_Skill = 1, B001_Time = 1;
    public float B004_HP = 1, B004_Attack = 1, B004_Skill = 1, B004_Time = 1;
    public float B006_HP = 1, B006_Attack = 1, B006_Skill = 1, B006_Time = 1;
    public float B007_HP = 1, B007_Attack = 1, B007_Skill = 1, B007_Time = 1;
    public float B005a_HP = 1, B005a_Attack = 1, B005a_Skill = 1, B005a_Time = 1;
    public float B003a_HP = 1, B003a_Attack = 1, B003a_Skill = 1, B003a_Time = 1;
    public float B002a_HP = 1, B002a_Attack = 1, B002a_Skill = 1, B002a_Time = 1;
    public float B001a_HP = 1, B001a_Attack = 1, B001a_Skill = 1, B001a_Time = 1;
    public float B004a_HP = 1, B004a_Attack = 1, B004a_Skill = 1, B004a_Time = 1;
}
