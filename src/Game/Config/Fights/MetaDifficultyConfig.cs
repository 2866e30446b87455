using System.Reflection;

namespace KeepTheLamp;

public enum EDifficulty { easy = 0, hard = 1 }

/// <summary>How hard the survival game is, and which difficulty is being played.</summary>
public sealed class MetaDifficultyConfig : MetaTable<MetaDifficultyConfig>
{
    private const string Key = "qz_diff";

    private EDifficulty difficulty;

    public MetaDifficultyInfo[] diffList = [];

    /// <summary>The choice on the new-game screens, until a run begins with it.</summary>
    public EDifficulty tempDiff { get; set; }

    public MetaDifficultyInfo CurDiffInfo { get; private set; } = new();

    public EDifficulty CurSelectDiff
    {
        get => difficulty;
        set
        {
            difficulty = tempDiff = value;
            CurDiffInfo = GetCurDiffInfo(value);
            GameDataLocalStore.SetInt(Key, (int)value);
            Preferences.Save();
        }
    }

    public void Initialize(string json)
    {
        Read("difficultyConfig", json);
        difficulty = tempDiff = (EDifficulty)Preferences.GetInt(Key, (int)EDifficulty.hard);
        Log.Info("CurSelectDiff:" + difficulty);
        CurDiffInfo = GetCurDiffInfo(difficulty);
    }

    public MetaDifficultyInfo GetCurDiffInfo(EDifficulty diff) =>
        Array.Find(diffList, row => row.diff == diff.ToString()) ?? diffList[0];

    /// <summary>The factors for a boss; zeros for any other actor.</summary>
    public BossDiffStruct GetBoss_Diff(string? id) =>
        Factor(id + "_Skill") is { } skill && Factor(id + "_Time") is { } time
            ? new BossDiffStruct(Factor(id + "_HP") ?? 0, Factor(id + "_Attack") ?? 0, skill, time)
            : default;

    /// <summary>The factors for a building of level 1 to 3; zeros for any other level.</summary>
    public RoomLevelDiffStruct GetRoomLevelDiff(int roomLevel) =>
        new(Factor($"Zombit_HP_{roomLevel}") ?? 0, Factor($"Zombit_Attack_{roomLevel}") ?? 0);

    // Columns are found by their names, so that a new boss needs only four more columns.
    private float? Factor(string column) =>
        typeof(MetaDifficultyInfo).GetField(column, BindingFlags.Public | BindingFlags.Instance)?.GetValue(CurDiffInfo) as float?;
}

public readonly record struct BossDiffStruct(float hp, float attack, float skill, float time);

public readonly record struct RoomLevelDiffStruct(float hp, float attack);
