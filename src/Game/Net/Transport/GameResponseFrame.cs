using System.Buffers.Binary;

namespace KeepTheLamp;

/// <summary>
/// The body of every answer, little-endian and without gaps: an error code (0 is success), the command, the length of
/// the message and the message. After an error code the rest may be missing.
/// </summary>
[NoScripts]
public readonly record struct GameResponseFrame(short ErrorCode, short CommandId, byte[] Message)
{
    private const int MessageAt = 8;

    public byte[] ToBytes()
    {
        var frame = new byte[MessageAt + Message.Length];
        BinaryPrimitives.WriteInt16LittleEndian(frame, ErrorCode);
        BinaryPrimitives.WriteInt16LittleEndian(frame.AsSpan(2), CommandId);
        BinaryPrimitives.WriteInt32LittleEndian(frame.AsSpan(4), Message.Length);
        Message.CopyTo(frame, MessageAt);
        return frame;
    }

    /// <exception cref="FormatException">The bytes end within the head.</exception>
    public static GameResponseFrame Parse(ReadOnlySpan<byte> frame)
    {
        if (frame.Length < 2) throw new FormatException("The answer ends before its error code");

        var errorCode = BinaryPrimitives.ReadInt16LittleEndian(frame);
        if (errorCode != 0) return new GameResponseFrame(errorCode, 0, []);
        if (frame.Length < MessageAt) throw new FormatException("The answer ends within its head");

        // The length comes from the server, so it is limited to the bytes that there are.
        var length = Math.Clamp(BinaryPrimitives.ReadInt32LittleEndian(frame[4..]), 0, frame.Length - MessageAt);
        return new GameResponseFrame(0, BinaryPrimitives.ReadInt16LittleEndian(frame[2..]), frame.Slice(MessageAt, length).ToArray());
    }
}
