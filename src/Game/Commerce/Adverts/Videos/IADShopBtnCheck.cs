namespace KeepTheLamp;

/// <summary>The mark on the shop button while the shop has coins for a video.</summary>
public sealed class IADShopBtnCheck : Component
{
    private const float SecondsBetweenLooks = 0.5f;

    public SceneObject freeDiamondGo;

    protected override void OnActive()
    {
        Refresh();
        Repeat(SecondsBetweenLooks, SecondsBetweenLooks, Refresh);
    }

    private void Refresh()
    {
        var board = VoManger.instance.blackBoard;
        board.CheckIADVideoRewardStatus();
        freeDiamondGo.SetActive(board.isCanShowGainDiamondVideoReward);
    }
}
