namespace KeepTheLamp;

/// <summary>Constants and a few process-wide values that no table supplies.</summary>
public static partial class GlobalConfig
{
    public const int MODE_SURVIVAL = 0;
    public const int MODE_STORY = 1;
    public const int MODE_DEFENCE = 2;

    public static int GameMode = MODE_SURVIVAL;

    /// <summary>Whose build of the game this is.</summary>
    public static string CHANNEL_ID = "dezo";
    public static string CHANNEL_NAME = "DeZo";

    /// <summary>The last fight of the story mode was lost, and nobody has talked about it yet.</summary>
    public static bool JustLost;

    /// <summary>Whoever has found all of these can leave by the airport.</summary>
    public static readonly string[] FINAL_MISSION_IDS =
        ["MissionItem01", "MissionItem04", "MissionItem07", "MissionItem08", "MissionItem12"];

    public static readonly string[] RANDOM_NPC_META_ID_ARRAY =
        ["NPC02", "NPC03", "NPC04", "NPC05", "NPC06", "NPC07", "NPC08", "NPC12", "NPC14", "NPC18"];

    // Keys of Preferences
    public const string PreWarTipsKey = "PreWarTipsKey";
    public const string OpeningSeen = "OpeningSeen";
    public const string LastLanguage = "LastLanguage";
    public const string AutoBuyCard = "AutoBuyCard";
    public const string FirstInMod2 = "FirstInMod2";
    public const string ClauseAgree = "ClauseAgree";
    public const string ClauseAgreeNew = "ClauseAgreeNew";
    public const string PayWaiting = "PayWaiting";

    static GlobalConfig() => StartValues.Keep(typeof(GlobalConfig));

    public static bool IsSurvival => GameMode == MODE_SURVIVAL;
    public static bool IsStoryMode => GameMode == MODE_STORY;
    public static bool IsDefenceNight => GameMode == MODE_DEFENCE;

    public static bool IsAtAirport => Scenes.Current == SCENE_AIRPORT;
}
