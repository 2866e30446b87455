namespace KeepTheLamp;

/// <summary>
/// The display over a fight of the story mode: weapons, items, the clock of some places, and the button that leads on after a victory.
/// </summary>
public sealed class GameSceneUI : Component
{
    private const int LastSeconds = 10;

    public GameSceneLogic logic;
    public Text placeName;

    /// <summary>The buttons of the weapons. The first is for bare hands.</summary>
    public WeaponView[] weaponViews = [];
    public SceneItemView[] sceneItemViews = [];
    public SceneObject clock;
    public Text countDown;
    public Button goWinBtn;
    public SceneObject taskRoot;

    private static CombatMgr Fight => CombatMgr.Instance;

    private static HeroMgr Hero => HeroMgr.Instance;

    public void OnClickObtainItem() => UIMgr.Instance.Open<ObtainItemUI>();

    public void OnClickGoWin()
    {
        goWinBtn.SceneObject.SetActive(false);
        UIMgr.Instance.Open<CombatWinUI>();
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.changeWeapon, UpdateWeaponView);
        Listen(DelegateMgr.Instance.useWeapon, UseWeapon);
        Listen(DelegateMgr.Instance.upHeroAtrributesNotify, UpdateWeaponMask);
        Listen(DelegateMgr.Instance.userItem, UseItem);
        Listen(DelegateMgr.Instance.combatWin, UpdateWinView);
    }

    protected override void OnStart()
    {
        int[] weapons = [HeroMgr.BareHands, .. Hero.GetWeaponList().Keys];
        foreach (var (view, id) in weaponViews.Zip(weapons)) view.Id = id;
        foreach (var (view, id) in sceneItemViews.Zip(Hero.GetItemList().Keys)) view.Id = id;
        if (weapons is [_, var first, ..]) Hero.WeaponId = first;
        UpdateWeaponView();

        var place = Fight.GetCurrentCheckPointInfo()!;
        placeName.text = place.name;
        clock.SetActive(Fight.PassType == CombatPassType.CountDown);
        if (clock.IsActiveSelf) StartRoutine(CountDown(place.pass_3));
    }

    private IEnumerator<Wait> CountDown(int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            countDown.text = seconds.ToString();
            if (seconds <= LastSeconds) HudMotion.Pop(countDown.Transform);
            yield return Wait.Seconds(1);
        }
        countDown.text = "0";
        Fight.CombatFinish(isWin: true, canRevive: true);
    }

    private void UpdateWeaponView()
    {
        foreach (var view in weaponViews)
        {
            view.SetSelect(view.Id == Hero.WeaponId);
            view.UpdateMask();
        }
    }

    private void UseWeapon(BagWeapon weapon) => UpdateWeaponView();

    private void UpdateWeaponMask(int _) => UpdateWeaponView();

    /// <summary>When an item is used, all items pause for a moment.</summary>
    private void UseItem(int id)
    {
        foreach (var view in sceneItemViews) view.UpdateMask(ItemConfig.Instance.GetItemInfoById(id)!.CD);
    }

    private void UpdateWinView()
    {
        taskRoot.SetActive(false);
        UIMgr.Instance.Open<JiesuanUI>();

        // If the goal was to kill zombies, the player can still open the boxes. Else the result follows by itself.
        if (Fight.PassType is CombatPassType.KillAll or CombatPassType.KillBoss) StartRoutine(OfferWayOn());
    }

    private IEnumerator<Wait> OfferWayOn()
    {
        while (logic.HasMoreToSay || UIMgr.Instance.GetOpen<JiesuanUI>() != null) yield return Wait.NextFrame;
        yield return Wait.RealSeconds(GameTalkUI.RestSeconds);

        goWinBtn.SceneObject.SetActive(true);
        HudMotion.Pop(goWinBtn.Transform);
    }
}
