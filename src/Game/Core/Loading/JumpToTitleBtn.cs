namespace KeepTheLamp;

/// <summary>Saves the game and goes back to the title.</summary>
public sealed class JumpToTitleBtn : Component
{
    public void OnClick()
    {
        VoManger.instance.Save();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_WELCOME);
    }
}
