namespace KeepTheLamp;

/// <summary>The shop of the story mode, with four pages.</summary>
public sealed class ShopListUI : BaseUI
{
    public const int ParcelsPage = 1;
    public const int DiamondsPage = 2;
    public const int ShelfPage = 4;

    public Button closeBtn;
    public ListControlView tabs;

    public static void Open(int page) => UIMgr.Instance.Open<ShopListUI>().SetSwitchId(page);

    public void SetSwitchId(int id)
    {
        if (id is >= ParcelsPage and <= ShelfPage) tabs.ChangeTag(id - 1);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AddBtnEvent(closeBtn, Close);
    }

    protected override void OnActive()
    {
        base.OnActive();
        ShopMgr.Instance.CheckDay();
    }
}
