using static KeepTheLamp.SkillBuyType;

namespace KeepTheLamp;

/// <summary>
/// The screen with the player's skills: a page for those that are taught and one for those that are earned, with the price of the next
/// level.
/// </summary>
public sealed class SkillUI : BaseUI
{
    /// <summary>The tabs of the pages.</summary>
    public Toggle[] tags = [];
    public SceneObject[] scrollls = [], contents = [];
    public ObjectTemplate itemPrefab;

    /// <summary>The row for earned skills, which is taller, since there are few of them.</summary>
    public ObjectTemplate earnedItemPrefab;

    public SceneObject detailPanel, oldMan, lockIcon, NextDescObj, payPanel;
    public Text nameTxt, lvTxt, descTxt, nextLvDescTxt, unlockConditionTxt, costNumTxt;
    public Image skillIcon, progressBar, costIcon;
    public Toggle diamondPayBtn, cupPayBtn;
    public Button payBtn;
    public Text payTxt;

    /// <summary>The pictures of a diamond and a coin.</summary>
    public Picture[] costItemSprite = [];

    private readonly List<(SkillState Skill, SkillListItem Row)> rows = [];
    private SkillState selected;
    private short curPayType = MoneyType.Coins;

    private int Price => NewSkillConfig.Instance.GetUpgradeCostByID(selected.Info.ID, selected.Level + 1, curPayType);

    public void SwitchPage(int pageIndex)
    {
        tags[pageIndex].SetSilently(true);
        foreach (var (index, page) in scrollls.Index()) page.SetActive(index == pageIndex);
        var shown = rows.FindAll(row => PageOf(row.Skill) == pageIndex);
        if (shown.Count > 0) OnClickItem(shown[0].Skill);
        else SelectNothing();
    }

    public void OnClickItem(SkillState skill)
    {
        selected = skill;
        RefreshUI();
    }

    public void OnClickPayType(short type)
    {
        curPayType = type;
        RefreshDetail();
    }

    public void OnClickPay()
    {
        var isNew = selected.Level == 0;
        var (learn, raise) = curPayType == MoneyType.Diamonds ? (LearnForDiamonds, RaiseForDiamonds) : (LearnForCoins, RaiseForCoins);
        // To raise a skill, the server wants its present level.
        ServerDataMgr.Instance.OnSkillUpgradeRequest(
            [selected.Info.ID], Math.Max(1, selected.Level), isNew ? learn : raise, Price, showLoading: true);
        ButtonEvents.Play(isNew ? SoundManger.FX.Award : SoundManger.FX.SkillUp);
    }

    protected override void AddUIEvent()
    {
        foreach (var (index, tab) in tags.Index()) WhenChosen(tab, () => SwitchPage(index));
        WhenChosen(diamondPayBtn, () => OnClickPayType(MoneyType.Diamonds));
        WhenChosen(cupPayBtn, () => OnClickPayType(MoneyType.Coins));
    }

    protected override void OnActive()
    {
        base.OnActive();
        CreateItems();
        SwitchPage(0);
        Listen(DelegateMgr.Instance.onSkillDataUpdate, OnUpgradeDataRet);
    }

    private static int PageOf(SkillState skill) => skill.IsTaught ? 0 : 1;

    private static void WhenChosen(Toggle tab, Action action) => tab.Changed = isOn =>
    {
        if (!isOn) return;
        action();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    };

    private void CreateItems()
    {
        rows.ForEach(old => old.Row.SceneObject.Destroy());
        rows.Clear();
        var skills = NewSkillConfig.Instance.AllSkill.Select(info => new SkillState(info)).ToLookup(skill => skill.IsHidden);
        // The hidden ones come last.
        foreach (var skill in skills[false].Concat(skills[true].Reverse()))
        {
            var row = (skill.IsTaught ? itemPrefab : earnedItemPrefab).Copy(contents[PageOf(skill)]).GetComponent<SkillListItem>()!;
            row.SceneObject.Name = skill.Info.ID;
            AddBtnEvent(row.clickBtn, () => OnClickItem(skill));
            rows.Add((skill, row));
        }
    }

    private void OnUpgradeDataRet()
    {
        if (selected == default) return;

        RefreshUI();
        skillIcon.Transform.KillTweens();
        skillIcon.Transform.LocalScale = new Vector2(1.4f);
        skillIcon.Transform.TweenScale(1, seconds: 0.35f).Ease(Ease.OutBack).Unscaled();
    }

    private void SelectNothing()
    {
        selected = default;
        oldMan.SetActive(false);
        detailPanel.SetActive(false);
    }

    private void RefreshUI()
    {
        foreach (var (skill, row) in rows) row.Show(skill, skill == selected);
        oldMan.SetActive(selected.IsHidden);
        detailPanel.SetActive(!selected.IsHidden);
        if (!selected.IsHidden) RefreshDetail();
    }

    private void RefreshDetail()
    {
        var level = selected.Level;
        skillIcon.picture = selected.Picture;
        (nameTxt.text, lvTxt.text, descTxt.text) = (selected.Name, $"{level}/{selected.Cap}", selected.Describe(level));
        progressBar.fillAmount = (float)level / selected.Info.maxLv;
        lockIcon.SetActive(level == 0 && !selected.HasNextLevel);
        NextDescObj.SetActive(level > 0 && selected.HasNextLevel);
        nextLvDescTxt.text = selected.Describe(level + 1);
        unlockConditionTxt.text = selected.HasNextLevel && !selected.IsForSale ? selected.WaitText : "";
        payPanel.SetActive(selected.IsForSale);
        if (selected.IsForSale) ShowPrice();
    }

    private void ShowPrice()
    {
        var account = Current.Account;
        payBtn.interactable = (curPayType == MoneyType.Diamonds ? account.diamond : account.coins) >= Price;
        payTxt.text = QuillBoxFacade.I18N.GetText(selected.Level == 0 ? "SkillUI_Learn" : "SkillUI_Practise");
        costIcon.picture = costItemSprite[curPayType == MoneyType.Diamonds ? 0 : 1];
        costNumTxt.text = payBtn.interactable ? $"{Price}" : $"<color=red>{Price}</color>";
    }
}
