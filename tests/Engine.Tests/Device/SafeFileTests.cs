/*
 * Tests that SafeFile loses no text when a file cannot be read or a write fails, each time in a
 * temporary folder of its own.
 */
namespace KeepTheLamp.Engine.Tests.Device;

public sealed class SafeFileTests
{
    private string folder;

    private string Save => Path.Combine(folder, "deep", "save.json");

    [SetUp]
    public void MakeFolder() => folder = Directory.CreateTempSubdirectory().FullName;

    [TearDown]
    public void RemoveFolder() => Directory.Delete(folder, recursive: true);

    [Test]
    public void A_file_that_cannot_be_read_is_kept_aside()
    {
        LogWatch.Expect("The file is kept as");
        SafeFile.Write(Save, "half a sa");

        Assert.That(SafeFile.Read<string>(Save, _ => throw new FormatException("cut off")), Is.Null);
        SafeFile.Write(Save, "a new one");

        var texts = Directory.GetFiles(Path.GetDirectoryName(Save)!).Select(File.ReadAllText);
        Assert.That(texts, Is.EquivalentTo(new[] { "half a sa", "a new one" }));
    }

    [Test]
    public void Writing_that_stops_half_way_leaves_the_old_file_whole()
    {
        SafeFile.Write(Save, "old");
        // A folder at this path stops the write before the old file is replaced. The test depends
        // on SafeFile using this very name for its first step: with another, nothing would be
        // thrown.
        Directory.CreateDirectory(Save + ".new");

        Assert.That(() => SafeFile.Write(Save, "new"), Throws.InstanceOf<SystemException>());
        Assert.That(SafeFile.Read(Save, text => text), Is.EqualTo("old"));
    }
}
