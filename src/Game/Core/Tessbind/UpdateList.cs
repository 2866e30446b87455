using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp.Tessbind;

/// <summary>
/// The files of an update, each with the digest of its bytes. Scenes and scripts come this way, so the list counts only
/// with a signature for the key in the settings: whoever reaches the content server can't make the game run anything.
/// </summary>
public sealed class UpdateList
{
    private readonly List<UpdateFile> files = [];

    private UpdateList(string text)
    {
        foreach (var line in text.Split('\n'))
        {
            if (line.Split('|') is [var path, var digest, ..] && IsWithinFolder(path.Trim())) files.Add(new UpdateFile(path.Trim(), digest.Trim()));
        }
    }

    /// <summary>In the order of the list.</summary>
    public IReadOnlyList<UpdateFile> Files => files;

    /// <param name="text">"path|digest" on each line.</param>
    /// <param name="signature">ECDSA over the text with SHA-256, as "openssl dgst -sha256 -sign" writes it.</param>
    /// <returns>None for a list that nobody answers for.</returns>
    public static UpdateList? Open(byte[] text, byte[] signature)
    {
        if (Settings.Current.ContentKey == "") return null;
        if (IsSigned(text, signature)) return new UpdateList(Encoding.UTF8.GetString(text));

        Log.Error("The list of content updates is not signed by whoever hands out this game.");
        return null;
    }

    private static bool IsSigned(byte[] text, byte[] signature)
    {
        using var key = ECDsa.Create();
        try
        {
            key.ImportFromPem(Settings.Current.ContentKey);
        }
        catch (ArgumentException fault)
        {
            Log.Error($"The {nameof(Settings.ContentKey)} in the settings is no public key: {fault.Message}");
            return false;
        }
        return key.VerifyData(text, signature, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
    }

    private static bool IsWithinFolder(string path) =>
        path != "" && path[0] != '/' && !path.Contains('\\') && !path.Contains(':') && !path.Split('/').Contains("..");
}

/// <param name="Path">Below the folder of the update, with "/".</param>
/// <param name="Digest">MD5, as 32 hexadecimal digits.</param>
public sealed record UpdateFile(string Path, string Digest)
{
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    public bool Matches(byte[] bytes) => Digest.Equals(Util.md5(bytes), StringComparison.OrdinalIgnoreCase);
}
