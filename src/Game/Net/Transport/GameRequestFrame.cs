using System.Buffers.Binary;

namespace KeepTheLamp;

/// <summary>
/// The body of every request, little-endian and without gaps: the command, the length of the message, the message,
/// and the number of the request.
/// </summary>
public readonly record struct GameRequestFrame(short CommandId, byte[] Message, int Uid)
{
    private const int MessageAt = 6;
    private const int SizeWithoutMessage = 10;

    public byte[] ToBytes()
    {
        var frame = new byte[SizeWithoutMessage + Message.Length];
        BinaryPrimitives.WriteInt16LittleEndian(frame, CommandId);
        BinaryPrimitives.WriteInt32LittleEndian(frame.AsSpan(2), Message.Length);
        Message.CopyTo(frame, MessageAt);
        BinaryPrimitives.WriteInt32LittleEndian(frame.AsSpan(MessageAt + Message.Length), Uid);
        return frame;
    }

    /// <exception cref="FormatException">The bytes aren't a whole frame.</exception>
    public static GameRequestFrame Parse(ReadOnlySpan<byte> frame)
    {
        if (frame.Length < SizeWithoutMessage || BinaryPrimitives.ReadInt32LittleEndian(frame[2..]) != frame.Length - SizeWithoutMessage)
            throw new FormatException($"{frame.Length} bytes are no whole request");

        return new GameRequestFrame(
            BinaryPrimitives.ReadInt16LittleEndian(frame),
            frame[MessageAt..^4].ToArray(),
            BinaryPrimitives.ReadInt32LittleEndian(frame[^4..]));
    }
}
