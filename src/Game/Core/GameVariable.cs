namespace KeepTheLamp;

/// <summary>Values of the running game that many classes use. Those marked as tuned get their values from the tables.</summary>
public static partial class GameVariable
{
    // The fight
    [Tuned] public static float AttackInterval = 0.8f;
    public static bool IsAttackFinish = true;
    public static bool IsTouchAttackBtn;
    /// <summary>Whether the player has tapped an enemy to attack it. Only scripts may read this.</summary>
    public static bool IsSelectObject;
    public static bool IsAutoSelectTarget;
    /// <summary>True for some seconds after the hero has fought. The quick way home costs more then.</summary>
    public static bool isBattleState;

    /// <summary>-1 while the joystick is pushed to the left, 1 to the right.</summary>
    public static short StickDirection;

    /// <summary>For how many more seconds the hero can't be hurt after a revival.</summary>
    public static float InvincibleTime;

    /// <summary>For how many seconds the present change of weapon has been going on.</summary>
    public static float ChangeWeaponTick;

    // Heroes
    [Tuned] public static int PlayerInitWeight = 100;
    /// <summary>How much more than 200 health a hero begins with, before the difficulty counts.</summary>
    [Tuned] public static int PlayerInitUpBlood = 150;
    [Tuned] public static float CoachMoveSpeed = 2.5f;
    [Tuned] public static float DavidMoveSpeed = 2.5f;
    [Tuned] public static float RedGirlMoveSpeed = 3;

    /// <summary>The share of health from which a hero counts as badly hurt.</summary>
    [Tuned] public static float InWeakPercent = 0.2f;

    // Camera and sound
    [Tuned] public static float CameraMainSize = 7.5f;
    [Tuned] public static float CameraMinSize = 2.5f;
    [Tuned] public static float CameraChangeSize = 10;
    /// <summary>Whether the camera shows something other than the hero.</summary>
    public static bool isOnCameraEffect;

    /// <summary>The share of its volume that music keeps while a window is open.</summary>
    [Tuned] public static float UIOpenMusicVolum = 0.8f;

    // Rounds
    /// <summary>How many cities the journey has.</summary>
    [Tuned] public static int RoundCountOneMaps = 34;
    /// <summary>Whether the present city is won, and the hero hasn't flown on yet.</summary>
    public static bool FinishGame;

    /// <summary>From this level on the safe house keeps the bosses out.</summary>
    [Tuned] public static int RealSafeHouseLv = 3;

    // Defence nights
    /// <summary>Whether the player is leaving the defence night, so that nothing in it counts any more.</summary>
    public static bool SelectOutDfGame;

    /// <summary>The player's blood, hunger and energy from before the night.</summary>
    public static int[] LiveAttributes = new int[3];

    // Adverts
    [Tuned] public static float AdUpdateInterval = 10;
    public static bool IsShowAdChannel = true;
    public static bool IsHasLoadedAd;

    // Age and identity
    public static bool AgreeAgreement = true;
    public static bool IsShowAuthenBtn = true;
    public static int PlayerAge;

    /// <summary>The game time at which the player logged in.</summary>
    public static float GameLoginTime;
    [Tuned] public static float OpenAuthenUITime = 10;
    public static bool[] GetAuthentNameReward = new bool[2];

    private static bool isChangeWeaponFinish;
    private static int gameOverReason;

    static GameVariable() => StartValues.Keep(typeof(GameVariable));

    public static bool IsChangeWeaponFinish
    {
        get => isChangeWeaponFinish;
        set
        {
            isChangeWeaponFinish = value;
            if (!value) ChangeWeaponTick = 0;
        }
    }

    /// <summary>
    /// Why the player has to stop for today by the rules for minors; 0 when there is no reason. Somebody who has just logged
    /// in isn't asked to leave at once.
    /// </summary>
    public static int GameOverReason
    {
        get => gameOverReason;
        set
        {
            gameOverReason = value;
            if (value is < 1 or > 3 || Time.Now - GameLoginTime <= OpenAuthenUITime) return;

            Action agree = value == 2 ? () => UIMgr.Instance.Open<AuthenticationUI>() : App.Quit;
            UIMgr.Instance.OpenTips(LanguageConfig.Instance.GetUIStr("AuthenticationUI" + value), agree, App.Quit);
        }
    }
}
