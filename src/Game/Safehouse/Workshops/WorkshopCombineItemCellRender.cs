/*
 * Shows one recipe and runs the two seconds of work that make it. A click leads from
 * OnClickMadeBtn, past a question if treasures would be used up, to Make, whose tween ends in
 * Finish. Finish only broadcasts the recipe's ID; WorkshopDialogMediator then takes the price and
 * hands over the item. isMaking is set for the length of the work, and SetMaking keeps the cover
 * image and the touch lock in step with it.
 */
namespace KeepTheLamp;

/// <summary>The card of a recipe: its result, its price, and the button that makes it.</summary>
public sealed class WorkshopCombineItemCellRender : Component
{
    private const float SecondsToMake = 2;

    public ItemIcon combineResultIcon;
    public Text nameTF;
    public Text ownedTF;
    public ItemEffectRow effects;
    public AttributeList attributeList;
    public SceneObject normalGroup;
    public WorkPriceView priceView;
    public Button madeBtn;
    public Image cdCoverImg;
    public SceneObject diamondLockGroup;
    public Text goShopTF;

    /// <summary>The texts with the needed level: one for the level alone, one beside the missing blueprint.</summary>
    public Text lockedTF, lockedTF2;

    private MetaItem shownRecipe;
    private bool isMaking;

    /// <summary>Whether the recipe needs the blueprint that only the daily reward gives.</summary>
    private bool IsDailyReward => shownRecipe.ID == DailyRewardDialog.Blueprint;

    public void Refresh(MetaItem recipe)
    {
        shownRecipe = recipe;
        ShowResult(recipe);

        var texts = QuillBoxFacade.I18N;
        var (needsBlueprint, isLocked) = (RecipeCell.NeedsBlueprint(recipe), RecipeCell.IsLocked(recipe));
        // Both labels get the same text; which of them is seen depends on the groups switched
        // below.
        lockedTF.text = lockedTF2.text =
            string.Format(texts.GetText("Dialog_WorkShop_03"), recipe.workShopLevel, texts.NameOf(recipe.workShopType));
        // One of three views is shown. A missing blueprint comes before a missing level, so a
        // recipe of level 3 in a workshop of level 2 shows the plain level text only if its
        // blueprint isn't missing. The price and button appear when neither is missing.
        diamondLockGroup.SetActive(needsBlueprint);
        goShopTF.text = texts.GetText(IsDailyReward ? "Dialog_WorkShop_Daily" : "Dialog_WorkShop_Shop");
        lockedTF.SceneObject.SetActive(isLocked && !needsBlueprint);
        normalGroup.SetActive(!isLocked);

        var price = recipe.CraftPrice(Current.Run);
        priceView.Show(price);
        madeBtn.interactable = price.CanBePaid;
    }

    public void OnClickMadeBtn()
    {
        if (isMaking) return;

        // Kept in a local, since a refresh may change shownRecipe while the question is open. The
        // player then gets the recipe that was agreed to.
        var recipe = shownRecipe;
        var treasures = recipe.CraftPrice(Current.Run).Treasures
            .Select(item => ReformDataMgr.Instance.GetItemNameByReformLv(item.metaID, item.reformLv)).ToList();
        if (treasures.Count == 0)
        {
            Make(recipe);
            return;
        }
        var question = string.Format(QuillBoxFacade.I18N.GetText("Dialog_WorkShop_Treasure"), string.Join(" + ", treasures));
        QBDialogManger.Instance.Open<CommonMsgDialog>(dialog => dialog.OnShow(question, () => Make(recipe)));
    }

    /// <summary>Makes the item. The price is paid at the end of the work.</summary>
    private void Make(MetaItem recipe)
    {
        var isCooking = recipe.workShopType == MetaWorkshopConfig.WORKSHOP_TYPE_FOOD;
        ButtonEvents.Play(isCooking ? SoundManger.FX.Cook : SoundManger.FX.ProductionAll);
        // Must come before the tween below, which runs the cover down from the 1 set here to 0.
        // After one second half of it is left.
        SetMaking(true);
        combineResultIcon.icon.Transform.ShakeAngle(degrees: 14, swings: 12, SecondsToMake).Unscaled();
        cdCoverImg.TweenValue(() => cdCoverImg.fillAmount, left => cdCoverImg.fillAmount = left, 0, SecondsToMake)
            .Ease(Ease.Linear).Unscaled().Then(() => Finish(recipe));
    }

    public void OnClickGoShopBtn()
    {
        // If no offer sells this blueprint, the shop is still opened, with an empty ID.
        if (IsDailyReward) QBDialogManger.Instance.Open<DailyRewardDialog>();
        else PrestigeShopUI.Open(ShopItemType.TuZhi, ShopDialogMgr.OfferOfBlueprint(shownRecipe.ID)?.ID ?? "");
    }

    /// <summary>
    /// If the card goes inactive during the work, the tween is stopped before Finish, so nothing is
    /// paid or made. SetMaking must still run, or touch would stay disabled.
    /// </summary>
    protected override void OnInactive()
    {
        if (!isMaking) return;
        cdCoverImg.KillTweens();
        SetMaking(false);
    }

    private void ShowResult(MetaItem recipe)
    {
        // The result is shown at the weapon's present reform level, the same one the mediator uses
        // when it hands over the item.
        var reformLv = ReformDataMgr.Instance.GetReformLevelByMetaId(recipe.ID);
        var owned = Current.Player.GetOwnItemNumByMetaId(recipe.ID);
        combineResultIcon.DisplayAsInventoryIcon(recipe.ID, recipe.gainNum, reformLv);
        combineResultIcon.label.SceneObject.SetActive(recipe.gainNum > 1);
        combineResultIcon.SetClickDetail(recipe.ID, reformLv);
        nameTF.text = ReformDataMgr.Instance.GetItemNameByReformLv(recipe.ID, reformLv);
        ownedTF.text = string.Format(QuillBoxFacade.I18N.GetText("Dialog_WorkShop_Owned"), owned);
        effects.Show(recipe);
        attributeList.SetIdMod1(recipe.ID, reformLv);
    }

    private void Finish(MetaItem recipe)
    {
        // Touch is given back before the broadcast, so the card is already idle when the
        // mediator's changes cause a refresh.
        SetMaking(false);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.WORKSHOP_DIALOG_CLICK_COMBINE_BTN, recipe.ID);
        combineResultIcon.Bounce();
        // The shake lasts as long as the work, so the icon is set upright here whatever its last
        // angle was.
        combineResultIcon.icon.Transform.LocalAngle = 0;
    }

    private void SetMaking(bool making)
    {
        isMaking = making;
        cdCoverImg.fillAmount = making ? 1 : 0;
        DelegateMgr.Instance.onDisableUI.Send(making);
        QuillBoxFacade.NOTIFY.Broadcast(making ? NotifyConfig.GUI_DISABLE_TOUCH : NotifyConfig.GUI_ENABLE_TOUCH);
    }
}
