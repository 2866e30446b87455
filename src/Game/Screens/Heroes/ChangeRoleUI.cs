namespace KeepTheLamp;

/// <summary>The screen in which the player changes to another hero during a run. The new one takes over clothes and weapons.</summary>
public sealed class ChangeRoleUI : BaseUI
{
    public Image rawImg;
    public Text nameTxt;
    public Text descTxt;
    public SceneObject changeRoldBtn;

    /// <summary>Shown when the hero in front is the present one.</summary>
    public SceneObject curBtn;

    /// <summary>Shown for a locked hero. It says how to get this hero, and leads there.</summary>
    public SceneObject unlockBtn;

    public Text unlockTxt;

    private ChangeRoleReveal? roleReveal;
    private int shownHero;

    // The left arrow brings the left hero to the front, so the turntable moves to the right.
    public void OnClickLeft() => OnTurned(roleReveal!.MoveRight());

    public void OnClickRight() => OnTurned(roleReveal!.MoveLeft());

    public void OnClickChange()
    {
        if (!Heroes.IsUnlocked(shownHero)) return;

        Tools.Instance.ChangePlayer(shownHero);
        ButtonEvents.Play(SoundManger.FX.Dress);
        Close();
    }

    public void OnClickUnlock()
    {
        var offer = HeroOffer.For(shownHero);
        if (offer.IsForCash) ActivityListUI.OpenForSurvival().SwitchPage(ActivityListUI.FirstRechargePage);
        else offer.AskToBuy();
    }

    protected override void OnActive()
    {
        base.OnActive();
        var (player, played) = (Current.Player, Current.Run.playerCharacterType);
        var (weapon, worn) = (player.WeaponInHand, player.equipmentList);
        roleReveal = ChangeRoleReveal.Create(rawImg);
        roleReveal.SetCurrentRole(played);
        roleReveal.SetRoleEquip(weapon?.metaID, weapon?.reformLv ?? 0,
            worn[PlayerVo.HatSlot]?.metaID, worn[PlayerVo.ClothesSlot]?.metaID, worn[PlayerVo.BagSlot]?.metaID);
        RefreshUI(played);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.OUT_GAME_VO_CHANGE), RefreshUI);
    }

    protected override void OnInactive()
    {
        if (roleReveal != null) roleReveal.SceneObject.Destroy();
        (roleReveal, rawImg.picture) = (null, null);
    }

    private void OnTurned(int inFront)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        RefreshUI(inFront);
    }

    private void RefreshUI() => RefreshUI(shownHero);

    private void RefreshUI(int inFront)
    {
        shownHero = inFront;
        var isPlayed = inFront == Current.Run.playerCharacterType;
        var isLocked = !isPlayed && !Heroes.IsUnlocked(inFront);
        nameTxt.text = Heroes.NameOf(inFront);
        descTxt.text = Heroes.DescriptionOf(inFront);
        curBtn.SetActive(isPlayed);
        changeRoldBtn.SetActive(!isPlayed && !isLocked);
        unlockBtn.SetActive(isLocked);
        if (isLocked) unlockTxt.text = LanguageConfig.Instance.GetUIStr(Invariant($"UnlockRole_0{inFront}"));
    }
}
