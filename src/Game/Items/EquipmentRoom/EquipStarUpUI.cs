namespace KeepTheLamp;

/// <summary>The screen in which chips are put into a piece until it gets its next star.</summary>
public sealed class EquipStarUpUI : BaseUI
{
    private const int NoChipsTip = 6, ChooseChipsTip = 7;
    private const float FeedSeconds = 2.5f, FullBarSeconds = 1.5f, StarSeconds = 1.5f;

    public Text titleName;
    public EquipView nowView, nextView;
    public AttributeList attributeList;
    public Text progressText;
    public Image progressPreView, progressCur;
    public SceneObject starBtn;
    public EquipUIStarUpListView listView;
    public Sparkle feedEffect, starEffect;

    /// <summary>Stops fingers and keys during the animation.</summary>
    public SceneObject maskObj;

    /// <summary>The chips that are still to be sent: the server takes one kind at a time.</summary>
    private readonly Queue<Pb.BagItem> toSend = [];

    /// <summary>The piece as it was when the screen was last updated.</summary>
    private BagEquipBase piece;
    private bool hasNewStar;

    public void SetItemData(int id, BagItemType bagItemType)
    {
        piece = BagMgr.Instance.GetPiece(id, bagItemType)!;
        toSend.Clear();
        maskObj.SetActive(false);
        titleName.text = StoryItem.Of(id, bagItemType).Name;
        attributeList.SetShowUpgrade(!piece.IsMaxStar);
        attributeList.SetId(id, bagItemType, AttributeOpenType.Bag);
        nowView.SetItemId(id, bagItemType, showBagCount: false);
        nextView.SetItemId(id, bagItemType, showBagCount: false);
        nextView.SetStarView(piece.IsMaxStar ? piece.star : piece.star + 1);
        starBtn.SetActive(!piece.IsMaxStar);
        progressCur.KillTweens();
        progressCur.fillAmount = ShareOf(piece.starExp);
        listView.Changed = ShowPreview;
        listView.SetData(piece);

        // The yearly pass has made the star cheaper, so there may be enough chips in the piece already.
        if (!piece.IsMaxStar && piece.starExp >= piece.NextStarCost)
            ServerDataMgr.Instance.RpgAddStarEquipReq(id, bagItemType, piece.ChipId, ServerDataMgr.OnlyPromote);
    }

    public void OnClickStar()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (listView.UseCount == 0)
        {
            TipsMgr.Instance.OpenTips(TipsConfig.Instance.GetTipsInfoById(listView.HasFitting ? ChooseChipsTip : NoChipsTip)!.tips);
            return;
        }
        toSend.Clear();
        listView.Chosen.ForEach(toSend.Enqueue);
        SendNext();
    }

    /// <summary>Ends the animation. Called by a tap on the mask.</summary>
    public void EndCelebration()
    {
        StopRoutines();
        feedEffect.Stop();
        starEffect.Stop();
        if (hasNewStar) UIMgr.Instance.Open<EquipStarUpSuccessUI>().SetItemData(piece.id, piece.Kind);
        SetItemData(piece.id, piece.Kind);
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.starUpData, OnStarUpRet);
    }

    private float ShareOf(int chips) => piece.IsMaxStar ? 1 : Math.Min(1, chips / (float)piece.NextStarCost);

    private void ShowPreview()
    {
        var afterExp = piece.IsMaxStar ? piece.NextStarCost : piece.starExp + listView.UseCount;
        progressText.text = Invariant($"{afterExp}/{piece.NextStarCost}");
        progressPreView.fillAmount = ShareOf(afterExp);
    }

    private void SendNext()
    {
        var chips = toSend.Dequeue();
        ServerDataMgr.Instance.RpgAddStarEquipReq(piece.id, piece.Kind, chips.Id, chips.Count);
    }

    private void OnStarUpRet(int oldStar, Pb.RpgAddStarEquipResponse answer)
    {
        if (toSend.Count > 0) SendNext();
        else StartRoutine(Celebrate(answer.BagEquip.Star > oldStar));
    }

    private IEnumerator<Wait> Celebrate(bool isStarUp)
    {
        hasNewStar = isStarUp;
        maskObj.SetActive(true);
        ButtonEvents.Play(SoundManger.FX.StartUP);
        feedEffect.Play(FeedSeconds);
        yield return Wait.Seconds(FeedSeconds);

        var seconds = Math.Max(0, progressPreView.fillAmount - progressCur.fillAmount) * FullBarSeconds;
        progressCur.TweenFill(progressPreView.fillAmount, seconds).Ease(Ease.Linear);
        yield return Wait.Seconds(seconds);

        if (isStarUp)
        {
            ButtonEvents.Play(SoundManger.FX.LvUp);
            starEffect.Play(StarSeconds);
            yield return Wait.Seconds(StarSeconds);
        }
        EndCelebration();
    }
}
