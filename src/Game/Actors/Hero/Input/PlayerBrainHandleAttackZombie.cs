namespace KeepTheLamp;

/// <summary>Makes the hero fight a tapped enemy until one of them is dead.</summary>
public sealed class PlayerBrainHandleAttackZombie(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    public override void Initialize() => Listen(Notify.On<SceneObject>(NotifyConfig.GAME_TAP_ON_ENEMEY), OnTapEnemey);

    private void OnTapEnemey(SceneObject target)
    {
        if (target == Brain.mLastClickObject && !Tools.Instance.CheckIsAttackFinish(Brain.bodyObjectHolder)) return;

        var command = PlayerCommandArgBD.Attack(target);
        command.CanSelect = true;
        Brain.mLastClickObject = target;
        Brain.PushNewCommand(command, resumesLater: false);
        // For scripts of updates: the game itself doesn't read it.
        GameVariable.IsSelectObject = true;
    }
}
