namespace KeepTheLamp;

/// <summary>Constants of the game that stand in no table, and a few values for the whole program.</summary>
public static partial class GlobalConfig
{
    public const int MODE_SURVIVAL = 0;
    public const int MODE_STORY = 1;
    public const int MODE_DEFENCE = 2;

    public static int GameMode = MODE_SURVIVAL;

    /// <summary>The store for which this game was built.</summary>
    public static string CHANNEL_ID = "dezo";
    public static string CHANNEL_NAME = "DeZo";

    /// <summary>True after a lost fight of the story mode, until the talk about it at home.</summary>
    public static bool JustLost;

    /// <summary>Whether the title goes on by itself once it has loaded, as if its large button had been pressed.</summary>
    public static bool GoOnFromTitle;

    /// <summary>The parts of the runway. Once all are found, the airport fight can begin.</summary>
    public static readonly string[] FINAL_MISSION_IDS =
        ["MissionItem01", "MissionItem04", "MissionItem07", "MissionItem08", "MissionItem12"];

    public static readonly string[] RANDOM_NPC_META_ID_ARRAY =
        ["NPC02", "NPC03", "NPC04", "NPC05", "NPC06", "NPC07", "NPC08", "NPC12", "NPC14", "NPC18"];

    // Keys of Preferences
    public const string PreWarTipsKey = "PreWarTipsKey";
    public const string OpeningSeen = "OpeningSeen";
    public const string LastLanguage = "LastLanguage";
    public const string AutoBuyCard = "AutoBuyCard";
    /// <summary>1 once the player was in the story mode ("mod 2") since the program was started.</summary>
    public const string FirstInMod2 = "FirstInMod2";
    /// <summary>1 once the guide of the story mode has said that food must be put at hand.</summary>
    public const string ToldOfFood = "ToldOfFood";
    public const string ClauseAgree = "ClauseAgree";
    public const string ClauseAgreeNew = "ClauseAgreeNew";
    public const string PayWaiting = "PayWaiting";

    static GlobalConfig() => StartValues.Keep(typeof(GlobalConfig));

    public static bool IsSurvival => GameMode == MODE_SURVIVAL;
    public static bool IsStoryMode => GameMode == MODE_STORY;
    public static bool IsDefenceNight => GameMode == MODE_DEFENCE;

    public static bool IsAtAirport => Scenes.Current == SCENE_AIRPORT;
}
