using System.Reflection;
using System.Text.Json.Nodes;
using Google.Protobuf;

namespace KeepTheLamp.LocalServer;

/// <summary>Passes each command to the <see cref="Topic"/> that answers it, and says when there is something to save.</summary>
internal sealed class GameServer
{
    private static readonly Type[] kinds = [.. typeof(Topic).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Topic)) && !type.IsAbstract)
        .OrderBy(type => type.Name)];

    /// <summary>How many answers are kept in case one gets lost and the game asks again.</summary>
    private const int AnswersKept = 1000;

    private readonly Dictionary<int, byte[]> answers = [];

    // In the background, since reading the schemas takes as long as making the topics, and the player waits for both.
    private readonly Task<Dictionary<short, Command>> commands = Task.Run(Command.All);
    private Dictionary<Type, Topic> topics;
    private string? told;

    public GameServer() => Recall("{}");

    /// <summary>
    /// Sent when there is something to save, and also with the first answer, so that the player learns at once if saving fails.
    /// </summary>
    public event Action? Changed;

    public T The<T>() where T : Topic => (T)topics[typeof(T)];

    public byte[] Answer(byte[] body)
    {
        try
        {
            var frame = GameRequestFrame.Parse(body);
            if (!commands.Result.TryGetValue(frame.CommandId, out var command)) throw new Refusal(ServerError.BadRequest);

            var request = command.Read(frame.Message);
            // The game counts its requests anew at each start, so an old answer can have the same number before the login.
            var isLoggedIn = The<Account>().CheckSender(request);
            if (frame.CommandId == GameConst.GameLoginRequest) answers.Clear();

            // The answer to this request got lost, so it is given again. Nothing is done twice.
            if (isLoggedIn && answers.TryGetValue(frame.Uid, out var given)) return given;

            var answer = new GameResponseFrame(0, frame.CommandId, command.Answer(request).ToByteArray()).ToBytes();
            Remember();
            if (isLoggedIn) answers[frame.Uid] = answer;
            answers.Remove(frame.Uid - AnswersKept);
            return answer;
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

    /// <summary>Has the topics saved if they have changed. To be called after every command.</summary>
    public void Remember()
    {
        var memories = Memories();
        if (memories == told) return;

        told = memories;
        Changed?.Invoke();
    }

    public string Memories() => Json.Write(topics.Values.ToDictionary(topic => topic.GetType().Name, topic => (object)topic));

    /// <summary>Loads saved topics in place of the present ones. Those that are missing begin anew.</summary>
    /// <exception cref="FormatException">The text can't be read. Nothing has changed then.</exception>
    public void Recall(string text)
    {
        var memories = Json.Read<JsonObject>("What the server remembers", text);
        DropNulls(memories);
        topics = kinds.ToDictionary(kind => kind, kind => (Topic)Json.Read(kind, kind.Name, memories[kind.Name]?.ToJsonString() ?? "{}"));
        foreach (var topic in topics.Values) Open(topic);
        told = null;
    }

    private void Open(Topic topic)
    {
        topic.Server = this;
        foreach (var method in topic.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.GetCustomAttribute<AnswersAttribute>() is { } answers)
                commands.Result[answers.CommandId].AnsweredBy(topic, method);
    }

    private static void DropNulls(JsonNode? node)
    {
        if (node is JsonArray list)
        {
            list.RemoveAll(item => item == null);
            foreach (var item in list) DropNulls(item);
        }
        if (node is not JsonObject record) return;

        foreach (var (name, value) in record.ToArray())
        {
            if (value == null) record.Remove(name);
            else DropNulls(value);
        }
    }
}
