namespace KeepTheLamp;

// The death of a zombie. There are three kinds: it falls and can be searched, it falls and fades, or it bursts.
public partial class ZombieBeatenProxy
{
    public const string DeadState = "Dead";

    private const float FallenAt = 0.95f;
    private const float LongestFall = 3;
    private const float FadeSeconds = 0.6f;

    protected virtual void OnActorDead()
    {
        holder.StopSmellyEffect();
        // Removed from the layer of the actors, so that the hero doesn't aim at a body.
        SceneObject.PutOnLayer(Layers.Number(GlobalConfig.LAYER_EFFECT));
        if (LeavesChest()) zombieBrain.PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE.DIDE_CHEST);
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
        zombieBrain.Tree.enabled = false;
        var deathAni = GetComponent<Animator>()!;
        deathAni.enabled = true;
        deathAni.SetOnlyTrigger(AnimationConfig.TRIGGER.playDiedTrigger);

        // With a limit, since a body that never lands would keep its wave from ending.
        var latest = Time.Now + LongestFall;
        while (Time.Now < latest && (deathAni.StateName != DeadState || deathAni.Progress < FallenAt)) yield return Wait.NextFrame;
        LetBodyFade();
        holder.HandleDieFinish();
    }

    // The picture stays longer than the zombie and fades, since a sudden end looks like a fault.
    private void LetBodyFade()
    {
        var body = SceneObject.GetComponentBelow<SortingGroup>()!;
        body.KillTweens();
        body.SceneObject.SetParentInPlace(null);
        new Tween(body, FadeSeconds, share => body.tint = Color.White.WithAlpha(1 - share)).Ease(Ease.InCubic)
            .Then(body.SceneObject.Destroy);
    }
}
