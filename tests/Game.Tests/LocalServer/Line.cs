using Google.Protobuf;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

/// <summary>A player's connection to the server on this machine, with the real client and real frames.</summary>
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

    /// <summary>Ends the game and its server and starts them again.</summary>
    /// <param name="memories">What the server remembers at its start, as JSON, in place of its own.</param>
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

    /// <summary>Sends a request and returns its answer. The player's name is filled in, as the game does.</summary>
    public T Ask<T>(short command, IMessage request) where T : IMessage<T>, new() => (T)Ask(command, request);

    /// <summary>The server's error for a request that names only the player.</summary>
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
