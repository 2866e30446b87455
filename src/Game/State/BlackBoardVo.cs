namespace KeepTheLamp;

/// <summary>What the screens of the survival game tell each other. Gone when the game is closed.</summary>
public sealed class BlackBoardVo
{
    public enum LOADING_ENTER_MAIN_SCENE { GAME_NORMAL = 0, STREET = 1, FINAL_BOSS = 2, TUTORIAL = 3 }

    /// <summary>Where the loading screen leads.</summary>
    public LOADING_ENTER_MAIN_SCENE enterSceneType;

    /// <summary>The tools chosen for a new run; an empty slot has none.</summary>
    public string?[] choiceToolSelectMetaIDs = new string?[3];

    public int choiceToolSelectIndex;

    /// <summary>The hero chosen for a new run.</summary>
    public int choiceHereIndex;

    public bool isDuringFinalFight;
    public bool isCanShowGainDiamondVideoReward;
    public float lastPlayGainDiamondVideoTime = (float)Time.RealNow;
    public bool notShowRedDotForPromoteDayTwo;
    public bool notShowRedDotForPromoteDayThree;

    /// <summary>One film for diamonds each quarter of an hour. Testers needn't wait.</summary>
    public void CheckIADVideoRewardStatus()
    {
        var hasWaited = Time.RealNow - lastPlayGainDiamondVideoTime >= GlobalConfig.IAD_SHOP_BTN_GAP_SECOND;
        isCanShowGainDiamondVideoReward = (hasWaited || IsTester) && IADFacade.instance.IsHaveAD();
    }

    private static bool IsTester =>
        Settings.Current.TesterId is { Length: > 0 } tester && tester == Current.Account.playerDisplayID;
}
