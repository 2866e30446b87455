namespace KeepTheLamp;

/// <summary>Leads to the tutorial when the opening film is over.</summary>
public sealed class FinishCGScene : Component
{
    private const float Length = 77;

    protected override void OnStart() => After(Length, OnTimeUp);

    private static void OnTimeUp()
    {
        VoManger.instance.blackBoard.enterSceneType = BlackBoardVo.LOADING_ENTER_MAIN_SCENE.TUTORIAL;
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_LOADING);
    }
}
