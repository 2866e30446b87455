namespace KeepTheLamp;

/// <summary>A heap of shells or spare parts on a defence night. It never runs out, and vanishes when the night is won or lost.</summary>
public sealed class DefendRepairStuff : Component, IInteractiveable
{
    private const float HintDistance = 1.5f;

    public Sprite TargetSprite;
    public SceneObject clickPickSprite;
    public float interactiveRange = 1;
    public bool isPlayUseInteractiveItemAnimation;

    public string metaID { get; private set; } = "";

    public bool isBullet { get; private set; }

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public void SetItemId(string metaID, bool isBullet)
    {
        (this.metaID, this.isBullet) = (metaID, isBullet);
        TargetSprite.image = ItemArt.Icon(metaID);
    }

    public void Interactive(SceneObject user)
    {
        DFGameMgr.Instance.AddPickUpItem(metaID, isBullet);
        SoundManger.instance.PlayFX(SoundManger.FX.Pick);
        HudMotion.Pop(TargetSprite.Transform);
    }

    protected override void OnStart()
    {
        var checker = SceneObject.AddComponent<HeroDistanceChecker>();
        checker.distance = HintDistance;
        checker.CheckAction = clickPickSprite.SetActive;
        Listen(DelegateMgr.Instance.onDefendGameEnd, OnDefendGameEnd);
    }

    private void OnDefendGameEnd() => SceneObject.SetActive(false);
}
