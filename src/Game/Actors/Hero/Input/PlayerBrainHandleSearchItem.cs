using static KeepTheLamp.PlayerCommandArgBD;

namespace KeepTheLamp;

/// <summary>Sends the hero to a tapped thing, to use it.</summary>
public sealed class PlayerBrainHandleSearchItem(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    public override void Initialize() => Listen(Notify.On<SceneObject>(NotifyConfig.GAME_TAP_ON_EXPLORE_ITEM), OnTapExploreItem);

    private void OnTapExploreItem(SceneObject? target)
    {
        if (target == null) return;
        var lift = IsOnHerosFloor(target) ? null : SceneObject.FindAll<SceneLift>().Find(lift => IsOnHerosFloor(lift.SceneObject));
        if (lift != null)
        {
            GUIFlyMsgManger.Say("Hud_OtherFloor");
            target = lift.SceneObject;
        }
        if (target.GetComponent<IInteractiveable>() is not { } thing) return;
        // A player who presses the key again during a search only wants it to end soon. It must not begin anew.
        if (Brain.IsExploring(target)) return;

        var command = new PlayerCommandArgBD
        {
            commandType = COMMAND_TYPE.EXPLORE,
            targetKind = TARGET_KIND.EXPLORE,
            targetType = TARGET_TYPE.TRANSFROM,
            moveAimTarget = target.Transform,
            stopDistance = thing.InteractiveRange,
            searchItem = thing,
            searchItemGo = target,
        };
        Brain.PushNewCommand(command, resumesLater: false);
    }

    private bool IsOnHerosFloor(SceneObject thing) => BDUtils.IsOverFloorAt(thing.Transform.Position, Brain.Transform.Position.Y);
}
