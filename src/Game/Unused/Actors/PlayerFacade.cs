namespace KeepTheLamp;

/// <summary>
/// A hero without a holder component, whom nothing hurts. Every tap becomes a command in the variables of his behaviour tree, and he does
/// what the tree's events say. His object needs the children "weapon_rig", "searchsmoke" and "throwPH".
/// </summary>
public sealed class PlayerFacade : Component, IAttackableObject
{
    /// <summary>The hero's values. The tree gets them as <see cref="PlainVariables.vo"/>.</summary>
    public ActorAttributeData figures = new();

    public Transform hitNumPlayPosPH;
    public ObjectTemplate FollowNodePrefab;

    private PlayerInteractiveHandler? commands;
    private PlayerBDHanlder actions;
    private PlayerEffectHandler figureNews;

    public SceneObject target => SceneObject;

    public SceneObject followNode { get; private set; }

    internal BehaviorTree Tree => GetComponent<BehaviorTree>()!;

    internal SceneObject WeaponRig => SceneObject.Find("weapon_rig")!;

    internal SceneObject SearchSmoke => SceneObject.Find("searchsmoke")!;

    public void OnReceiveHitInfo(HitInfoData hitInfo) { }

    public bool IsDead() => false;

    public void ChangeWeapon(MetaWeaponInfo weaponMeta, SceneObject? weaponGo) => actions.SetWeaponMeta(weaponMeta, weaponGo);

    /// <summary>The animation of searching calls this with 1 when the dust rises.</summary>
    public void OnReceiveSearchAnimationEvent(int isStartAnimation) => SearchSmoke.SetActive(isStartAnimation == 1);

    protected override void OnStart()
    {
        Tree.SetVariable(PlainVariables.vo, figures);
        followNode = FollowNodePrefab.Copy(localPosition: Transform.Position);
        followNode.GetComponent<ActorFollowNode>()!.target = Transform;
        commands = new PlayerInteractiveHandler(this);
        actions = new PlayerBDHanlder(this);
        figureNews = new PlayerEffectHandler(hitNumPlayPosPH);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE), figureNews.OnReceivePlayerPropertyChange);
        commands.ChangeWeapon(Current.Player.selectWeaponIndex);
    }
}
