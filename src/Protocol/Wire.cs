using Google.Protobuf;

namespace Pb;

public static class Wire
{
    /// <summary>Reads a message from bytes that client or server received. Fields that this version doesn't know are dropped.</summary>
    /// <exception cref="InvalidProtocolBufferException">The bytes aren't a message of this kind.</exception>
    public static IMessage ReadKnown(this MessageParser parser, ReadOnlySpan<byte> bytes) =>
        parser.WithDiscardUnknownFields(true).ParseFrom(bytes);
}
