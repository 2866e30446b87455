namespace KeepTheLamp;

/// <summary>The exit of a building, which leads back to the map. In the story mode, reaching it can win the fight.</summary>
public sealed class SceneExitSign : Component, IInteractiveable
{
    public float interactiveRange = 1;
    public bool isPlayUseInteractiveItemAnimation;

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public void Interactive(SceneObject user)
    {
        SoundManger.instance.PlayFX(SoundManger.FX.GUI_Click);
        if (GlobalConfig.IsStoryMode)
        {
            CombatMgr.Instance.CombatFinish(isWin: true, canRevive: true);
            return;
        }
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_SCENE_QUIT);
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_MAP);
    }
}
