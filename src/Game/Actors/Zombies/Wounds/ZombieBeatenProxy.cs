using static KeepTheLamp.ZombieCommandArgBD;

namespace KeepTheLamp;

/// <summary>Handles hits on a zombie: it loses health, turns to the attacker, sometimes flinches, and in the end dies.</summary>
public partial class ZombieBeatenProxy : Component
{
    private readonly ActorBeatenHandlerBasic effects = new();
    private ZombieBrainBD zombieBrain;

    protected ZombieObjectHolder holder { get; private set; }

    /// <summary>Not 0 if the zombie wears metal, which rings.</summary>
    private int Metal => GlobalConfig.IsStoryMode && holder.entityInfo is ZombiesInfo row ? row.mental : holder.meta.mental;

    public void Initialize(ZombieBrainBD brain)
    {
        zombieBrain = brain;
        holder = brain.objectHolder;
        effects.DoInitializeBasic(holder);
        brain.Tree.RegisterEvent<HitInfoData>(nameof(BDConfig.EVENT.RECEIVE_HIT_INFO), OnReceiveHitInfo);
    }

    protected virtual void OnReceiveHitInfo(HitInfoData hit)
    {
        if (holder.IsDead()) return;
        if (hit.IsMiss)
        {
            effects.PlayHitNumFX(hit.attackValue, hit.isCriticalHit, holder.IsFriendly);
            return;
        }

        var damage = DamageOf(hit);
        var record = holder.vo!;
        record.SubBlood(damage);
        holder.bloodBar.Show(record.blood, record.maxBlood);
        if (holder.isConfused) ComeToSenses(hit);
        if (holder.IsDead())
        {
            var wasStruck = hit.attackValue != HitInfoData.ScriptedKill;
            if (wasStruck) PlayHitNumFX(damage, hit.isCriticalHit, hit.weaponID);
            // Counted before the death, since that may win the fight, and then the kills are reported.
            if (wasStruck) CountForTasks(hit);
            OnActorDead();
            if (wasStruck) GiveCredit();
        }
        else
        {
            PlayBetanRegularEffect(damage, hit.isCriticalHit, hit.weaponID);
            React(hit);
        }
    }

    /// <summary>The attacker to whom the zombie turns. In the survival game it is always the hero.</summary>
    protected virtual SceneObject? Blame(HitInfoData hit) =>
        GlobalConfig.IsSurvival ? Current.Player.PlayerEntity : hit.attacker;

    /// <param name="weaponID">Nothing for what has no sound of its own: a bite, fire, a blast.</param>
    protected virtual void PlayHitSound(string weaponID) =>
        SoundManger.instance.PlayFXbyWeaponId(weaponID, Transform.Position, isHit: true, Metal);

    /// <summary>Draws from 0 to 100, both included: even 0 comes true once in 101 times.</summary>
    private static bool Happens(int percent) => Dice.Range(0, 101) <= percent;

    private int DamageOf(HitInfoData hit) => GlobalConfig.IsStoryMode && !hit.isContinueHurt && !hit.isOnlyCaculateAttack
        ? Math.Max(1, hit.attackValue - holder.entityInfo!.DEF)
        : hit.attackValue;

    /// <summary>Ends the confusion by the hero's smell, for this zombie and those near it, since the hit shows who he is.</summary>
    private void ComeToSenses(HitInfoData hit)
    {
        DelegateMgr.Instance.clearSmellyEffect.Send(Transform, holder.metaActorProperty.viewRange);
        holder.StopSmellyEffect();
        if (!holder.IsDead()) zombieBrain.PushNewCommand(COMMAND_TYPE.CHASE_ATTACK, Blame(hit));
    }

    private void React(HitInfoData hit)
    {
        if (IsShotFromBehind(hit)) holder.UnLimitAttack = true;
        if (zombieBrain.CurrentCommand == null && !holder.IsInAir) zombieBrain.PushNewCommand(COMMAND_TYPE.CHASE_ATTACK, Blame(hit));
        if (!Happens(GameValueConfig.Instance.GetZombieBeatenPercent()) || hit.isContinueHurt) return;

        // Afterwards the zombie goes on with its command. But a flinch isn't repeated, since it would twitch long after the last blow.
        if (zombieBrain.CurrentCommand?.commandType != COMMAND_TYPE.BEATEN) zombieBrain.PushNewCommand(zombieBrain.CurrentCommand);
        zombieBrain.PushNewCommand(COMMAND_TYPE.BEATEN);
    }

    /// <summary>Whether the zombie was hit inside the house by a cannon of the other side.</summary>
    private bool IsShotFromBehind(HitInfoData hit) => GlobalConfig.IsDefenceNight && DFGameMgr.Instance.CheckStayHouse(holder.guid)
        && hit.attacker != null && hit.attacker.GetComponent<SceneWeaponStuff>() is { } cannon
        && Tools.Instance.IsAcrossHouse(holder.ComeFrom, cannon.platformId);

    private void CountForTasks(HitInfoData hit)
    {
        if (!GlobalConfig.IsStoryMode || hit.attacker == null || hit.attacker != HeroMgr.Instance.HeroEntity) return;

        DelegateMgr.Instance.onTaskComplete.Send(TaskType.KILL, 1);
        if (holder.isBoss) DelegateMgr.Instance.onTaskComplete.Send(TaskType.KILL_BOSS, 1);
    }

    private void GiveCredit()
    {
        if (!GlobalConfig.IsSurvival || !holder.isBoss) return;
        VoManger.instance.giftPackVo.killBossCount++;
        GiftPackMgr.Instance.TriggerGiftPackCheck(GiftPackTriggerInfo.TriggerType.KillBoss);
    }

    private void PlayBetanRegularEffect(int value, bool isCriticalHit, string weaponID)
    {
        effects.PlayHitBloodFX();
        PlayHitNumFX(value, isCriticalHit, weaponID);
        effects.PlayBloodChangeEffect();
    }

    private void PlayHitNumFX(int value, bool isCriticalHit, string weaponID)
    {
        PlayHitSound(weaponID);
        effects.PlayHitNumFX(value, isCriticalHit, holder.IsFriendly);
    }
}
