/*
 * Checks that KEY for 0 to 51 and STRING for 0 to 9 give distinct words of a fixed form, and that
 * KEY logs an index beyond its range and falls back to word 0.
 */
namespace KeepTheLamp.Tests.Core;

public sealed class QBEncryptCodeTests : PlayedTest
{
    [Test]
    public void No_two_names_share_a_word()
    {
        Assert.That(Enumerable.Range(0, 52).Select(QBEncryptCode.KEY), Is.Unique.And.All.Match("^[a-z]{1,2}$"));
        Assert.That(Enumerable.Range(0, 10).Select(QBEncryptCode.STRING), Is.Unique.And.All.Match("^[a-zA-Z]{8}$"));
    }

    [TestCase(-1)]
    [TestCase(52)]
    public void A_wrong_index_is_logged_and_gives_the_first_word(int index)
    {
        LogWatch.Expect($"KEY index {index} out of range");
        Assert.That(QBEncryptCode.KEY(index), Is.EqualTo(QBEncryptCode.KEY(0)));
    }
}
