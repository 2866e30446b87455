namespace KeepTheLamp;

/// <summary>The buttons at home that lead to the bag, the hero and the equipment room, and their red dots.</summary>
public sealed class HomeGearButtons : Component
{
    /// <summary>Red dots are shown from so many won places on.</summary>
    private const int DotsFrom = 4;

    public SceneObject bagRedTip;
    public SceneObject heroInfoRedTip;
    public SceneObject equipRedTip;

    private bool canStrengthen;
    private bool canAddStar;

    public void OnClickBag() => UIMgr.Instance.Open<BagUI>();

    public void OnClickHero() => UIMgr.Instance.Open<HeroInfoUI>().SetShowGoBtn(false);

    public void OnClickEquipment() => EquipControlUI.OpenOrTell();

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.redTipRefresh, UpdateRedTip);
        Listen(DelegateMgr.Instance.LoginFinishListener, AskForDots);
        AskForDots();
    }

    private static void AskForDots() => BagMgr.Instance.RefreshRedTips(EquipType.None);

    private void UpdateRedTip(RedTipType type, bool isOn)
    {
        isOn &= CombatMgr.Instance.HightMapIndex >= DotsFrom;
        switch (type)
        {
            case RedTipType.Bag: bagRedTip.SetActive(isOn); break;
            case RedTipType.HeroInfo: heroInfoRedTip.SetActive(isOn); break;
            case RedTipType.StrengHome: canStrengthen = isOn; break;
            case RedTipType.StarUpHome: canAddStar = isOn; break;
        }
        equipRedTip.SetActive(canStrengthen || canAddStar);
    }
}
