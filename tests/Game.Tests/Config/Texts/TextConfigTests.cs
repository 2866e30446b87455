/*
 * Checks what the text, name and error tables do at their edges: a missing key gives an empty
 * text, a doubled key stops the loading, and an error code beyond the table gives null. The
 * configs built inside a test hold only what that test gives them, while the error codes come from
 * the loaded tables.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Texts;

public sealed class TextConfigTests
{
    [Test]
    public void A_missing_key_shows_nothing_and_is_named_in_the_log()
    {
        using var log = new HeardLog();

        Assert.That(new LanguageConfig().GetUIStr("NoSuchKey"), Is.Empty);
        Assert.That(new LanguageConfig().GetTipsStr(0), Is.Empty);
        // The second lookup may log as well, so only the first entry is held against the UI key.
        Assert.That(log.Texts.First(), Does.EndWith(" NoSuchKey"));
    }

    [Test]
    public void A_key_that_stands_twice_is_refused() =>
        Assert.That(() => new LanguageConfig().Initialize("""{"ui": [{"ID": "a"}, {"ID": "a"}]}"""), Throws.ArgumentException);

    /// <summary>
    /// The number of earlier changes is the index into "price", held at the last entry: 9 reads
    /// index 2, which is 100.
    /// </summary>
    [TestCase(0, ExpectedResult = 0, TestName = "The first change of name is free")]
    [TestCase(1, ExpectedResult = 50)]
    [TestCase(2, ExpectedResult = 100)]
    [TestCase(9, ExpectedResult = 100, TestName = "Later ones cost what the last one did")]
    public int Price_of_a_name(int earlier)
    {
        var names = new RandomNameConfig();
        names.Initialize("""{"NameCost": [{"price": [0, 50, 100]}]}""");
        return names.GetChangeNameCost(earlier);
    }

    [Test]
    public void An_error_code_is_a_place_in_the_table()
    {
        TestTables.Load();
        Assert.That(
            ErrorCodeConfig.Instance.GetErrorCodeInfoById((int)ServerError.NotEnoughDiamonds)?.errStr, Is.EqualTo("Not enough diamonds."));
        Assert.That(ErrorCodeConfig.Instance.GetErrorCodeInfoById(9999), Is.Null);
    }
}
