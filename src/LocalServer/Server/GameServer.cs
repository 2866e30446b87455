using System.Reflection;
using System.Text.Json;
using Google.Protobuf;

namespace KeepTheLamp.LocalServer;

/// <summary>Hands every command to the topic that answers it, and keeps what the topics remember in one file.</summary>
internal sealed class GameServer
{
    private static readonly Type[] kinds =
        [.. typeof(Topic).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Topic)) && !type.IsAbstract).OrderBy(type => type.Name)];

    private readonly LateFile file;
    private readonly Dictionary<Type, Topic> topics;
    private readonly Dictionary<short, Command> commands = Command.All();
    private string written;

    public GameServer(string path)
    {
        file = new LateFile(path);
        topics = file.Read(Recall) ?? Recall("{}");
        written = Memories();
        foreach (var topic in topics.Values) Open(topic);
    }

    public T The<T>() where T : Topic => (T)topics[typeof(T)];

    public byte[] Answer(byte[] body)
    {
        try
        {
            var frame = GameRequestFrame.Parse(body);
            if (!commands.TryGetValue(frame.CommandId, out var command)) throw new Refusal(ServerError.BadRequest);

            var request = command.Read(frame.Message);
            The<Account>().CheckSender(request);
            var answer = command.Answer(request);
            Remember();
            return new GameResponseFrame(0, frame.CommandId, answer.ToByteArray()).ToBytes();
        }
        catch (Refusal refusal)
        {
            return new GameResponseFrame((short)refusal.Reason, 0, []).ToBytes();
        }
        catch (Exception fault) when (fault is FormatException or InvalidProtocolBufferException)
        {
            return new GameResponseFrame((short)ServerError.BadRequest, 0, []).ToBytes();
        }
    }

    /// <summary>To be called after every change: what the game has been told must still be true tomorrow.</summary>
    public void Remember()
    {
        var memories = Memories();
        if (memories == written) return;

        file.Write(memories);
        written = memories;
    }

    private void Open(Topic topic)
    {
        topic.Server = this;
        foreach (var method in topic.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.GetCustomAttribute<AnswersAttribute>() is { } answers)
                commands[answers.CommandId].AnsweredBy(topic, method);
    }

    private string Memories() => Json.Write(topics.Values.ToDictionary(topic => topic.GetType().Name, topic => (object)topic));

    private static Dictionary<Type, Topic> Recall(string text)
    {
        var memories = Json.Read<Dictionary<string, JsonElement>>("What the server remembers", text);
        return kinds.ToDictionary(kind => kind, kind =>
            (Topic)Json.Read(kind, kind.Name, memories.TryGetValue(kind.Name, out var memory) ? memory.GetRawText() : "{}"));
    }
}
