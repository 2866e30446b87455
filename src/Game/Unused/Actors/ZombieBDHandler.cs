namespace KeepTheLamp;

/// <summary>Lets a <see cref="ZombieFacade"/> strike or show that it has noticed somebody, when its behaviour tree says so.</summary>
public sealed class ZombieBDHandler(ZombieFacade zombie)
{
    private readonly HitInfoData hit = new()
    {
        attacker = zombie.SceneObject,
        attackValue = (int)MathF.Ceiling(zombie.meta.attack * MetaDifficultyConfig.instance.CurDiffInfo.Zombit_Attack),
    };

    public void Initialize(BehaviorTree tree)
    {
        tree.RegisterEvent<object>(nameof(BDConfig.EVENT.ATTACK_TARGET), target => OnReceiveAttackEvent((SceneObject)target));
        tree.RegisterEvent(nameof(BDConfig.EVENT.PLAY_ALERT_EFFECT), OnReceivePlayAlertEffect);
    }

    private void OnReceiveAttackEvent(SceneObject target)
    {
        if (target != null) target.GetComponent<IAttackableObject>()!.OnReceiveHitInfo(hit);
    }

    private void OnReceivePlayAlertEffect() => zombie.AlertPerfab.Copy(zombie.alertRoot.SceneObject, Vector2.Zero);
}
