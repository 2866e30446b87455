namespace KeepTheLamp;

/// <summary>
/// A barricade that the hero throws in the way of the zombies. It breaks after a number of blows, or when its health is used up.
/// </summary>
public sealed class RoadBlock : ThrownBlock, IAttackableObject, ICollisionEnter
{
    private const float FlashSeconds = 0.1f;

    // In the story mode the number of blows comes from the item: the cabinet (known by its health) or the chair.
    private const int UsualBlood = 100, CabinetItem = 4, ChairItem = 5;

    private static readonly Color hurt = new(1, 0, 0);

    public int maxBlood = UsualBlood;

    /// <summary>After how many blows it breaks, however hard they are. With 0 its health counts.</summary>
    public int hitTime;

    private List<Sprite> sprites = [];
    private Tween? flash;
    private bool isHitMode;

    public SceneObject target => SceneObject;

    private bool IsUsedUp => (isHitMode ? hitTime : Vo.blood) <= 0;

    public bool IsDead() => false;

    public void OnReceiveHitInfo(HitInfoData hitInfo)
    {
        if (IsUsedUp) return;

        if (isHitMode) hitTime--;
        else Vo.blood -= hitInfo.attackValue;

        if (IsUsedUp) Burst();
        else PlayBloodChangeEffect();
    }

    public void OnCollisionEnter(Collider other) => SoundManger.instance.PlayFX(SoundManger.FX.BuildHouse, Transform.Position);

    protected override void OnCreate()
    {
        var item = maxBlood == UsualBlood ? CabinetItem : ChairItem;
        if (GlobalConfig.IsStoryMode) hitTime = (int)ItemConfig.Instance.GetItemInfoById(item)!.effect[0].value;
        isHitMode = hitTime > 0;
    }

    protected override BuildingStuffVoBasic CreateNewVo() => new ThrowableBlockVo { blood = maxBlood };

    protected override void Initialize(bool isFirstTimeCreate)
    {
        sprites = SceneObject.GetComponentsBelow<Sprite>();
        base.Initialize(isFirstTimeCreate);
    }

    private void PlayBloodChangeEffect()
    {
        flash?.Kill();
        flash = new Tween(this, FlashSeconds, share =>
        {
            foreach (var sprite in sprites) sprite.color = Color.Lerp(hurt, Color.White, share);
        }).Rounds(3, swingBack: true);
    }
}
