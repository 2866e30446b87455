/*
 * Lays out a tiny canvas for each case, runs TextCheck on it in English and looks for a part of
 * the expected message, or for no fault at all where the case gives null.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.ScreenCheck;

public sealed class TextCheckTests : PlayedTest
{
    /// <summary>
    /// At scale 0.6 its letters are reported as 12 px high, so they are 20 px high unscaled, above
    /// the least of 16.
    /// </summary>
    private const string Hello = "<Object name='A' size='200,40'><Text text='Hello'/></Object>";

    /// <summary>
    /// A Fill above a text hides it, so nothing overlaps. With a Button on the same object it must
    /// cover the whole text to count, and the shift by 20 leaves a part of "Hello" free. Alpha 0 is
    /// below the faintest opacity that is listed.
    /// </summary>
    [TestCase(Hello, null)]
    [TestCase("<Object name='A' size='60,20'><Text text='Far too many words' overflow='Cut'/></Object>", "is cut")]
    [TestCase("<Object name='A' size='40,40'><Text text='Far too many words' size='40' wraps='false'/></Object>", "is cut")]
    [TestCase("<Object name='A' size='80,90'><Text text='Confirmation'/></Object>", "middle of a word")]
    [TestCase("<Object name='A' size='80,90'><Text text='Far too many'/></Object>", null)]
    [TestCase("<Object name='A' size='200,40' position='-560,0'><Text text='Hello' align='Left'/></Object>", "edge of the screen")]
    [TestCase($"<Object name='M' size='180,40'><Mask/>{Hello}</Object>", "by a mask")]
    [TestCase("<Object name='A' size='110,20'><Text text='Far too many words'/></Object>", "px high")]
    [TestCase($"<Object name='Small' size='200,40' scale='0.6'>{Hello}</Object>", "only 12 px high")]
    [TestCase("<Object name='A' size='300,40'><Text text='Bag_Title'/></Object>", "bare key")]
    [TestCase("<Object name='A' size='300,40'><Text text='{0} left'/></Object>", "placeholder")]
    [TestCase("<Object name='A' size='300,40'><Text text='3 天'/></Object>", "Chinese in English")]
    [TestCase($"{Hello}<Object name='B' size='200,40' position='20,8'><Text text='World'/></Object>", "overlaps")]
    [TestCase($"{Hello}<Object name='B' size='200,40' position='90,0'><Text text='World'/></Object>", null)]
    [TestCase($"{Hello}<Object name='B' size='200,40'><Fill/><Text text='World'/></Object>", null)]
    [TestCase($"{Hello}<Object name='B' size='200,40'><CanvasGroup alpha='0'/><Text text='World'/></Object>", null)]
    [TestCase($"{Hello}<Object name='B' size='200,40' position='20,0'><Fill/><Button/><Text text='World'/></Object>", "overlaps")]
    public void Finds_what_a_player_could_not_read(string objects, string? fault)
    {
        // The check looks up bare keys in TestTables.English, so the tables come first.
        TestTables.Load();
        using var content = new ContentFixture(("Scenes/Words.xml", $"<Scene><Object name='Canvas'><Canvas/>{objects}</Object></Scene>"));
        game.GoTo("Words");

        // Has.One wants exactly one fault with this fragment, but lets other faults stand beside
        // it.
        Assert.That(TextCheck.FindFaults(GlobalConfig.I18N_EN).ToList(), fault == null ? Is.Empty : Has.One.Contains(fault));
    }
}
