/*
 * Asks the server for the ranking at each showing and fills the list when the answer comes. OnShow
 * first resets the texts and rows, so nothing of an earlier answer remains while the loading icon
 * turns. The request is held in a field, which lets OnInactive dispose of it when the dialog goes
 * away.
 */
using Pb;

namespace KeepTheLamp;

/// <summary>The list of the longest runs on this machine.</summary>
public sealed class LeaderboardDialog : QBDialogBasic
{
    public SceneObject loadingIcon;
    public SceneObject listRoot;
    public ObjectTemplate CellRenderTemplate;
    public Text selfRankTF;
    public Text selfNameTF;
    public Text selfTimeTF;

    private GameHttpRequestProxy? openRequest;

    public override void OnShow()
    {
        (selfRankTF.text, selfNameTF.text, selfTimeTF.text) = ("---", "", "");
        listRoot.DestroyChildren();
        loadingIcon.SetActive(true);

        // Showing the dialog again replaces a request that is still held, so there is one at most.
        openRequest?.Dispose();
        openRequest = new GameHttpRequestProxy();
        var request = new RankRequest { Platform = GlobalConfig.DEVICE_PLATFORM, Uuid = Current.Account.playerID };
        openRequest.SendRequest(GameConst.RankRequest, request, RankResponse.Parser, OnReceiveRankInfo, OnFailure);
    }

    protected override void OnInactive()
    {
        openRequest?.Dispose();
        openRequest = null;
    }

    private void OnFailure()
    {
        // The list stays empty and the rank stays "---"; the failure is only logged.
        loadingIcon.SetActive(false);
        Log.Info("[NETWORK] On gain rank info in error");
    }

    private void OnReceiveRankInfo(RankResponse answer)
    {
        loadingIcon.SetActive(false);
        if (answer.My is { } mine)
            (selfRankTF.text, selfNameTF.text, selfTimeTF.text) = ($"{mine.Index}", mine.Name, LeaderboardCellRender.TimeText(mine.Time));
        else selfNameTF.text = QuillBoxFacade.I18N.GetText("LeaderboardDialog_NotListed");

        // The rows are numbered by this order, from 1, while the player's own rank is the server's
        // number. The first entry has the longest time, against which each bar is measured; it is
        // read only inside the loop, so an empty list does no harm.
        var entries = answer.List.OrderByDescending(entry => entry.Time).ToList();
        foreach (var (index, entry) in entries.Index())
            CellRenderTemplate.Copy<LeaderboardCellRender>(listRoot)
                .Refresh(new RankVo { name = entry.Name, time = entry.Time }, index + 1, entries[0].Time);
    }
}
