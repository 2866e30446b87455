namespace KeepTheLamp;

// The confusion by the hero's smell, which can happen to a zombie once.
public partial class ZombieObjectHolder
{
    private const string ConfusedBarPath = "Prefab/Actor/Enemey/Common/Confused/confuse_all";

    private bool hadConfused;
    private ConfusedBar? confusedBar;

    /// <summary>Whether the zombie follows the hero at a distance instead of attacking him.</summary>
    public bool isConfused { get; private set; }

    /// <summary>To be called when the zombie has noticed the hero. It may get confused now.</summary>
    public bool TryAddSmellySkillEffect()
    {
        if (isBoss || isDog || this is NPCObjectHolder || hadConfused) return false;
        if (!GlobalConfig.IsSurvival || GlobalConfig.IsAtAirport) return false;

        hadConfused = true;
        if (!SkillEffectMgr.Instance.TryActivateSkill(NewSkillEffectType.EFFECT_TYPE_SMELLY, this)) return false;

        isConfused = true;
        confusedBar =
            Resources.Load<ObjectTemplate>(ConfusedBarPath)!.Copy(hitNumPlayPosPH.SceneObject, Vector2.Zero).GetComponent<ConfusedBar>()!;
        confusedBar.SetFloowActor(Transform);
        return true;
    }

    /// <param name="fill">The share of the confusion's time that has passed.</param>
    public void UpdateSmellyState(float fill)
    {
        if (confusedBar != null) confusedBar.SetProgress(fill);
    }

    /// <summary>Ends the confusion. The zombie has to notice the hero again.</summary>
    public void StopSmellyEffect()
    {
        if (!isConfused) return;

        if (confusedBar != null) confusedBar.CallToDestory();
        (isConfused, confusedBar) = (false, null);
        SkillEffectMgr.Instance.RemoveEffect(NewSkillEffectType.EFFECT_TYPE_SMELLY, this);
        if (!IsDead() && TargetOf(BDConfig.ZOMBIE_TARGET_TYPE.AIM_TARGET) is { } aim && aim == Current.Player.PlayerEntity)
            BrainBD.PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE.BREAK);
    }

    private void OnReceiveClearSmellyEffect(Transform informer, float range)
    {
        if (informer != Transform && Vector2.Distance(informer.Position, Transform.Position) < range) StopSmellyEffect();
    }
}
