namespace KeepTheLamp;

public sealed partial class SceneMgr
{
    /// <summary>
    /// Whoever keeps something beyond a scene puts it in here, at its place: the player first, then screens, hero, actors,
    /// fight, items, guide, weapons, texts, dialogs, pools, defence night, skill effects, tips, sounds and switches.
    /// </summary>
    private static readonly Action[] cleaning =
    [
        () => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED),
        () => UIMgr.Instance.Clear(),
        () => Instance.asyncOperation = null,
        () => HeroMgr.Instance.Clear(),
        () => CombatMgr.Instance.Clear(),
        () => EquipMgr.Instance.ResetWeapon(),
        () => TextEffectMgr.Instance.Clear(),
        () => QBDialogManger.Instance.Clear(),
        () => PoolMgr.Instance.Clear(),
        () => TipsMgr.Instance.Clear(),
        () => SoundManger.instance.Clear(),
        () => GameVariable.IsChangeWeaponFinish = true,
        () => VoManger.instance.playerVo.ClearBagListChangeScene(),
        () => GameVariable.IsTouchAttackBtn = false,
        () => GameVariable.IsAttackFinish = true,
        () => GameVariable.IsSelectObject = false,
        GC.Collect,
    ];

    /// <summary>One step that fails doesn't keep the player from leaving.</summary>
    public void Clear()
    {
        foreach (var clean in cleaning)
        {
            try
            {
                clean();
            }
            catch (Exception fault)
            {
                Log.Exception(fault);
            }
        }
    }
}
