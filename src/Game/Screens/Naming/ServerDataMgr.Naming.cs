using Pb;

namespace KeepTheLamp;

// What the game asks its server about the player's name.
public sealed partial class ServerDataMgr
{
    public const int FirstName = 1;
    public const int AnotherName = 2;

    public void OnPlayerNamingRequest(string name, int oper, int cost) => Ask(
        GameConst.PlayerNamingRequest,
        new PlayerNamingRequest
        {
            Oper = oper,
            Name = name,
            Money = new MoneyItemInfo { MoneyType = MoneyType.Diamonds, Value = (uint)cost },
        },
        PlayerNamingResponse.Parser, OnPlayerNamingResponse);

    /// <summary>An older request for changing the name. No screen uses it.</summary>
    public void OnRpgChangeNameRequest(string name) => Ask(
        GameConst.RpgChangeNameRequest, new RpgChangeNameRequest { Name = name }, RpgChangeNameResponse.Parser, answer =>
        {
            var hero = Current.Hero;
            (hero.playerName, hero.changeNameTimes) = (answer.Name, answer.Times);
        });

    private void OnPlayerNamingResponse(PlayerNamingResponse answer)
    {
        var (hero, account) = (Current.Hero, Current.Account);
        // The rankings follow, unless he has chosen another name for them.
        if (account.playerNickName == hero.playerName) account.playerNickName = answer.Name;
        (hero.playerName, hero.changeNameTimes) = (answer.Name, answer.ChangeNameTime);
        if (answer.Money is { } paid) account.SubDiamond((int)paid.Value);
        DelegateMgr.Instance.onNameChange.Send();
        OnUploadPlayerDataRequest();
    }
}
