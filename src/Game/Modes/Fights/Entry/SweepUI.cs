using Pb;

namespace KeepTheLamp;

/// <summary>The result of a sweep, with a button for the next one.</summary>
public sealed class SweepUI : BaseUI
{
    public Text exp;
    public Text gold;
    public RewardCells rewards;
    public Button sweepBtn;

    protected override void OnCreate()
    {
        base.OnCreate();
        ButtonEvents.Bind(sweepBtn, ServerDataMgr.Instance.MoppingUpDungeonReq, SoundManger.FX.GUI_Click);
    }

    protected override void OnActive()
    {
        base.OnActive();
        Listen(DelegateMgr.Instance.sweepSuccess, UpdateView);
    }

    private void UpdateView(MoppingUpDungeonResponse answer)
    {
        var place = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
        (exp.text, gold.text) = ($"+{place.SweepExp}", $"+{place.gold}");
        rewards.Clear();
        foreach (var same in answer.ItemList.GroupBy(item => item.Id)) rewards.AddItem(same.Key, same.Sum(item => item.Count));
        rewards.PopIn(delay: 0.1f);
    }
}
