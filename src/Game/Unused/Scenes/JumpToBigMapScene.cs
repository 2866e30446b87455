namespace KeepTheLamp;

public sealed class JumpToBigMapScene : Component
{
    protected override void OnStart() => After(1, () => SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_MAP));
}
