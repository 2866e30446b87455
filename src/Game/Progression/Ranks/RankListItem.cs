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

    private string uuid = "";

    public void SetInfo(int rankType, RankDataInfo info)
    {
        uuid = info.uuid;
        clickBtn.interactable = !info.IsMe;
        bgImg.SetActive(!info.IsMe && info.rank % 2 == 0);
        selectImg.SetActive(info.IsMe);
        place.Show((int)info.rank);
        (nameTxt.text, roundTxt.text, paramTxt.text) = (info.name, $"{info.RoundOn(rankType)}", info.ValueOn(rankType));
        nameTxt.color = roundTxt.color = paramTxt.color = info.IsMe ? Palette.Life : Palette.Text;
    }

    public void OnClickItem()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (uuid != "") ServerDataMgr.Instance.OnSinglePlayerInfoRequest(uuid);
    }
}
