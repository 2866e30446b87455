/*
 * Tests Settings.Read with a temporary file for each test: missing values come from a new
 * Settings, and a faulty file ends in a FormatException whose message helps to find the fault.
 */
namespace KeepTheLamp.Tests.Core;

public sealed class SettingsTests
{
    private string file;

    [SetUp]
    public void Begin() => file = Path.GetTempFileName();

    [TearDown]
    public void End() => File.Delete(file);

    [Test]
    public void What_the_file_leaves_out_is_as_built_in()
    {
        File.WriteAllText(file, """{ "GameServer": "https://example.org/game" }""");
        var settings = Settings.Read(file);
        Assert.That(settings.GameServer, Is.EqualTo("https://example.org/game"));
        // Compared with a new Settings instead of a fixed value, so the test holds when the
        // default changes.
        Assert.That(settings.SavePassword, Is.EqualTo(new Settings().SavePassword));
    }

    [TestCase("""{ "GameServer": "http://example.org" }""", "https", TestName = "A server that anybody on the way could play")]
    [TestCase("{\n \"HasTesterCommands\": \"maybe\" }", "line 2", TestName = "A value of the wrong kind")]
    [TestCase("""{ "SavePassword": null }""", "SavePassword", TestName = "A value that is none")]
    public void A_faulty_file_stops_the_start(string text, string hint)
    {
        File.WriteAllText(file, text);
        Assert.That(() => Settings.Read(file), Throws.TypeOf<FormatException>().With.Message.Contains(hint));
    }
}
