using static KeepTheLamp.ActorCommand;

namespace KeepTheLamp;

/// <summary>Turns taps into commands for a <see cref="PlayerFacade"/>, and puts the weapon into his hand.</summary>
public sealed class PlayerInteractiveHandler
{
    private readonly PlayerFacade hero;
    private readonly Stack<ActorCommand> waiting = [];
    private MetaWeaponInfo? weaponInHand;
    private SceneObject? weaponModel;
    private SceneObject? bulletIcon;

    public PlayerInteractiveHandler(PlayerFacade player)
    {
        hero = player;
        player.Tree.SetVariable(PlainVariables.commandStack, waiting);
        player.Listen(Gestures.TouchUp, OnClickOnScreen);
        player.Listen(Notify.On<SceneObject>(NotifyConfig.GAME_TAP_ON_ENEMEY), OnTapEnemey);
        player.Listen(Notify.On<SceneObject>(NotifyConfig.GAME_TAP_ON_EXPLORE_ITEM), OnTapExploreItem);
        player.Listen(Notify.On<int>(NotifyConfig.GAME_TAP_UI_ITEM_ICON), OnTapUIItemIcon);
        player.Listen(Notify.On<int>(NotifyConfig.GAME_TAP_UI_WEAPON_ICON), ChangeWeapon);
        player.Listen(Notify.On(NotifyConfig.PLAYER_VO_USE_WEAPON_CHANGE), OnReceveUseWeaponChange);
        player.Listen(Notify.On(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED), OnReceivePlayerDiedNotify);
    }

    private static QBNotification Notify => QuillBoxFacade.NOTIFY;

    /// <summary>Gives the hero a command in place of all that wait.</summary>
    /// <param name="resumesLater">Whether he goes on with his current command afterwards.</param>
    public void PushNewCommand(ActorCommand newCommand, bool resumesLater)
    {
        waiting.Clear();
        if (resumesLater && hero.Tree.GetVariable<ActorCommand>(PlainVariables.currentCommand) is { } running)
            waiting.Push(running);
        waiting.Push(newCommand);
        hero.Tree.SetVariable(PlainVariables.newCommandArriveTrigger, true);
    }

    /// <param name="iconIndex">The weapon slot. With an empty one he uses his fists.</param>
    public void ChangeWeapon(int iconIndex)
    {
        var weapon = iconIndex == PlayerVo.BareHands ? null : Current.Player.weaponList[iconIndex];
        if (weapon != null && MetaWeaponInfo.Of(weapon.metaID) == weaponInHand) return;

        Current.Player.selectWeaponIndex = weapon == null ? PlayerVo.BareHands : iconIndex;
        var meta = weaponInHand = PlayerPopNextCommandBD.GetCurrentWeaponMeta()!;
        var figures = hero.figures;
        (figures.attackRange, figures.attackCoolDown) = (meta.attackRange, meta.coolDown);
        figures.bulletNum = meta.isShootBullet
            ? Current.Player.GetBagNoDurabilityItemNumByMetaID(meta.bulletMetaID)
            : ActorAttributeData.NeedsNoBullets;

        weaponModel = Replace(weaponModel, meta, WeaponPart.Weapon, hero.WeaponRig);
        hero.GetComponent<Animator>()!.SetInt("weaponType", (int)meta.weaponType);
        bulletIcon = Replace(bulletIcon, meta, WeaponPart.BulletIcon, hero.followNode.Find("BulletIconPH")!);
        if (bulletIcon != null) bulletIcon.GetComponent<GunBulletIconCp>()!.Initialize(meta);

        hero.ChangeWeapon(meta, weaponModel);
        PushNewCommand(new() { type = TYPE.CHANGE_WEAPON }, resumesLater: true);
    }

    private static SceneObject? Replace(SceneObject? old, MetaWeaponInfo meta, WeaponPart part, SceneObject parent)
    {
        if (old != null) GeneralUtils.QBRecylseToPool(old);
        return PoolMgr.Instance.GetObject(Tools.Instance.CreateWeaponOld(meta, part, reformLv: 0), Vector2.Zero, parent);
    }

    private void OnClickOnScreen(Gesture gesture)
    {
        if (gesture.Picked != null || gesture.Fingers > 1) return;
        Notify.Broadcast(NotifyConfig.GAME_TAP_ON_FLOOR, gesture.WorldPoint);
        PushNewCommand(new() { type = TYPE.MOVE, aimPosV2 = gesture.WorldPoint }, resumesLater: false);
    }

    private void OnTapEnemey(SceneObject target) =>
        PushNewCommand(new() { type = TYPE.MOVE_ATTACK, aimTarget = target }, resumesLater: false);

    private void OnTapExploreItem(SceneObject target)
    {
        if (target == null || target.GetComponent<IInteractiveable>() is not { } thing) return;
        var search = new ActorCommand
        {
            type = TYPE.MOVE_EXPLORE,
            aimTarget = target,
            localRangeVariable = thing.InteractiveRange,
            isPlayUseInteractiveItemAnimation = thing.IsPlayUseInteractiveItemAnimation,
        };
        PushNewCommand(search, resumesLater: false);
    }

    private void OnTapUIItemIcon(int index)
    {
        var item = Current.Player.useableItemList[index];
        if (item?.meta?.type is not (MetaItem.ITEM_TYPE.THROWABLE or MetaItem.ITEM_TYPE.FOOD)) return;

        var command = item.meta.type == MetaItem.ITEM_TYPE.FOOD ? new ActorCommand { type = TYPE.USE_ITEM } : new ActorCommand
        {
            type = TYPE.THROW_ITEM,
            itemPrefab = QuillBoxFacade.RES?.GetRes<ObjectTemplate>(
                $"{GlobalConfig.ITEM_PREFAB_FOLDER_PATH}/{item.metaID}", logError: true),
        };
        PlayerVoHanlder.UseItem(item, 1);
        PushNewCommand(command, resumesLater: true);
    }

    private void OnReceveUseWeaponChange() => ChangeWeapon(Current.Player.selectWeaponIndex);

    private void OnReceivePlayerDiedNotify() => hero.SceneObject.Destroy();
}
