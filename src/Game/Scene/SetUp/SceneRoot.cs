namespace KeepTheLamp;

/// <summary>In the story mode there is a way out only where getting out is the task.</summary>
public sealed class SceneRoot : Component
{
    private const int PassByExit = 4;

    public SceneObject exportSign;

    protected override void OnStart() => exportSign.SetActive(CombatMgr.Instance.GetCurrentCheckPointInfo()?.pass == PassByExit);
}
