namespace KeepTheLamp;

/// <summary>
/// The screen that begins a defence night. Auntie Gong says which zombies come and what the reward is, and warns if the house isn't ready.
/// </summary>
public sealed class DefendEntryUI : BaseUI
{
    private const int FirstHouseWithCannons = 2;
    private const float HeavyBag = 0.45f;
    private const int EmptyPlatformTip = 4, WeakCannonsTip = 5, HeavyBagTip = 14;

    public Button explainBtn;
    public Button shopBtn;
    public Button readyBtn;
    public Button rewardBtn;
    public Button closeSubBtn;
    public Text talkTxt;

    /// <summary>Stands below her words on a day without a night, and says when the next one comes.</summary>
    public Text quietTxt;
    public Image headImg;

    /// <summary>Her portraits: on an ordinary day, and on one when a defence night is possible.</summary>
    public Picture[] headSprites = [];

    public SceneObject gameInfoObj;
    public Text nameTxt;
    public Text descTxt;
    public Text infoTxt;
    public SceneObject ExplanPanel;
    public SceneObject RewardPanel;
    public SceneObject rewardContent;
    public ObjectTemplate itemIconPrefab;

    /// <summary>What a victory brings besides the things: the hero is rested, and buildings are filled again.</summary>
    public Text restTxt;

    /// <summary>The amounts of diamonds, coins and prestige. Each has its picture as a child.</summary>
    public Text[] moneyTxts = [];

    private static LanguageConfig Texts => LanguageConfig.Instance;

    private static DFCheckPointInfo Tonight => DefendConfig.Instance.GetDFCheckPointInfo(Current.Run.GetCurPassId())!;

    /// <summary>The stage of the house, from 1 to 4. Each stage has several levels.</summary>
    private static int House => DefendConfig.Instance.GetSafeZoneInfo(PrestigeItemMgr.Instance.HouseLevel)!.house;

    public void ClosePanel() => ShowPanel(null);

    protected override void AddUIEvent()
    {
        AddBtnEvent(explainBtn, () => ShowPanel(ExplanPanel));
        AddBtnEvent(rewardBtn, () => ShowPanel(RewardPanel));
        AddBtnEvent(closeSubBtn, ClosePanel);
        AddBtnEvent(shopBtn, () => PrestigeShopUI.Open(ShopItemType.Prestige, ""));
        AddBtnEvent(readyBtn, OnClickReady);
    }

    protected override void OnActive()
    {
        base.OnActive();
        ShowPanel(null);
        var night = Tonight;
        nameTxt.text = Texts.GetUIStr($"DefendNight_{night.ID}_Name");
        descTxt.text = Texts.GetUIStr($"DefendNight_{night.ID}_Desc");
        infoTxt.text = string.Format(Texts.GetUIStr("DefendUI4"), night.ID, night.wave);
        ShowReward(night);
        CheckCanGo();
    }

    private static void Ask(string question, Action goOn)
    {
        var tip = new NewTipData();
        tip.SetContent(question);
        tip.SetLeftBtn(QuillBoxFacade.I18N.GetText("Button_OK"), goOn);
        tip.SetRightBtn(QuillBoxFacade.I18N.GetText("Button_Cancel"), null);
        UIMgr.Instance.Open<NewTipUI>().GenerateTip(tip);
    }

    private void ShowPanel(SceneObject? panel)
    {
        ExplanPanel.SetActive(panel == ExplanPanel);
        RewardPanel.SetActive(panel == RewardPanel);
        closeSubBtn.SceneObject.SetActive(panel != null);
        if (panel != null) HudMotion.Pop(panel.Transform);
    }

    private void CheckCanGo()
    {
        var canGo = Current.Run.CheckShowDefendEntry();
        readyBtn.SceneObject.SetActive(canGo);
        rewardBtn.SceneObject.SetActive(canGo);
        gameInfoObj.SetActive(canGo);
        headImg.picture = headSprites[canGo ? 1 : 0];
        talkTxt.text = Texts.GetUIStr(canGo ? "DefendUI6" : House < FirstHouseWithCannons ? "DefendUI20" : "DefendUI66");
        quietTxt.text = WhenToComeBack();
    }

    private static string WhenToComeBack()
    {
        if (Current.Run.NextDefendDay is { } day)
            return string.Format(QuillBoxFacade.I18N.GetText("DefendEntryUI_Quiet"), GameDateTime.NumberOf(day));

        var level = DefendConfig.Instance.GetSafeZoneInfoByModLv(FirstHouseWithCannons)!.level;
        return string.Format(QuillBoxFacade.I18N.GetText("DefendEntryUI_TooSmall"), level);
    }

    private void ShowReward(DFCheckPointInfo night)
    {
        foreach (var old in rewardContent.Children.ToList()) old.Destroy();
        var drops = night.boss.SelectMany(boss => DefendConfig.Instance.GetDFZombiesInfo(boss)?.award ?? []);
        foreach (var kind in night.award.Concat(drops).GroupBy(item => (item.metaID, item.reformLv)))
        {
            var icon = AddIcon();
            icon.DisplayAsInventoryIcon(kind.Key.metaID, kind.Sum(item => item.num), kind.Key.reformLv);
            icon.SetClickDetail(kind.Key.metaID, kind.Key.reformLv);
        }
        foreach (var money in night.money) AddIcon().DisplayAsMoneyIcon(money.type, money.count);
        restTxt.text = string.Format(QuillBoxFacade.I18N.GetText("DefendEntryUI_Rest"), night.Reset_building.FirstOrDefault()?.count ?? 0);

        for (var type = 1; type <= moneyTxts.Length; type++)
        {
            var pay = Array.Find(night.money, money => money.type == type);
            moneyTxts[type - 1].SceneObject.SetActive(pay != null);
            moneyTxts[type - 1].text = $"{pay?.count}";
        }
    }

    private ItemIcon AddIcon() => itemIconPrefab.Copy(rewardContent).GetComponent<ItemIcon>()!;

    private void OnClickReady()
    {
        if (House < FirstHouseWithCannons) Refuse("DefendUI20");
        else if (!PrestigeItemMgr.Instance.CheckWorkShopNotBroken()) Refuse("DefendUI19");
        else CheckEntryState();
    }

    private void Refuse(string words)
    {
        talkTxt.text = Texts.GetUIStr(words);
        HudMotion.Pop(talkTxt.Transform);
    }

    private void CheckEntryState()
    {
        var cannons = DFServerDataMgr.Instance;
        var platforms = Array.FindAll(DefendConfig.Instance.weaponPlatform, platform => platform.houseLv <= House);
        var suggested = Tonight.gain.FirstOrDefault()?.level ?? 0;

        if (Array.Find(platforms, platform => cannons.GetWeaponId(platform.ID) == "") is { } empty)
            Ask(string.Format(Texts.GetTipsStr(EmptyPlatformTip), empty.name), CheckBagFull);
        else if (platforms.Any(platform => cannons.GetWeaponLv(platform.ID) < suggested))
            Ask(Texts.GetTipsStr(WeakCannonsTip), CheckBagFull);
        else CheckBagFull();
    }

    private void CheckBagFull()
    {
        var player = Current.Player;
        if ((float)player.GetBagItemTotalWeight() / player.property.maxWeight > HeavyBag) Ask(Texts.GetTipsStr(HeavyBagTip), EnterGame);
        else EnterGame();
    }

    private void EnterGame()
    {
        Close();
        // Asked again here, since the clock goes on while the screen is open.
        if (Home.RefusesWork()) return;

        SoundManger.instance.PlayFX(SoundManger.FX.Gong);
        DFGameMgr.Instance.CheckPointIndex = Current.Run.GetCurPassId();
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_DEFENCE);
    }
}
