namespace KeepTheLamp;

/// <summary>A person in a building. She fights with a weapon, on the hero's side unless he attacks her.</summary>
public sealed class NPCObjectHolder : ZombieObjectHolder, IInteractiveable
{
    private const int WarningTip = 3;

    public bool isAlwaysGoodGuy;
    public MetaWeaponInfo weaponMeta;

    private NPCInteractiveBar talkButtons;
    private bool isFirstShowTips = true;

    public NPCTipsBar tipsBar { get; private set; }

    // The muzzle of the gun, and the place where its shells come out
    public Transform? sparkPH { get; private set; }
    public Transform? shellPH { get; private set; }

    public override bool IsFriendly => isAlwaysGoodGuy;

    public bool IsHostile => SceneObject.Tag == GlobalConfig.TAG_BAD_GUY;

    public float InteractiveRange => 1.5f;

    public bool IsPlayUseInteractiveItemAnimation => false;

    private bool HasGrudge =>
        Current.Run.npcDeadNum >= GlobalConfig.MAX_KILL_NPC_TO_HATRED_NUM || vo is NPCActorVo { isAttackPlayer: true };

    public void Interactive(SceneObject user)
    {
        if (IsDead() || IsHostile || (GlobalConfig.IsSurvival && VoManger.instance.blackBoard.isDuringFinalFight)) return;
        talkButtons.Show();
    }

    /// <summary>Begins her talk in the story mode. Afterwards she counts as found.</summary>
    public void TellStory()
    {
        if (entityInfo is not NpcInfo row || IsDead() || CombatMgr.Instance.IsFinish) return;
        talkButtons.Hide();
        SceneObject.Find("IconMark")!.SetActive(false);
        UIMgr.Instance.Open<GameTalkUI>().SetTalkId(row.talkId, row.ID, isEnd: false);
    }

    /// <summary>Lets her say a warning at her first attack.</summary>
    public void ShowAttackTips()
    {
        if (!isFirstShowTips || GlobalConfig.IsAtAirport) return;
        isFirstShowTips = false;
        tipsBar.ShowTips(LanguageConfig.Instance.GetTipsStr(WarningTip));
    }

    /// <summary>Sets whether she is a friend or an enemy. If that changes, she drops her target and looks for a new one.</summary>
    public void RefreshNPCInfluence()
    {
        var side = HasGrudge && !isAlwaysGoodGuy ? GlobalConfig.TAG_BAD_GUY : GlobalConfig.TAG_GOOD_GUY;
        if (side == SceneObject.Tag || IsDead()) return;

        SceneObject.Tag = side;
        talkButtons.Hide();
        if (CurrentCommand == null) return;
        BrainBD.CleanCommandStack();
        // Without a command she is idle, and looks for an enemy.
        BrainBD.PushNewCommand(null);
    }

    protected override void DoInitialize()
    {
        TakeWeaponInHand();
        base.DoInitialize();
        if (GlobalConfig.IsSurvival && MetaNpcConfig.instance.GetNpcInfo(metaID) is { } row) TakeRangesOf(row);
        isAlwaysGoodGuy |= GlobalConfig.IsStoryMode;
        if (IsDead()) return;

        // In the story mode, whoever is there has to be found.
        SceneObject.Find("IconMark")!.SetActive(GlobalConfig.IsStoryMode);
        tipsBar = followNode.Find("TipsBar")!.GetComponent<NPCTipsBar>()!;
        talkButtons = followNode.Find("NpcBar")!.GetComponent<NPCInteractiveBar>()!;
        talkButtons.Initialize((NPCActorVo)vo!, TellStory);
        RefreshNPCInfluence();
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.ON_NPC_ACTOR_VO_CHANGE), RefreshNPCInfluence);
    }

    /// <summary>Makes her record. Unlike zombies, people don't get stronger with the days.</summary>
    protected override ActorVo CreateNewVo(string uid)
    {
        var record = new NPCActorVo { npcMetaID = metaID };
        record.blood = record.maxBlood = GlobalConfig.IsStoryMode ? entityInfo!.HP : meta.blood;
        record.InitNpcTradeList();
        Enter(record, uid);
        // At first she looks to the same side as in her pictures.
        record.localScaleV3 = Vector3.One;
        return record;
    }

    private void TakeWeaponInHand()
    {
        var model = Resources.Load<ObjectTemplate>(weaponMeta.WeaponPrefab)!.Copy(SceneObject.Find("Skeleton/weapon"), Vector2.Zero);
        (sparkPH, shellPH) = (model.Find("sparkPH")?.Transform, model.Find("shellPH")?.Transform);
        GetComponent<Animator>()!.SetInt("grip", (int)model.GetComponent<Grip>()!.kind);
        attackCoolDown = Math.Max(attackCoolDown, weaponMeta.coolDown);
    }

    private void TakeRangesOf(MetaNpcInfo row)
    {
        if (row.Find_range > 0) metaActorProperty.viewRange = row.Find_range;
        if (row.ATK_range > 0) metaActorProperty.attackRange = row.ATK_range;
        if (row.Get_range > 0) metaActorProperty.chaseRange = row.Get_range;
    }
}
