using static KeepTheLamp.BDConfig;

namespace KeepTheLamp;

/// <summary>
/// Lets a <see cref="PlayerFacade"/> strike, shoot and throw when its behaviour tree says so, and tells the game about it.
/// </summary>
public sealed class PlayerBDHanlder
{
    private readonly PlayerFacade hero;
    private MetaWeaponInfo weaponInHand;
    private Transform muzzle, shellPlace;

    public PlayerBDHanlder(PlayerFacade player)
    {
        hero = player;
        var tree = player.Tree;
        tree.RegisterEvent<object>(nameof(EVENT.ENTER_SEARCH_COMMAND), OnEnterSearchCommand);
        tree.RegisterEvent(nameof(EVENT.SEARCH_COMMAND_QUIT), OnQuitSearchCommand);
        tree.RegisterEvent(nameof(AnimationConfig.EVENT.SEARCH_FINISH), OnQuitSearchCommand);
        tree.RegisterEvent<object>(nameof(EVENT.ENTER_MOVE_AND_ATTACK_COMMAND), OnEnterAttackCommand);
        tree.RegisterEvent(nameof(EVENT.PLAY_ATTACK_COMMAND_QUIT), OnQuitAttackCommand);
        tree.RegisterEvent<object>(nameof(EVENT.ATTACK_TARGET), target => OnReceiveAttackEvent((SceneObject)target));
        tree.RegisterEvent<object>(nameof(EVENT.THROW_ITEM), item => Throw((ObjectTemplate)item));
    }

    public void SetWeaponMeta(MetaWeaponInfo meta, SceneObject? weaponGo)
    {
        weaponInHand = meta;
        if (meta.isShootBullet) (muzzle, shellPlace) = (weaponGo!.Find("sparkPH")!.Transform, weaponGo.Find("shellPH")!.Transform);
    }

    /// <summary>The hero's blow. In the survival game only the weapon's own values count: no reform, skill or bonus.</summary>
    private HitInfoData GetHitInfoData()
    {
        if (GlobalConfig.IsStoryMode) return StoryWeapon.DrawHit(hero.SceneObject);

        var (weapon, hit) = (weaponInHand, new HitInfoData { attacker = hero.SceneObject });
        if (SurvivalWeapon.Misses(weapon)) return hit;

        hit.weaponID = weapon.Name;
        hit.isCriticalHit = Dice.Range(0f, 1f) <= weapon.criticalRate;
        hit.attackValue = hit.isCriticalHit ? (int)(weapon.attackValue * GlobalConfig.CRITICAL_HIT_PERCENT) : weapon.attackValue;
        return hit;
    }

    private static void OnEnterAttackCommand(object target) =>
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_ENTER_ATTACK_COMMAND, (SceneObject)target);

    private static void OnQuitAttackCommand() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_QUIT_ATTACK_COMMAND);

    private static void OnEnterSearchCommand(object target) =>
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_ENTER_SEARCH_COMMAND, (SceneObject)target);

    private void OnQuitSearchCommand()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_QUIT_SEARCH_COMMAND);
        hero.SearchSmoke.SetActive(false);
        if (hero.WeaponRig.Children is [var held, ..]) held.Transform.LocalPosition = Vector2.Zero;
    }

    private void OnReceiveAttackEvent(SceneObject target)
    {
        if (target == null) return;

        // The last use breaks the weapon, and then the hero holds another one.
        var weapon = weaponInHand;
        if (weapon.isShootBullet)
            DoShoot(target.Transform.Position.X > hero.Transform.Position.X ? Vector2.UnitX : -Vector2.UnitX, target);
        else target.GetComponent<IAttackableObject>()!.OnReceiveHitInfo(GetHitInfoData());
        DropWeaponDurabilityAndBullet();
        SoundManger.instance.PlayFX(weapon.soundFX);
    }

    private void DoShoot(Vector2 direction, SceneObject target)
    {
        HeldWeapon.DumpShell(Template(WeaponPart.Shell), shellPlace.Position, direction);
        HeldWeapon.Show(Template(WeaponPart.Spark), muzzle.Position, direction);
        HeldWeapon.Show(Template(WeaponPart.Bullet), muzzle.Position, direction)?.GetComponent<GunBullet>()!
            .Shoot(direction, target, GetHitInfoData(), hero.SceneObject);

        ObjectTemplate? Template(WeaponPart part) => Tools.Instance.CreateWeaponOld(weaponInHand, part, reformLv: 0);
    }

    private void DropWeaponDurabilityAndBullet()
    {
        if (Current.Player.WeaponInHand is not { } weapon) return;
        if (weaponInHand.isShootBullet)
        {
            var rounds = Current.Player.GetBagNoDurabilityItemVoByMetaID(weaponInHand.bulletMetaID, fromScene: ItemVo.FromCity);
            Current.Player.SubItemVoNumInBag(rounds, 1);
            hero.figures.bulletNum = rounds?.num ?? 0;
        }
        Current.Player.SubItemDurability(weapon);
    }

    private void Throw(ObjectTemplate item) => ThrowItemActionBD.Throw(
        item, hero.SceneObject, hero.SceneObject.Find("throwPH")!.Transform.Position, hero.Transform.LocalScale.X > 0 ? 1 : -1);
}
