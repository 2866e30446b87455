namespace KeepTheLamp;

/// <summary>At home after a defeat: three ways to get stronger.</summary>
public sealed class FightLostUI : BaseUI
{
    public void GoBagControl()
    {
        Close();
        EquipControlUI.OpenOrTell();
    }

    public void GoShop()
    {
        Close();
        UIMgr.Instance.Open<ActivityListUI>().SwitchPage(ActivityListUI.DailyPage);
    }
}
