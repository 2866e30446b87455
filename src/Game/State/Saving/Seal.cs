using System.Security.Cryptography;

namespace KeepTheLamp;

/// <summary>
/// Makes files that can't be read without the password, and in which no byte can be changed unnoticed: AES-GCM with a key from
/// PBKDF2. Before the cipher stand the mark, the salt of the key, the nonce and the tag.
/// </summary>
public sealed class Seal(string password)
{
    private const int SaltSize = 16;
    private const int NonceSize = 12;
    private const int TagSize = 16;
    private const int KeyRounds = 100_000;

    private static readonly byte[] mark = "LAMP1"u8.ToArray();
    private static readonly int headSize = mark.Length + SaltSize + NonceSize + TagSize;

    private byte[] file = [];
    private byte[] salt = RandomNumberGenerator.GetBytes(SaltSize);
    private byte[]? key;

    /// <returns>The encrypted text for the file. The next call overwrites it.</returns>
    public ReadOnlySpan<byte> Close(ReadOnlySpan<byte> plain)
    {
        key ??= KeyFrom(salt);
        var size = headSize + plain.Length;
        if (file.Length < size) file = new byte[size + size / 4];
        mark.CopyTo(file, 0);
        salt.CopyTo(file, mark.Length);

        var nonce = file.AsSpan(mark.Length + SaltSize, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var aes = new AesGcm(key, TagSize);
        aes.Encrypt(nonce, plain, file.AsSpan(headSize, plain.Length), file.AsSpan(headSize - TagSize, TagSize));
        return file.AsSpan(0, size);
    }

    /// <exception cref="FormatException">The file wasn't sealed with this password, or isn't whole.</exception>
    public byte[] Open(byte[] file)
    {
        if (file.Length < headSize || !file.AsSpan().StartsWith(mark)) throw new FormatException("This isn't a saved game");

        UseSalt(file.AsSpan(mark.Length, SaltSize));
        var plain = new byte[file.Length - headSize];
        try
        {
            using var aes = new AesGcm(key!, TagSize);
            aes.Decrypt(file.AsSpan(mark.Length + SaltSize, NonceSize),
                file.AsSpan(headSize), file.AsSpan(headSize - TagSize, TagSize), plain);
        }
        catch (AuthenticationTagMismatchException fault)
        {
            throw new FormatException("The saved game is damaged, or sealed with another password", fault);
        }
        return plain;
    }

    /// <summary>Makes the key for a salt, unless the last key has it. Making a key is slow by intention.</summary>
    private void UseSalt(ReadOnlySpan<byte> wanted)
    {
        if (key != null && wanted.SequenceEqual(salt)) return;

        salt = wanted.ToArray();
        key = KeyFrom(salt);
    }

    private byte[] KeyFrom(byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(password, salt, KeyRounds, HashAlgorithmName.SHA256, 32);
}
