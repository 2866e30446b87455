using Google.Protobuf;

namespace Pb;

public static class Wire
{
    /// <summary>How bytes from outside become a message on either side: fields that we don't know are dropped.</summary>
    /// <exception cref="InvalidProtocolBufferException">The bytes are no such message.</exception>
    public static IMessage ReadKnown(this MessageParser parser, ReadOnlySpan<byte> bytes) =>
        parser.WithDiscardUnknownFields(true).ParseFrom(bytes);
}
