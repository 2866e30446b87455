namespace KeepTheLamp;

/// <summary>The card of a hero, who can be chosen, or is dark until bought.</summary>
public sealed class ChoiceHeroBtnSwith : AccountView
{
    private const float StageHeight = 3.1f;
    private const float StagesApart = 50;

    public int heroType;
    public SceneObject unlockBtn;
    public SceneObject choiceBtn;
    public SceneObject lockCover;
    public Text priceTF;
    public Image stageImg;

    private WeaponEffectReveal? stage;

    public override void Refresh()
    {
        var isLocked = !Heroes.IsUnlocked(heroType);
        unlockBtn.SetActive(isLocked);
        lockCover.SetActive(isLocked);
        choiceBtn.SetActive(!isLocked);
        if (!isLocked) return;

        var price = HeroOffer.For(heroType).GetCharacterCostPrice();
        priceTF.text = string.Format(QuillBoxFacade.I18N.GetText("ChoiceHeroDialog_Unlock"), price);
    }

    protected override void OnActive()
    {
        base.OnActive();
        stage = WeaponEffectReveal.Create(new Vector2(-1000, heroType * StagesApart), stageImg, StageHeight);
        stage.SetShowMod(heroType);
        stage.SetWeaponOld(heroType == GlobalConfig.CHARACTER_REDGIRL ? ItemIds.RedGirlsPistol : null, 0);
    }

    protected override void OnInactive()
    {
        base.OnInactive();
        if (stage != null) stage.SceneObject.Destroy();
        (stage, stageImg.picture) = (null, null);
    }
}
