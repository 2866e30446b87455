namespace KeepTheLamp;

/// <summary>Strikes and shows alarm when the tree of a <see cref="ZombieFacade"/> says so.</summary>
public sealed class ZombieBDHandler(ZombieFacade zombie)
{
    private readonly HitInfoData mHitInfo = new()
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
        if (target != null) target.GetComponent<IAttackableObject>()!.OnReceiveHitInfo(mHitInfo);
    }

    private void OnReceivePlayAlertEffect() => zombie.AlertPerfab.Copy(zombie.alertRoot.SceneObject, Vector2.Zero);
}
