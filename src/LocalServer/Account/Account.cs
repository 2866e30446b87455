using System.Security.Cryptography;
using Google.Protobuf;
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The account of the only player of this server: login, sessions and saved games.</summary>
internal sealed class Account : Topic
{
    /// <summary>The same on every machine, so that a saved game still belongs to the player after it was copied to another one.</summary>
    internal const string PlayerId = "keeper-of-the-lamp";
    private const string DisplayId = "10000001";
    private const int ChannelUserId = 1;

    public SavedAccount saved = new();
    public long firstLogin;

    private string token = "";
    private bool isLoggedIn;

    /// <summary>Logs the player in at the store. Earlier logins are no longer valid.</summary>
    internal ChannelAccount OpenChannelSession()
    {
        token = Convert.ToHexString(RandomNumberGenerator.GetBytes(16));
        isLoggedIn = false;
        return new ChannelAccount { channel_openid = PlayerId, user_id = ChannelUserId, token = token };
    }

    internal void CheckToken(string shown)
    {
        if (token.Length == 0 || shown != token) throw new Refusal(ServerError.LoginAgain);
    }

    /// <summary>Whether a request comes from the player who has logged in. Its session id is the only proof of that.</summary>
    /// <returns>False for the few requests that anybody may send.</returns>
    internal bool CheckSender(IMessage request)
    {
        if (request.Descriptor.FindFieldByName("uuid") is not { } uuid) return false;
        if (!isLoggedIn || !PlayerId.Equals(uuid.Accessor.GetValue(request))) throw new Refusal(ServerError.LoginAgain);

        The<CheckIns>().CountToday();
        return true;
    }

    [Answers(GameConst.GameLoginRequest)]
    private GameLoginResponse LogIn(GameLoginRequest request)
    {
        var login = Json.Read<ChannelLogin>("Login", request.Data);
        CheckToken(Json.Read<ChannelAccount>("Login data", login.data ?? "").token);
        isLoggedIn = true;
        if (firstLogin == 0) firstLogin = SecondsAt(Clock.UtcNow);

        var days = The<CheckIns>();
        days.CountToday();
        The<Payments>().DeliverWhatIsPaid();
        return new GameLoginResponse
        {
            Uuid = PlayerId,
            Userid = DisplayId,
            Name = The<Rankings>().NameInLives,
            New = saved.hasPlayed ? 0u : 1,
            Cash = (uint)saved.diamonds,
            Coin = (uint)saved.coins,
            Box = (uint)saved.boxes,
            Unlock = { saved.unlocks },
            Bag = { saved.items.Select(item => new Item { Id = item.Key, Num = (uint)item.Value }) },
            SkillList = { saved.skills.Select(skill => new Skill { Id = skill.Key, Level = (uint)skill.Value }) },
            TotalPay = The<Payments>().total,
            SignStatus = (uint)days.count,
            VideoStatus = days.HadVideoToday ? 1u : 0,
            ShareStatus = days.HadShareToday ? 1u : 0,
            BlueprintStatus = days.hadBlueprint ? 1u : 0,
            OnlineData = (uint)FirstLogin,
        };
    }

    /// <summary>
    /// If it seems to be still to come, the clock was ahead then or is behind now, and the earliest day of the calendar comes nearest.
    /// </summary>
    private long FirstLogin =>
        firstLogin <= SecondsAt(Clock.UtcNow) ? firstLogin : SecondsAt(The<Days>().lived.Min.ToDateTime(default));

    private static long SecondsAt(DateTime time) => (long)(time - DateTime.UnixEpoch).TotalSeconds;
}
