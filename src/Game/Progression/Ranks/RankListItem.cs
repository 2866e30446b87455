namespace KeepTheLamp;

/// <summary>One player on a page of the rankings. A tap shows him.</summary>
public sealed class RankListItem : Component
{
    public Button clickBtn;
    public RankPlace place;
    public SceneObject bgImg;

    /// <summary>Marks the player's own line.</summary>
    public SceneObject selectImg;

    public Text nameTxt;
    public Text roundTxt;
    public Text paramTxt;
    public SceneObject bar;
    public Image fill;

    private string uuid = "";

    /// <param name="best">The value of the first on the page.</param>
    public void SetInfo(int rankType, RankDataInfo info, int best)
    {
        uuid = info.uuid;
        clickBtn.interactable = !info.IsMe;
        bgImg.SetActive(!info.IsMe && info.rank % 2 == 0);
        selectImg.SetActive(info.IsMe);
        place.Show((int)info.rank);
        (nameTxt.text, roundTxt.text, paramTxt.text) = (info.name, $"{info.RoundOn(rankType)}", info.ValueOn(rankType));
        nameTxt.color = roundTxt.color = paramTxt.color = info.IsMe ? Palette.Life : Palette.Text;
        bar.SetActive(rankType != RankDataInfo.FarthestPage);
        fill.fillAmount = (float)info.param / Math.Max(1, best);
    }

    public void OnClickItem()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (uuid != "") ServerDataMgr.Instance.OnSinglePlayerInfoRequest(uuid);
    }
}
