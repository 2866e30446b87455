namespace KeepTheLamp;

/// <summary>Values that the screens of the survival game pass to each other. They aren't saved.</summary>
public sealed class BlackBoardVo
{
    public enum LOADING_ENTER_MAIN_SCENE { GAME_NORMAL = 0, STREET = 1, FINAL_BOSS = 2, TUTORIAL = 3 }

    /// <summary>The scene to which the loading screen leads.</summary>
    public LOADING_ENTER_MAIN_SCENE enterSceneType;

    /// <summary>The tools in the three slots for a new run; null for an empty slot.</summary>
    public string?[] choiceToolSelectMetaIDs = new string?[3];

    public int choiceToolSelectIndex;

    /// <summary>The hero chosen for a new run.</summary>
    public int choiceHereIndex;

    public bool isDuringFinalFight;
    public bool isCanShowGainDiamondVideoReward;
    public float lastPlayGainDiamondVideoTime = (float)Time.RealNow;
    public bool notShowRedDotForPromoteDayTwo;
    public bool notShowRedDotForPromoteDayThree;

    /// <summary>Checks whether a video for diamonds can be watched again: once in a quarter of an hour, but always for testers.</summary>
    public void CheckIADVideoRewardStatus()
    {
        var hasWaited = Time.RealNow - lastPlayGainDiamondVideoTime >= GlobalConfig.IAD_SHOP_BTN_GAP_SECOND;
        isCanShowGainDiamondVideoReward = (hasWaited || IsTester) && IADFacade.instance.IsHaveAD();
    }

    private static bool IsTester =>
        Settings.Current.TesterId is { Length: > 0 } tester && tester == Current.Account.playerDisplayID;
}
