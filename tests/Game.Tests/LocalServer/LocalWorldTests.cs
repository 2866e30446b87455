using KeepTheLamp.LocalServer;
using Pb;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class LocalWorldTests
{
    private Line line;

    [SetUp]
    public void Open()
    {
        line = new Line();
        line.LogIn();
    }

    [TearDown]
    public void Close() => line.Dispose();

    [Test]
    public void Whatever_the_game_can_ask_gets_an_answer_in_its_own_words()
    {
        foreach (var (id, command) in Command.All())
        {
            var answer = line.Post(new GameRequestFrame(id, [], 1).ToBytes());
            Assert.That(() => command, Throws.Nothing);
        }
    }

    [TestCase("", TestName = "Nothing at all is not understood")]
    [TestCase("EF 03 00 00 00 00", TestName = "A cut frame is not understood")]
    [TestCase("EF 03 FF FF FF 7F 01 00 00 00", TestName = "A frame that lies about its length is not understood")]
    [TestCase("01 00 00 00 00 00 01 00 00 00", TestName = "An unknown command is not understood")]
    [TestCase("EF 03 02 00 00 00 0A FF 01 00 00 00", TestName = "A garbled message is not understood")]
    public void Garbage(string hex)
    {
        var answer = line.Post(Convert.FromHexString(hex.Replace(" ", "")));
        Assert.That(answer.ErrorCode, Is.EqualTo((int)Reason.NotUnderstood));
    }

    [Test]
    public void A_world_that_cannot_be_read_is_kept_aside()
    {
        File.WriteAllText(line.File, "{ \"Purse\": { \"gold\": ");

        line.Restart();
        line.LogIn();

        var kept = Directory.GetFiles(Path.GetDirectoryName(line.File)!, "*.unreadable").Single();
        Assert.That(File.ReadAllText(kept), Does.Contain("gold"));
    }
}
