namespace KeepTheLamp;

/// <summary>
/// The result of a defence night: after a victory the best cannon and the reward, after a defeat a cannon that would help.
/// </summary>
public sealed class DefendFinishUI : BaseUI
{
    public Text titleTxt;
    public SceneObject WinObj;
    public SceneObject LoseObj;

    /// <summary>The parent of everything about the cannon.</summary>
    public SceneObject cannonObj;

    public Text cannonCaption;
    public Image cannonImg;
    public Text cannonName;
    public Text cannonLv;
    public SceneObject awardRow;
    public ObjectTemplate itemIconPrefab;
    public FinishInfoIcon[] finishInfoIcons = [];

    private bool isWin;

    public void SetFinishInfo(bool isWin, DefendStatisticsData data)
    {
        this.isWin = isWin;
        var night = DefendConfig.Instance.GetDFCheckPointInfo(data.CheckPointIndex)!;
        titleTxt.text = QuillBoxFacade.I18N.GetText(isWin ? "DefendFinishUI_Win" : "DefendFinishUI_Lose");
        cannonCaption.text = QuillBoxFacade.I18N.GetText(isWin ? "DefendFinishUI_Mvp" : "DefendFinishUI_Advice");
        WinObj.SetActive(isWin);
        LoseObj.SetActive(!isWin);
        foreach (var line in finishInfoIcons) line.SetInfo(data, isWin);
        SoundManger.instance.PlayFX(isWin ? SoundManger.FX.DFFinish : SoundManger.FX.GUI_PlayerLose);

        if (isWin)
        {
            ShowCannon(data.MVPWeapon?.config, data.MVPWeapon?.Level);
            ShowAward(night);
            return;
        }
        var advice = night.gain.FirstOrDefault();
        ShowCannon(DefendConfig.Instance.GetAmmunitionInfoByID(advice?.weapon ?? ""), advice?.level);
    }

    /// <summary>Closes the screen. After a victory the hero stays in the scene, to search the bodies outside.</summary>
    public void OnClickCloseBtn()
    {
        Close();
        if (!isWin) DFGameMgr.Instance.ExitDFGame();
    }

    private void ShowCannon(AmmunitionInfo? cannon, int? level)
    {
        cannonObj.SetActive(cannon != null);
        if (cannon == null) return;

        cannonImg.picture = ItemArt.At("Img/Cannon/" + cannon.ID);
        (cannonName.text, cannonLv.text) = (cannon.name, $"Lv.{level}");
    }

    private void ShowAward(DFCheckPointInfo night)
    {
        foreach (var old in awardRow.Children.ToList()) old.Destroy();
        foreach (var item in night.award) AddIcon().DisplayAsInventoryIcon(item.metaID, item.num, item.reformLv);
        foreach (var money in night.money) AddIcon().DisplayAsMoneyIcon(money.type, money.count);
    }

    // The icons appear one after the other.
    private ItemIcon AddIcon()
    {
        var icon = itemIconPrefab.Copy(awardRow);
        icon.Transform.LocalScale = Vector2.Zero;
        icon.Transform.TweenScale(1, seconds: 0.25f).Ease(Ease.OutBack).Delay(0.12f * awardRow.Children.Count).Unscaled();
        return icon.GetComponent<ItemIcon>()!;
    }
}
