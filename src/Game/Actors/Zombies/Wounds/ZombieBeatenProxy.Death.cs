namespace KeepTheLamp;

// It has one of three ends: it falls and can be searched, it falls and is gone, or it bursts.
public partial class ZombieBeatenProxy
{
    public const string DeadState = "Dead";

    private const float FallenAt = 0.95f;
    private const float LongestFall = 3;
    private const float FadeSeconds = 0.6f;

    protected virtual void OnActorDead()
    {
        holder.StopSmellyEffect();
        // Off the actors' layer, so that the hero's next blow isn't aimed at a body.
        SceneObject.PutOnLayer(Layers.Number(GlobalConfig.LAYER_EFFECT));
        if (LeavesChest()) mBrain.PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE.DIDE_CHEST);
        else if (holder.ExplodPrefab != null) Burst();
        else StartRoutine(PlayDieAni());
    }

    protected void Burst()
    {
        var pieces = GeneralUtils.QBCloneFromPool(holder.ExplodPrefab, Transform.Position)!;
        pieces.Transform.LocalScale = Transform.LocalScale;
        pieces.GetComponent<QBExplosion2D>()!.Explode();
        holder.HandleDieFinish();
    }

    private bool LeavesChest() => GlobalConfig.IsSurvival
        ? Happens(holder.meta.dropChestPercent)
        : GlobalConfig.IsDefenceNight && holder.entityInfo is DFZombies { award.Length: > 0 };

    private IEnumerator<Wait> PlayDieAni()
    {
        mBrain.Tree.enabled = false;
        var deathAni = GetComponent<Animator>()!;
        deathAni.enabled = true;
        deathAni.SetOnlyTrigger(AnimationConfig.TRIGGER.playDiedTrigger);

        // A body that never came down would hold up its wave for good.
        var latest = Time.Now + LongestFall;
        while (Time.Now < latest && (deathAni.StateName != DeadState || deathAni.Progress < FallenAt)) yield return Wait.NextFrame;
        LetBodyFade();
        holder.HandleDieFinish();
    }

    // The picture outlasts the zombie: one that vanishes in view looks like a fault.
    private void LetBodyFade()
    {
        var body = SceneObject.GetComponentBelow<SortingGroup>()!;
        body.KillTweens();
        body.SceneObject.SetParentInPlace(null);
        new Tween(body, FadeSeconds, share => body.tint = Color.White.WithAlpha(1 - share)).Ease(Ease.InCubic)
            .Then(body.SceneObject.Destroy);
    }
}
