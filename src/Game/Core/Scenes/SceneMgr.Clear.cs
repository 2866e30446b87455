namespace KeepTheLamp;

// Clears what the old scene leaves behind before the next one loads.
public sealed partial class SceneMgr
{
    /// <summary>Resets all that isn't part of a scene, in this order. A new manager gets its line below a heading here.</summary>
    private static readonly Action[] cleaning =
    [
        // Whoever still listens in the old scene
        () => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED),
        // Screens, and the load that one of them covers
        () => UIMgr.Instance.Clear(),
        () => Instance.loading = null,
        // The hero
        () => HeroMgr.Instance.Clear(),
        // Zombies and NPCs
        () => EntityMgr.Instance.Clear(),
        // The fight
        () => CombatMgr.Instance.Clear(),
        // Items found and used in the fight
        () => ItemMgr.Instance.Clear(),
        // The guide's mask
        () => GuideMgr.Instance.ClearMaskUI(),
        // Weapons
        () => EquipMgr.Instance.ResetWeapon(),
        // Floating texts
        () => TextEffectMgr.Instance.Clear(),
        // Dialogs
        () => QBDialogManger.Instance.Clear(),
        // Pools
        () => PoolMgr.Instance.Clear(),
        // The defence night
        () => DFGameMgr.Instance.Clear(),
        // Effects of skills
        () => SkillEffectMgr.Instance.Clear(),
        // Tips
        () => TipsMgr.Instance.Clear(),
        // Sounds
        () => SoundManger.instance.Clear(),
        // The player's hands, and what he may not take along
        () => GameVariable.IsChangeWeaponFinish = true,
        () => Current.Player.ClearBagListChangeScene(),
        () => GameVariable.IsTouchAttackBtn = false,
        () => GameVariable.StickDirection = 0,
        () => GameVariable.IsAttackFinish = true,
        () => GameVariable.IsSelectObject = false,
        // Resources: last, when all above have let go of theirs
        Resources.UnloadUnused,
    ];

    /// <summary>Resets everything between two scenes. A step that throws doesn't stop the others.</summary>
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
