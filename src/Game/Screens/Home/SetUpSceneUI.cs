namespace KeepTheLamp;

/// <summary>The home screen of the story mode: the hero, his money, the map of a chapter, and the buttons to all other screens.</summary>
public sealed class SetUpSceneUI : Component
{
    private const string ChapterPath = "ServerGame/Prefabs/SceneItem/Chapter/";

    /// <summary>Offers are shown from so many won places on.</summary>
    public const int OffersFrom = 3;

    public Text chapterTitle;
    public SceneObject chapterRoot;
    public Text nextNight;
    public Text heroName;
    public Text level;
    public Text fightPower;
    public Text vip;
    public Image expImg;
    public Text diamonds;
    public Text gold;
    public Text energy;
    public SceneObject suppleBtn;
    public SceneObject actBtn;
    public SceneObject activityRedTip;
    public SceneObject taskRedTip;

    private (int Chapter, int Won) shownMap = (-1, 0);
    private double restsUntil;

    private static DelegateMgr Events => DelegateMgr.Instance;

    public void OnClickChapterBtn() => UIMgr.Instance.Open<ChapterSelectUI>();

    public void OnClickActivityBtn() => UIMgr.Instance.Open<ActivityListUI>();

    public void OnClickTaskBtn() => UIMgr.Instance.Open<TaskUI>();

    public void OnClickSupplyBtn() => ShopListUI.Open(ShopListUI.ParcelsPage);

    public void OnClickMoreDiamonds() => ShopListUI.Open(ShopListUI.DiamondsPage);

    public void OnClickMoreGold() => PurchaseCurrencyUI.Open(EnergyConfig.Gold);

    public void OnClickMoreEnergy() => PurchaseCurrencyUI.Open(EnergyConfig.Energy);

    /// <summary>To the next place. Who has won them all chooses one.</summary>
    public void OnClickNextBtn()
    {
        if (Time.RealNow < restsUntil) return;

        if (CombatMgr.Instance.IsStoryWon) OnClickChapterBtn();
        else ReadyFightUI.Open(CombatMgr.Instance.CurrentMapIndex);
    }

    protected override void OnActive()
    {
        Listen(Events.ChangeCharpterListener, UpdateMapView);
        Listen(Events.LoginFinishListener, UpdateView);
        Listen(Events.heroAttributesChange, UpdateText);
        Listen(Events.redTipRefresh, UpdateRedTip);
        Listen(Events.taskRedTip, UpdateTaskRedTip);
        Listen(Events.hightMapIndexChange, HideSupplyBtn);
        Listen(Events.onTalkUIShow, isShown => restsUntil = isShown ? 0 : Time.RealNow + GameTalkUI.RestSeconds);
        GuideMgr.Instance.SetHome(SceneObject);
        UpdateView();
    }

    protected override void OnStart()
    {
        ServerDataMgr.Instance.RpgAuthenticationItem(ServerDataMgr.StoryReward);
        ShowTalkView();
    }

    /// <summary>Begins the talk about the last fight, if there is one.</summary>
    private static void ShowTalkView()
    {
        var talks = CombatMgr.Instance.mainSceneTalkList;
        if (CombatMgr.Instance.IsWin && talks.Count > 0) UIMgr.Instance.Open<GameTalkUI>().SetTalkList(talks, isEnd: false);
        talks.Clear();
    }

    private void UpdateView()
    {
        UpdateMapView();
        UpdateText();
        HideSupplyBtn();
    }

    private void UpdateMapView()
    {
        var map = (Chapter: CombatMgr.Instance.CurrentChapterIndex, Won: CombatMgr.Instance.ServerMapIndex);
        if (DungeonConfig.Instance.GetChapterInfoByIndex(map.Chapter) is not { } chapter) return;

        var isOver = CombatMgr.Instance.IsStoryWon;
        chapterTitle.text = isOver && map.Chapter == 0 ? QuillBoxFacade.I18N.GetText("SetUpSceneUI_End") : chapter.Title;
        nextNight.text = QuillBoxFacade.I18N.GetText(isOver ? "SetUpSceneUI_Again" : "SetUpSceneUI_Next");
        if (map == shownMap) return;

        shownMap = map;
        chapterRoot.DestroyChildren();
        Resources.Load<ObjectTemplate>(ChapterPath + chapter.chapterPrefab)?.Copy(chapterRoot);
    }

    private void UpdateText()
    {
        var hero = Current.Hero;
        (diamonds.text, gold.text, energy.text) = ($"{hero.diamond}", $"{hero.coin}", $"{hero.energe}");
        heroName.text = hero.name;
        level.text = HeroData.LevelText(hero.level);
        fightPower.text = $"{hero.fightPower}";
        vip.text = hero.vip > 0 ? $"VIP {hero.vip}" : "";
        expImg.fillAmount = HeroData.ShareOfLevel(hero.level, hero.exp);
    }

    private void HideSupplyBtn()
    {
        var isOffered = CombatMgr.Instance.HightMapIndex >= OffersFrom;
        suppleBtn.SetActive(isOffered);
        actBtn.SetActive(isOffered);
    }

    private void UpdateTaskRedTip(int type, bool isShow)
    {
        if (type == TaskRedTipMgr.Home) taskRedTip.SetActive(isShow);
    }

    private void UpdateRedTip(RedTipType type, bool isOn)
    {
        if (type == RedTipType.Activity) activityRedTip.SetActive(isOn);
    }
}
