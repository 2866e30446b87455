using System.Reflection;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>
/// A command of the game: the message of its request, that of its answer, and the method that answers it, if there is one.
/// </summary>
internal sealed class Command(MessageDescriptor request, MessageDescriptor answer)
{
    private Func<IMessage, IMessage> respond = _ => throw new Refusal(ServerError.Maintenance);

    /// <summary>All commands by their numbers.</summary>
    public static Dictionary<short, Command> All() =>
        typeof(GameConst).GetFields()
            .Where(field => field.FieldType == typeof(short))
            .ToDictionary(field => (short)field.GetValue(null)!, field => Named(field.Name));

    public MessageDescriptor AnswerKind => answer;

    public void AnsweredBy(Topic topic, MethodInfo method) =>
        respond = message => (IMessage)method.Invoke(topic, BindingFlags.DoNotWrapExceptions, null, [message], null)!;

    public IMessage Read(byte[] message) => request.Parser.ReadKnown(message);

    public IMessage Answer(IMessage message)
    {
        try
        {
            return respond(message);
        }
        catch (Refusal refusal) when (!refusal.ConcernsTheLink)
        {
            return Refused(refusal.Reason);
        }
    }

    private IMessage Refused(ServerError reason)
    {
        var message = answer.Parser.ParseFrom([]);
        if (answer.FindFieldByName("errorCode") is { } errorCode) errorCode.Accessor.SetValue(message, (int)reason);
        if (answer.FindFieldByName("status") is { } status) status.Accessor.SetValue(message, RefusedStatus.For(reason));
        return message;
    }

    private static Command Named(string name)
    {
        // Some commands begin with "Rpg" although their messages don't.
        var request = Message(name) ?? Message(name["Rpg".Length..])!;

        // In both schemas, the next message whose name ends with "Response" is the answer of a request.
        var answer = request.File.MessageTypes.Skip(request.Index + 1).First(message => message.Name.EndsWith("Response"));
        return new Command(request, answer);
    }

    private static MessageDescriptor? Message(string name) =>
        GameProtoReflection.Descriptor.FindTypeByName<MessageDescriptor>(name)
        ?? GameServerProtoReflection.Descriptor.FindTypeByName<MessageDescriptor>(name);
}
