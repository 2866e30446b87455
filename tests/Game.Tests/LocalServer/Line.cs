using Google.Protobuf;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

/// <summary>A player's line to the world on this machine: the real client and real frames.</summary>
internal sealed class Line : IDisposable
{
    private HttpClient? client;
    private int number;

    public Line()
    {
        TestTables.SpeakEnglish();
        Restart();
    }

    public LocalWorld World { get; private set; }

    /// <summary>The game and its world end and start again.</summary>
    /// <param name="memories">In place of what the world knew.</param>
    public void Restart(string? memories = null)
    {
        memories ??= World?.Memories() ?? "{}";
        client?.Dispose();
        client = new HttpClient(World = new LocalWorld());
        World.Recall(memories);
    }

    public GameLoginResponse LogIn()
    {
        var login = new ChannelLogin { data = Json.Write(World.OpenChannelSession()) };
        return Ask<GameLoginResponse>(GameConst.GameLoginRequest, new GameLoginRequest { Data = Json.Write(login) });
    }

    /// <summary>Fills in who asks, as the game does.</summary>
    public T Ask<T>(short command, IMessage request) where T : IMessage<T>, new() => (T)Ask(command, request);

    /// <summary>What is wrong with a request that says nothing but who asks.</summary>
    public ServerError ErrorOf(short command)
    {
        var answer = Ask(command, Command.All()[command].Read([]));
        return (ServerError)(answer.Descriptor.FindFieldByName("errorCode")?.Accessor.GetValue(answer) ?? 0);
    }

    private IMessage Ask(short command, IMessage request)
    {
        request.Descriptor.FindFieldByName("uuid")?.Accessor.SetValue(request, "keeper-of-the-lamp");
        var answer = Post(new GameRequestFrame(command, request.ToByteArray(), Uid: ++number).ToBytes());
        Assert.That(answer.ErrorCode, Is.Zero, $"the frame of {command} tells of a failure");
        return Command.All()[command].AnswerKind.Parser.ParseFrom(answer.Message);
    }

    public GameResponseFrame Post(byte[] body) =>
        GameResponseFrame.Parse(
            client!.PostAsync(LocalWorld.GameAddress, new ByteArrayContent(body)).Result.Content.ReadAsByteArrayAsync().Result);

    public void Dispose() => client?.Dispose();
}
