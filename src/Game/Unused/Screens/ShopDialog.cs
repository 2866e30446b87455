namespace KeepTheLamp;

/// <summary>
/// The small shop of the survival game, with tabs for supplies (BuJi), blueprints (TuZhi) and diamonds (ZuanShi). Only scripts open it.
/// </summary>
public sealed class ShopDialog : QBDialogBasic, IShow<bool, string>
{
    public const string TOGGLE_NAME_BU_JI = "buji";
    public const string TOGGLE_NAME_TU_ZHI = "tuzhi";
    public const string TOGGLE_NAME_ZUAN_SHI = "zuanshi";

    public SceneObject panelBuJi;
    public SceneObject panelTuZhi;
    public SceneObject panelZuanShi;
    public QBToggleGroup toggleGroup;
    public Toggle toggleBuJi;

    public override void Initialize() => toggleGroup.AddOnToggleChangeListener(tab => RefreshPanel(tab.SceneObject.Name));

    public void OnShow(bool hasSupplies, string tab)
    {
        toggleGroup.ChangeTab(tab);
        toggleBuJi.SceneObject.SetActive(hasSupplies);
        RefreshPanel(tab);
    }

    public void OnClickOpenOtherGame() => QBDialogManger.Instance.Open<OtherGameDialog>();

    private void RefreshPanel(string tab)
    {
        panelBuJi.SetActive(tab == TOGGLE_NAME_BU_JI);
        panelTuZhi.SetActive(tab == TOGGLE_NAME_TU_ZHI);
        panelZuanShi.SetActive(tab == TOGGLE_NAME_ZUAN_SHI);
    }
}
