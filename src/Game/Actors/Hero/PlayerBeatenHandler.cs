namespace KeepTheLamp;

/// <summary>Handles hits on the hero: takes the damage from his health, shows it, and sometimes makes him flinch.</summary>
public sealed class PlayerBeatenHandler(PlayerBrainBD brain) : ActorBeatenHandlerBasic
{
    private const string SmellyBoss = "B002";

    /// <summary>The rows of the tuning table that make blows weaker on the first days. The earliest days come first.</summary>
    private static readonly int[] gentleDaysRows = [24, 25];

    private PlayerObjectHolder Hero => brain.bodyObjectHolder;

    public void Initialize()
    {
        brain.Tree.RegisterEvent<HitInfoData>(nameof(BDConfig.EVENT.RECEIVE_HIT_INFO), OnReceiveHitInfo);
        DoInitializeBasic(Hero);
    }

    private static int Soften(int damage)
    {
        foreach (var id in gentleDaysRows)
        {
            if (RedesignConfig.Instance.GetRedesignValueInfoById(id) is { } row && Current.Run.date.day < row.time)
                return Utile.RoundToInt(damage * row.value);
        }
        return damage;
    }

    /// <summary>Gives the hero the lasting smell that the first blow of one boss leaves.</summary>
    private static void CatchSmell(SceneObject? attacker)
    {
        var skills = SkillDataMgr.Instance;
        if (skills.smellyUnlock || attacker == null || !attacker.Name.Contains(SmellyBoss)) return;

        skills.RequestUnlockSkillFree([SkillDataMgr.SmellySkill]);
        DefendGuideMgr.Instance.AddChangerSceneGuide(DefendGuideEntryType.SkillUnLock, SkillDataMgr.SmellySkill);
        skills.smellyUnlock = true;
    }

    private void OnReceiveHitInfo(HitInfoData hitInfo)
    {
        // On a defence night the zombies are after the house, and the hero can't be hurt.
        if (GlobalConfig.IsDefenceNight || hitInfo.IsMiss) return;

        Hero.SetIsBattleState();
        if ((GlobalConfig.IsStoryMode ? HurtStoryHero(hitInfo) : HurtSurvivor(hitInfo)) is not { } lost) return;

        PlayBetanRegularEffect(lost, hitInfo.isCriticalHit, isBadGuy: true);
        if (Dice.Range(0, 101) > GameValueConfig.Instance.GetPlayerBeatenPercent()) return;
        // In the story mode, a flinch would drop the commands that still wait.
        if (GlobalConfig.IsStoryMode && brain.GetCommandStackCount() > 0) return;

        brain.PushNewCommand(new PlayerCommandArgBD { commandType = PlayerCommandArgBD.COMMAND_TYPE.BEATEN }, resumesLater: true);
        SoundManger.instance.PlayPlayerBeatenSound(hitInfo.weaponId);
    }

    /// <returns>The lost health; null while the hero can't be hurt.</returns>
    private int? HurtStoryHero(HitInfoData hitInfo)
    {
        var hero = Current.Hero;
        var before = hero.Hp;
        var after = HeroMgr.Instance.EnemyAttack(hitInfo.attackValue);
        Hero.bloodBar.Show(after, hero.maxHp);
        // Only until the player has found automatic aiming, which also attacks behind the hero.
        if (!AutoAttackBtn.WasEverPressed && IsBehind(hitInfo.attacker))
            Hero.followNode.GetComponentBelow<ActorTipsBar>()!.WarnOfBiteFromBehind();
        return after < before ? before - after : null;
    }

    private bool IsBehind(SceneObject? attacker) =>
        attacker != null && Vector2.Dot(attacker.Transform.Position - Hero.Transform.Position, Hero.Facing) < 0;

    /// <returns>The lost health; null if the hero has died.</returns>
    private int? HurtSurvivor(HitInfoData hitInfo)
    {
        var body = Current.Vitals;
        if (body.currentBlood < 1) return null;

        CatchSmell(hitInfo.attacker);
        var damage = Soften(hitInfo.attackValue);
        body.SubBlood(damage);
        Hero.bloodBar.Show(body.currentBlood, body.maxBlood);
        if (body.currentBlood > 0) return damage;

        SoundManger.instance.PlayFX(SoundManger.FX.GUI_PlayerLose);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED);
        return null;
    }
}
