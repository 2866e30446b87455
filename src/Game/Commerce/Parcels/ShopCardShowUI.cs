using Pb;

namespace KeepTheLamp;

/// <summary>Shows how the parcels are opened, one after the other. Their contents are in the bag already.</summary>
public sealed class ShopCardShowUI : BaseItemTipsUI
{
    private const float RevealSeconds = 2;
    private const float FirstOfManyAfter = 0.6f;
    private const float OnlyOneAfter = 1.2f;

    public Button closeBtn;
    public Button reCardBtn;
    public Text reCardTxt;
    public Text cardItemNumTxt;

    /// <summary>The button that skips the animation.</summary>
    public Button nextBtn;

    /// <summary>The places for a single parcel and for several.</summary>
    public SceneObject itemRoot;
    public SceneObject itemListRoot;
    public SceneObject desk;
    public SceneObject boards;
    public ObjectTemplate itemTemplate;

    private readonly List<ParcelView> itemList = [];

    /// <summary>How many parcels the button opens again: as many as this time.</summary>
    private int Count => itemList.Count == 1 ? 1 : DrawInfo.InARow;

    protected override void OnCreate()
    {
        base.OnCreate();
        AddBtnEvent(closeBtn, Close);
        AddBtnEvent(reCardBtn, DrawAgain);
        AddBtnEvent(nextBtn, Skip);
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.cardSuccess, UpdateView);
        ShowBtn(true);
    }

    private void UpdateView(RpgCardResponse answer)
    {
        List<(int Id, BagItemType Type, int Count)> drawn =
        [
            .. answer.ItemList.Select(item => (item.Id, BagItemType.Item, item.Count)),
            .. answer.ChipList.Select(chip => (chip.Id, BagItemType.Chip, chip.Count)),
            .. answer.WeaponList.Select(weapon => (weapon.Id, BagItemType.Weapon, weapon.Count)),
            .. answer.EquipList.Select(garment => (garment.Id, BagItemType.Equip, garment.Count)),
        ];
        itemRoot.DestroyChildren();
        itemListRoot.DestroyChildren();
        itemList.Clear();
        foreach (var (id, type, count) in drawn)
        {
            itemList.Add(itemTemplate.Copy<ParcelView>(drawn.Count == 1 ? itemRoot : itemListRoot));
            itemList[^1].Wrap(id, type, count);
        }

        desk.SetActive(Count == 1);
        boards.SetActive(Count > 1);
        cardItemNumTxt.text = ShopMgr.SlipsText(Count);
        reCardTxt.text = string.Format(QuillBoxFacade.I18N.GetText("ShopCardShowUI_Again"), QuillBoxFacade.I18N.GetText(Count == 1 ? "ShopCardShowUI_One" : "ShopCardShowUI_Ten"));
        ButtonEvents.Play(SoundManger.FX.OpenBox);
        StopRoutines();
        StartRoutine(WaitConfirm());
    }

    private IEnumerator<Wait> WaitConfirm()
    {
        ShowBtn(false);
        var first = Count == 1 ? OnlyOneAfter : FirstOfManyAfter;
        yield return Wait.RealSeconds(first);
        foreach (var parcel in itemList)
        {
            parcel.Open();
            yield return Wait.RealSeconds((RevealSeconds - first) / itemList.Count);
        }
        ShowBtn(true);
    }

    private void Skip()
    {
        StopRoutines();
        foreach (var parcel in itemList) parcel.ShowOpened();
        ShowBtn(true);
    }

    private void ShowBtn(bool isOver)
    {
        closeBtn.SceneObject.SetActive(isOver);
        reCardBtn.SceneObject.SetActive(isOver);
        nextBtn.SceneObject.SetActive(!isOver);
    }

    private void DrawAgain()
    {
        Close();
        ShopMgr.Instance.Draw(Count);
    }
}
