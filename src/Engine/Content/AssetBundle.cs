using System.IO.Compression;

namespace KeepTheLamp.Engine;

/// <summary>A content update as the server delivers it: a zip file with one entry for each asset.</summary>
public sealed class AssetBundle
{
    /// <summary>In bytes. A small zip file can unpack to more than any machine has room for.</summary>
    private const int LargestAsset = 64 << 20;

    private readonly ZipArchive zip;

    private AssetBundle(ZipArchive zip) => this.zip = zip;

    public IEnumerable<string> Names => zip.Entries.Select(entry => entry.FullName);

    /// <exception cref="FormatException">These bytes are no bundle.</exception>
    public static AssetBundle Open(byte[] file)
    {
        try
        {
            var zip = new ZipArchive(new MemoryStream(file));
            // Reads the list of entries now. Else a damaged file would only be noticed when an asset is loaded.
            _ = zip.Entries;
            return new AssetBundle(zip);
        }
        catch (InvalidDataException fault)
        {
            throw new FormatException("No bundle: " + fault.Message, fault);
        }
    }

    /// <returns>Null when the bundle has no such asset.</returns>
    /// <exception cref="FormatException">The asset is damaged or too large.</exception>
    public byte[]? Load(string name)
    {
        if (zip.GetEntry(name) is not { } entry) return null;
        if (entry.Length > LargestAsset) throw new FormatException($"\"{name}\" is too large");

        try
        {
            using var stream = entry.Open();
            var asset = new byte[entry.Length];
            stream.ReadExactly(asset);
            return asset;
        }
        catch (Exception fault) when (fault is InvalidDataException or EndOfStreamException)
        {
            throw new FormatException($"\"{name}\" is damaged: {fault.Message}", fault);
        }
    }

    /// <summary>The same assets always give the same bytes, so that their hash tells whether anything has changed.</summary>
    public static byte[] Pack(IEnumerable<KeyValuePair<string, byte[]>> assets)
    {
        var file = new MemoryStream();
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var (name, asset) in assets.OrderBy(asset => asset.Key, StringComparer.Ordinal))
            {
                var entry = zip.CreateEntry(name, CompressionLevel.Fastest);
                entry.LastWriteTime = new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var stream = entry.Open();
                stream.Write(asset);
            }
        return file.ToArray();
    }
}
