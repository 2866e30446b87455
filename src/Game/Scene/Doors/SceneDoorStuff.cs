namespace KeepTheLamp;

/// <summary>A door. The hero can open and close it; zombies have to break it.</summary>
public sealed class SceneDoorStuff : SceneActiveCreateStuffBasic, IInteractiveable, IAttackableObject
{
    /// <summary>
    /// For how long the door makes no sound at the beginning of a scene, while it gets into the state in which it was left.
    /// </summary>
    private const float SilentSeconds = 1;

    private const float FlashSeconds = 0.1f;
    private static readonly Color hurt = new(1, 0, 0);

    public ObjectTemplate ExplodePrefab;
    public float interactiveRange = 1.2f;
    public bool isPlayUseInteractiveItemAnimation;

    private Collider barrier;
    private Animator animator;
    private SceneObject iconMark;
    private Tween? flash;

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public SceneObject target => SceneObject;

    public bool IsOpen => Vo.isOpen;

    public bool IsBroken => Vo.blood < 1;

    // A door without a record in the building gets one of its own.
    private DoorStuffVo Vo => (DoorStuffVo)(ownRecord ??= CreateNewVo());

    public bool IsDead() => false;

    public void Interactive(SceneObject user)
    {
        if (IsBroken) return;

        Vo.isOpen = !Vo.isOpen;
        SetDoorAnimationByVo();
        if (Vo.isOpen) LetLightIn();
    }

    public void OnReceiveHitInfo(HitInfoData hitInfo)
    {
        if (IsBroken) return;

        Vo.blood -= hitInfo.attackValue;
        SoundManger.instance.PlayFX(IsBroken ? SoundManger.FX.BrokenDoor : SoundManger.FX.Hit_house, Transform.Position);
        if (IsBroken) Burst();
        else PlayBloodChangeEffect();
    }

    protected override void OnCreate()
    {
        barrier = GetComponent<Collider>()!;
        animator = GetComponent<Animator>()!;
        iconMark = SceneObject.Find("IconMark")!;
    }

    protected override BuildingStuffVoBasic CreateNewVo() => new DoorStuffVo
    {
        blood = GlobalConfig.IsDefenceNight ? DFGameMgr.Instance.GetCurrentSafeInfo()!.Door_HP : GlobalConfig.DOOR_MAX_BLOOD,
    };

    protected override void Initialize(bool isFirstTimeCreate)
    {
        var sounds = GetComponent<SoundFxAnimatorProxy>()!;
        sounds.isWorking = false;
        After(SilentSeconds, () => sounds.isWorking = true);
        SetDoorAnimationByVo();
    }

    private void SetDoorAnimationByVo()
    {
        barrier.enabled = !IsBroken && !IsOpen;
        iconMark.SetActive(!IsBroken);
        iconMark.Transform.Depth = IsOpen ? 1.6f : 1.5f;
        animator.ResetTriggers();
        animator.SetTrigger(IsBroken ? "brokenTrigger" : IsOpen ? "openTrigger" : "closeTrigger");
    }

    private void PlayBloodChangeEffect()
    {
        var leaf = SceneObject.Find("Shut")!.GetComponent<Sprite>()!;
        flash?.Kill();
        flash = new Tween(this, FlashSeconds, share => leaf.color = Color.Lerp(hurt, Color.White, share)).Rounds(3, swingBack: true);
        animator.SetTrigger("hitTrigger");
    }

    private void Burst()
    {
        ExplodePrefab.Copy(null, Transform.Position);
        SetDoorAnimationByVo();
        LetLightIn();
        ShakeCamera.IfInView(Transform.Position);
    }

    private void LetLightIn() => QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.OPEN_ROOM_DOOR, Transform.Position);
}
