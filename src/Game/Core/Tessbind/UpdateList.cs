using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace KeepTheLamp.Tessbind;

/// <summary>
/// The files of an update, each with the digest of its bytes. Scenes and scripts come this way, so the list counts only
/// with a valid signature for the key in the settings. So nobody who gets into the content server can make the game run anything.
/// </summary>
[NoScripts]
public sealed class UpdateList
{
    private UpdateList() { }

    /// <summary>The number of the update, which grows with each one for the same version of the game.</summary>
    public int Number { get; private init; }

    /// <summary>In the order of the list.</summary>
    public IReadOnlyList<UpdateFile> Files { get; private init; } = [];

    internal byte[] Text { get; private init; } = [];

    internal byte[] Signature { get; private init; } = [];

    /// <param name="text">A heading such as "update 7 for 1.4.2", then "path|digest" on each line.</param>
    /// <param name="signature">ECDSA over the text with SHA-256, as "openssl dgst -sha256 -sign" writes it.</param>
    /// <param name="complain">Gets the reason when the list is refused. Without this, it is logged.</param>
    /// <returns>Null for a list without a valid signature, or for another version of the game.</returns>
    public static UpdateList? Open(byte[] text, byte[] signature, Action<string>? complain = null)
    {
        if (Settings.Current.ContentKey == "") return null;

        complain ??= reason => Log.Error(reason);
        var lines = Encoding.UTF8.GetString(text).Split('\n', StringSplitOptions.TrimEntries);
        if (!IsSigned(text, signature)) complain("The list of content updates is not signed by whoever hands out this game.");
        else if (NumberIn(lines[0]) is not { } number)
            complain($"The list of content updates doesn't begin with \"update <number> for {App.Version}\".");
        else return new UpdateList { Number = number, Files = [.. FilesIn(lines)], Text = text, Signature = signature };
        return null;
    }

    private static int? NumberIn(string heading) =>
        heading.Split(' ') is ["update", var digits, "for", var version] && version == App.Version
        && int.TryParse(digits, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static IEnumerable<UpdateFile> FilesIn(string[] lines)
    {
        foreach (var line in lines)
        {
            if (line.Split('|', StringSplitOptions.TrimEntries) is [var path, var digest, ..] && IsWithinFolder(path))
                yield return new UpdateFile(path, digest);
        }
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

/// <summary>A file of an update.</summary>
/// <param name="Path">Below the folder of the update, with "/".</param>
/// <param name="Digest">MD5, as 32 hexadecimal digits.</param>
[NoScripts]
public sealed record UpdateFile(string Path, string Digest)
{
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    public bool Matches(byte[] bytes) => Digest.Equals(Convert.ToHexString(MD5.HashData(bytes)), StringComparison.OrdinalIgnoreCase);
}
