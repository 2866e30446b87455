using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace KeepTheLamp;

/// <summary>Writes messages as text for the log, without secrets: login tokens, legal names, payments.</summary>
public static class MessageLog
{
    private const string Hidden = "***";

    private static readonly HashSet<string> secrets =
    [
        "uuid", "playerUuid", "token", "user_id",
        "pb.GameLoginRequest.data", "pb.GameLoginRequest.device", "pb.GamePayDataResponse.pay_data",
        "pb.GamePayStatusRequest.order_data", "pb.CDKeyRequest.cdkey",
        "pb.AuthenticationRequest.id", "pb.AuthenticationRequest.name", "pb.ErrorStackTraceRequest.error",
    ];

    public static string Text(IMessage message)
    {
        // What is sent must stay as it is, so the text is made from a copy.
        var copy = message.Descriptor.Parser.ParseFrom(message.ToByteArray());
        Hide(copy);
        return copy.ToString()!;
    }

    private static void Hide(IMessage message)
    {
        foreach (var field in message.Descriptor.Fields.InDeclarationOrder())
        {
            if (field.FieldType == FieldType.Message) HideWithin(field.Accessor.GetValue(message));
            else if (IsSecret(field) && field.Accessor.GetValue(message) is string { Length: > 0 })
                field.Accessor.SetValue(message, Hidden);
        }
    }

    private static void HideWithin(object? value)
    {
        if (value is IMessage message) Hide(message);
        if (value is not System.Collections.IList list) return;
        foreach (IMessage element in list) Hide(element);
    }

    private static bool IsSecret(FieldDescriptor field) => secrets.Contains(field.Name) || secrets.Contains(field.FullName);
}
