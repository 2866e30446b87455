using System.Globalization;
using Pb;

namespace KeepTheLamp;

// What the game asks its server about proofs of age and identity, and the presents for them.
public sealed partial class ServerDataMgr
{
    public const int SurvivalReward = 0;
    public const int StoryReward = 1;

    /// <summary>Tells the server the player's legal identity.</summary>
    public void OnAuthenticationRequest(string name, string id) => Ask(
        GameConst.RpgAuthenticationRequest,
        new AuthenticationRequest
        {
            Name = name,
            Id = id,
            Token = SDKDataMgr.Instance.Token,
            UserId = SDKDataMgr.Instance.UserId.ToString(CultureInfo.InvariantCulture),
        },
        AuthenticationResponse.Parser, OnAuthenticationResponse);

    private void OnAuthenticationResponse(AuthenticationResponse answer)
    {
        if (UIMgr.Instance.CheckUIIsOpen("AuthenticationUI")) UIMgr.Instance.CloseUI("AuthenticationUI");
        GameVariable.PlayerAge = answer.Age;
        // The login was waiting for this form.
        if (!LoginFinish) GameLoginLogic.instance.DoLoginLogic();
        else if (GlobalConfig.IsStoryMode) RpgAuthenticationItem(StoryReward);
        else if (SceneMgr.Instance.sceneName != GlobalConfig.SCENE_WELCOME) RpgAuthenticationItem(SurvivalReward);
    }

    /// <summary>Asks for the present for filling in the form, once in each mode. Sends nothing if the player has had it.</summary>
    public void RpgAuthenticationItem(int index)
    {
        if (GameVariable.GetAuthentNameReward[index] || GameVariable.PlayerAge < 1) return;

        Ask(GameConst.RpgAuthenticationItem, new RpgAuthenticationItem { Index = index },
            RpgAuthenticationItemResponse.Parser, OnRpgAuthenticationItemResponse, showLoading: false, ifLost: IfLost.TryQuietly);
    }

    private static void OnRpgAuthenticationItemResponse(RpgAuthenticationItemResponse answer)
    {
        var isForStory = answer.Index == StoryReward;
        if (OtherConfig.Instance.GetThanksForIdentity(answer.Index) is not { } award) return;

        GameVariable.GetAuthentNameReward[isForStory ? StoryReward : SurvivalReward] = true;
        var popup = UIMgr.Instance.Open<GainItemsUI>();
        if (isForStory)
        {
            var items = award.value.Select(row => new BagCombineItem(int.Parse(row.id), (BagItemType)row.type, row.count)).ToList();
            Instance.RefreshBag();
            popup.SetItemList(null, items);
        }
        else
        {
            foreach (var row in award.value) VoManger.instance.AddItemToBag(row.id, row.count);
            // The server gives the present only once, so it is saved at once.
            VoManger.instance.Save();
            popup.SetItemList([.. award.value.Select(row => new MetaCombineInfo { metaID = row.id, num = row.count })]);
        }
        popup.SetTitle(LanguageConfig.Instance.GetUIStr("AuthenticationUI4"));
    }
}
