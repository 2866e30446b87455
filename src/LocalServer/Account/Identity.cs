using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// The player's name, and whether the real name was given, as the law asks for. The real name is neither checked nor kept.
/// </summary>
internal sealed class Identity : Topic
{
    // Whoever gives a real name counts as grown up, since nobody checks it.
    private const int Grown = 18;

    public string name = "";
    public int renames;
    public int age;

    /// <summary>Whether the present for giving the real name was taken: in the survival game, in the story mode.</summary>
    public bool[] rewards = new bool[2];

    [Answers(GameConst.PlayerNamingRequest)]
    private PlayerNamingResponse Rename(PlayerNamingRequest request)
    {
        var isFirst = request.Oper == ServerDataMgr.FirstName;
        if (isFirst && name.Length > 0) throw new Refusal(ServerError.AlreadyNamed);
        if (!PlayerNames.IsFit(request.Name) || request.Name == name) throw new Refusal(ServerError.BadName);
        if (Rivals.All.Any(rival => rival.Name == request.Name)) throw new Refusal(ServerError.NameTaken);

        var price = isFirst ? 0 : RandomNameConfig.Instance.GetChangeNameCost(renames);
        The<Purse>().Pay(MoneyKind.Diamonds, price);
        name = request.Name;
        if (!isFirst) renames++;
        return new PlayerNamingResponse
        {
            Name = name,
            Money = new MoneyItemInfo { MoneyType = (int)MoneyKind.Diamonds, Value = (uint)price },
            ChangeNameTime = renames,
        };
    }

    [Answers(GameConst.RpgChangeNameRequest)]
    private RpgChangeNameResponse RenameByOlderMessage(RpgChangeNameRequest request)
    {
        Rename(new PlayerNamingRequest { Oper = name == "" ? ServerDataMgr.FirstName : ServerDataMgr.AnotherName, Name = request.Name });
        return new RpgChangeNameResponse { Name = name, Times = renames };
    }

    [Answers(GameConst.RpgAuthenticationRequest)]
    private AuthenticationResponse Identify(AuthenticationRequest request)
    {
        if (request.Name.Length == 0 || request.Id.Length == 0) throw new Refusal(ServerError.IdentityMissing);

        age = Grown;
        return new AuthenticationResponse { Age = age };
    }

    [Answers(GameConst.RpgAuthenticationItem)]
    private RpgAuthenticationItemResponse Thank(RpgAuthenticationItem request)
    {
        if (age == 0) throw new Refusal(ServerError.IdentityMissing);
        if (request.Index is not (0 or 1) || rewards[request.Index]) throw new Refusal(ServerError.NothingToCollect);

        // While the table has no present, it isn't marked as taken. The game goes on asking for it.
        if (OtherConfig.Instance.GetThanksForIdentity(request.Index) is { } award)
        {
            rewards[request.Index] = true;
            if (request.Index == ServerDataMgr.StoryReward)
                foreach (var one in award.value) The<StoryBag>().Add(int.Parse(one.id), one.count);
        }
        return new RpgAuthenticationItemResponse { Index = request.Index };
    }
}
