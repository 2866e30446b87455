/*
 * Builds one tab per kind of ranking with a sign for each of its pages, and sends each choice of a
 * page through OnClickPage. That method marks the sign, lets RankList show or request the page,
 * and fills in the player's own line. When an answer arrives, OnRankDataRet runs the same path
 * again, this time with the data in RankDataMgr.
 */
namespace KeepTheLamp;

/// <summary>The rankings: their pages under tabs that unfold, the list of one page, and the player's own line below it.</summary>
public sealed class RankListUI : BaseUI
{
    public SceneObject pageContent;
    public ObjectTemplate pageSignTemplate;
    public Text paramTxt;
    public RankList rankList;

    /// <summary>Place, name, round and value.</summary>
    public Text[] myInfoTexts = [];

    private readonly Dictionary<int, SubSignItem> pageSigns = [];
    private int curPageID;

    protected override void OnStart()
    {
        foreach (var tab in RankConfig.Instance.GetRankTypeList())
        {
            // The pattern needs at least one page, so a tab without pages isn't created.
            if (RankConfig.Instance.GetSubRankByListType(tab.ID) is [_, ..] pages) CreateRankPageSign(tab, pages);
        }
        if (pageSigns.Count > 0) OnClickPage(pageSigns.Keys.First());
    }

    protected override void OnActive()
    {
        base.OnActive();
        // Must come before OnClickPage, or the old page would be found and shown instead of
        // requested anew.
        RankDataMgr.Instance.ClearRankData();
        Listen(DelegateMgr.Instance.updateRankList, OnRankDataRet);
        // While curPageID is 0 no page has been chosen yet; OnStart picks the first.
        if (curPageID != 0) OnClickPage(curPageID);
    }

    private void CreateRankPageSign(RankListInfo tab, SubRankInfo[] pages)
    {
        var sign = pageSignTemplate.Copy<SignListItem>(pageContent);
        sign.SceneObject.Name = tab.title;
        sign.SetTitle(LanguageConfig.Instance.GetUIStr(tab.title));
        foreach (var page in pages)
        {
            // The signs of all tabs share this dictionary, so page IDs must be unique across tabs;
            // a sign replaced here would no longer be marked or unmarked.
            var subSign = pageSigns[page.ID] = sign.CreateSubSign();
            subSign.SceneObject.Name = page.pageName;
            subSign.SetTitle(LanguageConfig.Instance.GetUIStr(page.pageName));
            subSign.SetClickAction(() => OnClickPage(page.ID));
        }
        sign.OnOpen();
    }

    private void OnClickPage(int pageID)
    {
        curPageID = pageID;
        foreach (var (page, sign) in pageSigns) sign.SetSelect(page == pageID);
        paramTxt.text = LanguageConfig.Instance.GetUIStr(RankConfig.Instance.GetSubRankInfoByID(pageID)!.paramTitle);
        rankList.SwitchPage(pageID);
        SetMyInfo();
    }

    private void OnRankDataRet(int type)
    {
        // If the player has moved from page 1 to page 4 before the answer for 1 comes, that answer
        // only stays stored until he returns.
        if (type == curPageID) OnClickPage(type);
    }

    private void SetMyInfo()
    {
        var texts = LanguageConfig.Instance;
        // No line yet and rank 0 both lead to the placeholders. The order must match the labels in
        // myInfoTexts.
        string[] line = RankDataMgr.Instance.GetMyRankDataByType(curPageID) is { rank: > 0 } mine
            ? [$"{mine.rank}", mine.name, $"{mine.RoundOn(curPageID)}", mine.ValueOn(curPageID)]
            : [texts.GetUIStr("RankUI06"), Current.Hero.playerName, "--", "--"];
        foreach (var (label, text) in myInfoTexts.Zip(line)) label.text = text;
    }
}
