using static KeepTheLamp.ZombieCommandArgBD;

namespace KeepTheLamp;

/// <summary>Gives a zombie commands when it has seen an enemy.</summary>
public sealed class ZombieIdelDetectHandler
{
    private ZombieBrainBD zombieBrain;

    public void Initialize(ZombieBrainBD brain)
    {
        zombieBrain = brain;
        brain.Tree.RegisterEvent<SceneObject>(nameof(BDConfig.EVENT.ZOMBIE_FOUND_ENEMEY), OnZombieFoundEnemey);
        brain.Tree.RegisterEvent<SceneObject>(nameof(BDConfig.EVENT.ZOMBIE_FOUND_ENEMEY_NO_ALERT), OnZombieFoundEnemeyNoAlert);
    }

    // The last command is carried out first.
    private void OnZombieFoundEnemey(SceneObject enemy)
    {
        // Only a limited number of zombies can attack a cannon.
        enemy.GetComponent<SceneWeaponStuff>()?.AttackerList.Add(zombieBrain.objectHolder.guid);
        zombieBrain.PushNewCommand(COMMAND_TYPE.CHASE_ATTACK, enemy);
        if (!TryToFool(enemy)) zombieBrain.PushNewCommand(COMMAND_TYPE.ALERT, enemy);
    }

    private void OnZombieFoundEnemeyNoAlert(SceneObject enemy)
    {
        TryToFool(enemy);
        zombieBrain.PushNewCommand(COMMAND_TYPE.CHASE_ATTACK, enemy);
        // In place of the alert: the zombie only drops what it was doing.
        zombieBrain.PushNewCommand(COMMAND_TYPE.BREAK);
    }

    private bool TryToFool(SceneObject enemy) =>
        enemy == Current.Player.PlayerEntity && zombieBrain.objectHolder.TryAddSmellySkillEffect();
}
