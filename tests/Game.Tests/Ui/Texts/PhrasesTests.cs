/*
 * Checks that Phrases turns Chinese source text into the language of play and falls back to the
 * Chinese where no English exists. The language is static, so Restore sets it back to English
 * after each test.
 */
namespace KeepTheLamp.Tests.Ui.Texts;

public sealed class PhrasesTests
{
    private sealed class Row
    {
        /// <summary>
        /// Keeps the Chinese as it was read and translates on each get, so a row that is already
        /// loaded follows a change of language.
        /// </summary>
        public string name { get => Phrases.Say(field); set; } = "";
    }

    [TearDown]
    public void Restore() => Phrases.Language = "EN_US";

    [TestCase("EN_US", "房子{0}级开放", ExpectedResult = "Opens at house level {0}", TestName = "English play shows the English, its placeholders open")]
    [TestCase("ZH_CN", "房子{0}级开放", ExpectedResult = "房子{0}级开放", TestName = "Chinese play shows the Chinese")]
    public string Say(string language, string chinese)
    {
        Phrases.Language = language;
        return Phrases.Say(chinese);
    }

    [Test]
    public void A_text_column_follows_a_change_of_language()
    {
        var row = Json.Read<Row>("rows", """{"name": "一条街"}""");
        Assert.That(row.name, Is.EqualTo("One Street"));

        Phrases.Language = "ZH_CN";
        Assert.That(row.name, Is.EqualTo("一条街"));
    }

    [Test]
    public void A_phrase_without_English_stays_Chinese_and_is_logged_once()
    {
        using var log = new HeardLog();

        Assert.That(Phrases.Say("没人翻译过这句"), Is.EqualTo("没人翻译过这句"));
        Phrases.Say("没人翻译过这句");

        Assert.That(log.Texts, Is.EqualTo(new[] { "No English for: 没人翻译过这句" }));
    }
}
