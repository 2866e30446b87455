namespace KeepTheLamp;

/// <summary>Uses up the item of the hero's command. It fails if the item is gone by now.</summary>
public class EatItemActionBD : HeroTask
{
    /// <summary>Takes the item out of the bag, and lets it take effect.</summary>
    /// <returns>Whether the hero still had it.</returns>
    public static bool Take(PlayerCommandArgBD command)
    {
        if (GlobalConfig.IsStoryMode)
        {
            if (BagMgr.Instance.GetItemInfoById(command.itemId) == null) return false;

            BagMgr.Instance.UpdateItem(command.itemId, -1);
            return true;
        }
        if (command.throwOrEatItemVo is not { num: > 0 } item || !Current.Player.IsItemInBag(item.uid)) return false;

        PlayerVoHanlder.UseItem(item, 1);
        return true;
    }

    /// <inheritdoc cref="Take"/>
    public static bool Use(PlayerCommandArgBD command)
    {
        if (!Take(command)) return false;

        if (GlobalConfig.IsStoryMode) DelegateMgr.Instance.userItemSuccess.Send(command.itemId);
        return true;
    }

    protected override TreeStatus OnUpdate() => SuccessIf(Use(Command));
}
